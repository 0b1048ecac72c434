import { useIntl } from 'react-intl';
import { ModalFormFieldMultiSelection } from '@/kit/core/form/ModalFormFieldMultiSelection';
import { LocalEventPostingAnalyticsElementName as Element } from '../analytics/localEventPostingNames';
import { useLocalEventPostingAnalytics } from '../analytics/useLocalEventPostingAnalytics';
import { LocalEventPostKeys } from '../form/eventPost';
import { MAX_CATEGORY_SELECTIONS } from '../form/useLocalEventPostFlowValidationSchema';
import { postLocalEventValidationMessages } from '../form/validation.messages';
import { useLocalEventPostFlow } from '../LocalEventPostFlowContext';
import { toSelectionOptions } from './eventOptions';
import { overviewMessages as messages } from './overview.messages';

export function LocalEventCategoriesField() {
  const { formatMessage } = useIntl();
  const { assignRef, options } = useLocalEventPostFlow();
  const { trackButtonClick } = useLocalEventPostingAnalytics();
  return (
    <ModalFormFieldMultiSelection
      ref={assignRef(LocalEventPostKeys.CategoryIds)}
      fieldName={LocalEventPostKeys.CategoryIds}
      title={options?.categoryOptions?.title ?? formatMessage(messages.eventType)}
      options={toSelectionOptions(options?.categoryOptions)}
      isRequired
      selectionMaxLimit={MAX_CATEGORY_SELECTIONS}
      minLimitErrorText={formatMessage(postLocalEventValidationMessages.minEventTypeSelection)}
      maxLimitHintText={formatMessage(postLocalEventValidationMessages.maxEventTypeSelection)}
      enableDismissConfirmation
      onClick={() => trackButtonClick(Element.Category)}
      onChange={(chosen) =>
        trackButtonClick(Element.AddCategory, { categoryIds: chosen.map(({ value }) => value) })
      }
      testId="LocalEventCategoriesField"
    />
  );
}
