import { useIntl } from 'react-intl';
import { HelpArticleId } from '@/config/HelpArticleId';
import { useSelfDeleteMutation } from '@/graphql/generated/account-closing';
import { Button } from '@/kit/core/Button';
import { Link } from '@/kit/core/Link';
import { Text } from '@/kit/core/Text';
import { useHelpCenterNavigation } from '@/navigation/help/useHelpCenterNavigation';
import { AccountSettingsRoute } from '@/navigation/routes/account';
import { useScreenParams } from '@/navigation/useScreenParams';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { deletionMessages as messages } from './deletion.messages';
import { StepFrame } from './StepFrame';
import { useCloseAccount } from './useCloseAccount';

const ROUTE = AccountSettingsRoute.AccountDeletion;
const TEST_ID = 'account-deletion-confirmation';
const SUBSCRIPTIONS = 'h_01HACXFA9XJQ57PXNZFARTMKG2';

/** Asks for the last time before the account is deleted. */
export function AccountDeletionScreen() {
  const { formatMessage } = useIntl();
  const navigation = useStackNavigation();
  const { userInfo } = useScreenParams(ROUTE, 'userInfo') ?? {};
  const { navigateToHelpArticle } = useHelpCenterNavigation();
  const [selfDelete] = useSelfDeleteMutation();
  const { run: beginDeletion, loading } = useCloseAccount({
    userInfo,
    request: (notes) => selfDelete({ variables: { input: { notes } } }),
    failure: messages.deletionErrorMsg,
    failureLog: 'Failed to self delete account.',
    resultRoute: AccountSettingsRoute.DeletedAccount,
  });

  if (!userInfo) return null;
  return (
    <StepFrame
      name={ROUTE}
      title={formatMessage(messages.title)}
      userInfo={userInfo}
      footer={
        <>
          <Button
            variant="destructive"
            size="large"
            loading={loading}
            isFinal
            onClick={() => beginDeletion()}
            testId={`${TEST_ID}.beginDeletionButton`}
          >
            {formatMessage(messages.deletionButtonLabel)}
          </Button>
          <Button
            size="large"
            disabled={loading}
            isFinal
            onClick={() => navigation.navigate(AccountSettingsRoute.AccountDeactivation, { userInfo })}
            testId={`${TEST_ID}.navigateToDeactivationButton`}
          >
            {formatMessage(messages.deactivateButtonLabel)}
          </Button>
        </>
      }
    >
      <Text component="h2" variant="h4">
        {formatMessage(messages.title)}
      </Text>
      <Text>{formatMessage(messages.body1)}</Text>
      <Text>
        {`${formatMessage(messages.body2)} `}
        <Link
          variant="inherit"
          onClick={() => navigateToHelpArticle(HelpArticleId.DeactivateOrDeleteAccount, SUBSCRIPTIONS)}
        >
          {formatMessage(messages.link)}
        </Link>
        .
      </Text>
      <Text>{formatMessage(messages.body3)}</Text>
    </StepFrame>
  );
}
