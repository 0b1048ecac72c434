import { Formik } from 'formik';
import { useState } from 'react';
import { Text } from '../Text';
import { Checkbox, Radio } from './Choice';
import { RadioGroupField, SelectField, SwitchField } from './ChoiceFields';
import { Form } from './Form';
import { OTPInput } from './OTPInput';
import { Switch } from './Switch';

const places = ['Near me', 'Everywhere'];
const periods = [
  { value: 'week', label: 'This week' },
  { value: 'month', label: 'This month' },
];

function Choices() {
  const [on, setOn] = useState(true);
  return (
    <>
      <Checkbox checked={on} onChange={(_, value) => setOn(value)}>
        <Text>Show sold items</Text>
      </Checkbox>
      <Checkbox disabled>
        <Text>Can't be chosen</Text>
      </Checkbox>
      <Switch checked={on} onChange={(_, value) => setOn(value)}>
        <Text>Notifications</Text>
      </Switch>
      <Switch disabled>
        <Text>Can't be switched</Text>
      </Switch>
      <Formik initialValues={{ place: 'Near me', period: 'week', pickup: true }} onSubmit={() => undefined}>
        <Form>
          <RadioGroupField name="place" label="Where" tooltip="Items that are sent come from everywhere.">
            {places.map((value) => (
              <Radio key={value} value={value}>
                <Text>{value}</Text>
              </Radio>
            ))}
          </RadioGroupField>
          <SelectField name="period" label="When" options={periods} helpText="Counted from today" />
          <SwitchField name="pickup" label="Pickup only" />
        </Form>
      </Formik>
      <OTPInput onOTPChanged={() => undefined} />
    </>
  );
}

export const preview = { title: 'Choices', Component: Choices };
