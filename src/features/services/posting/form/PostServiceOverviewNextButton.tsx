import { useIntl } from 'react-intl';
import { SubmitButton } from '@/kit/core/form/SubmitButton';
import { ServicesPostElementNames } from '../entry/servicePostNames';
import { useServicePostingAnalytics } from '../entry/useServicePostingAnalytics';
import { usePostServiceContext } from '../PostServiceContext';
import { postServiceOverviewMessages as messages } from './overview.messages';

/** Sends the form, or leads to the first mistake in it. */
export function PostServiceOverviewNextButton({ testId = 'NextButton' }: { testId?: string }) {
  const { formatMessage } = useIntl();
  const { isEditing, scrollToFirstInvalidField } = usePostServiceContext();
  const { trackServicePostingButtonClick } = useServicePostingAnalytics();

  function press() {
    scrollToFirstInvalidField();
    trackServicePostingButtonClick(ServicesPostElementNames.NextButton);
  }

  return (
    <SubmitButton onClick={press} testId={testId}>
      {formatMessage(isEditing ? messages.save : messages.next)}
    </SubmitButton>
  );
}
