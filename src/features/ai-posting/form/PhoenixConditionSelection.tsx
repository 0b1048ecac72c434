import { useIntl } from 'react-intl';
import { AnalyticsElementType } from '@/analytics/uiEvent';
import { PhoenixPostFlowElementNames, PhoenixPostFlowScreenNames } from '@/domain/ai-posting/phoenixNames';
import { phoenixTrackers } from '@/domain/ai-posting/phoenixTrackers';
import { getTextForCondition } from '@/domain/selling/getTextForCondition';
import { ListingCondition } from '@/graphql/generated/schema';
import { ModalFormFieldSelection } from '@/kit/core/form/ModalFormFieldSelection';
import { formLabels } from '../phoenixPostFlow.messages';
import { useItemForm } from './useItemForm';

const conditions = Object.values(ListingCondition);

export function PhoenixConditionSelection() {
  const { formatMessage } = useIntl();
  const { values, save } = useItemForm();
  const options = conditions.map((value) => ({
    id: value,
    value,
    label: getTextForCondition(value, values.categoryId),
  }));

  function choose(value: string, label: string) {
    const condition = conditions.find((one) => one === value);
    if (condition) save({ condition });
    phoenixTrackers.trackPhoenixUIClickEvent(PhoenixPostFlowElementNames.PostItemConditionField, {
      screen_name: PhoenixPostFlowScreenNames.PostFlowItemForm,
      element_type: AnalyticsElementType.TextField,
      value: label,
    });
  }

  return (
    <ModalFormFieldSelection
      fieldName="condition"
      title={formatMessage(formLabels.condition)}
      variant="medium"
      options={options}
      onChange={({ value, label }) => choose(value, label)}
      testId="PhoenixConditionSelection"
    />
  );
}
