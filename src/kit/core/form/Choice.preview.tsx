import { useState } from 'react';
import { Text } from '../Text';
import { Checkbox, Radio } from './Choice';
import { Switch } from './Switch';

const places = ['Near me', 'Everywhere'];

function Choices() {
  const [on, setOn] = useState(true);
  const [place, setPlace] = useState('Near me');
  return (
    <>
      <Checkbox checked={on} onChange={(_, value) => setOn(value)}>
        <Text>Show sold items</Text>
      </Checkbox>
      <Checkbox disabled>
        <Text>Can't be chosen</Text>
      </Checkbox>
      {places.map((value) => (
        <Radio key={value} value={value} checked={place === value} onChange={(_, chosen) => setPlace(chosen)}>
          <Text>{value}</Text>
        </Radio>
      ))}
      <Switch checked={on} onChange={(_, value) => setOn(value)}>
        <Text>Notifications</Text>
      </Switch>
    </>
  );
}

export const preview = { title: 'Choices', Component: Choices };
