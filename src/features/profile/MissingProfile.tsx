import { useIntl } from 'react-intl';
import { getLDNavigationBackButton } from '@/frame/headerButtons';
import { EmptyState } from '@/kit/core/EmptyState';
import { ErrorIcon } from '@/kit/core/error/ErrorIcon';
import { AccountLoadingScreen } from '@/kit/native/account/AccountLoadingScreen';
import { LDCommonErrorState } from '@/kit/native/LDCommonErrorState';
import { LDNavigationBar } from '@/kit/native/LDNavigationBar';
import { profileMessages as messages } from './profile.messages';

interface MissingProfileProps {
  loading: boolean;
  error: unknown;
  refetch: () => unknown;
  baseTestID: string;
}

/** Stands in place of a profile that hasn't been loaded, can't be, or no longer exists. */
export function MissingProfile({ loading, error, refetch, baseTestID }: MissingProfileProps) {
  const { formatMessage } = useIntl();
  const renderReason = () => {
    if (loading) return <AccountLoadingScreen />;
    const testID = 'account-screen.empty-state';
    if (error) return <LDCommonErrorState error={error} buttonHandler={refetch} baseTestID={testID} />;
    return (
      <EmptyState
        icon={<ErrorIcon name="vesskin" />}
        title={formatMessage(messages.missingTitle)}
        description={formatMessage(messages.missingText)}
        testId={testID}
      />
    );
  };
  return (
    <>
      <LDNavigationBar
        title={formatMessage(messages.title)}
        leftItems={[getLDNavigationBackButton()]}
        baseTestID={baseTestID}
      />
      {renderReason()}
    </>
  );
}
