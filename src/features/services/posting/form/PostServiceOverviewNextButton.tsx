import { useFormikContext } from 'formik';
import { useIntl } from 'react-intl';
import { Button } from '@/kit/core/Button';
import { useSubmit } from '@/kit/core/form/useSubmit';
import { ServicesPostElementNames } from '../entry/servicePostNames';
import { useServicePostingAnalytics } from '../entry/useServicePostingAnalytics';
import { usePostServiceContext } from '../PostServiceContext';
import { postServiceOverviewMessages as messages } from './overview.messages';

/** Sends the form, or leads to the first mistake in it. */
export function PostServiceOverviewNextButton({ testId = 'NextButton' }: { testId?: string }) {
  const { formatMessage } = useIntl();
  const { isSubmitting } = useFormikContext();
  const submit = useSubmit();
  const { isEditing, scrollToFirstInvalidField } = usePostServiceContext();
  const { trackServicePostingButtonClick } = useServicePostingAnalytics();

  function press() {
    submit();
    scrollToFirstInvalidField();
    trackServicePostingButtonClick(ServicesPostElementNames.NextButton);
  }

  return (
    <Button variant="primary" size="large" loading={isSubmitting} onClick={press} testId={testId}>
      {formatMessage(isEditing ? messages.save : messages.next)}
    </Button>
  );
}
