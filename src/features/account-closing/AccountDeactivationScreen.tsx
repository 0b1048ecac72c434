import { useIntl } from 'react-intl';
import { HelpArticleId } from '@/config/HelpArticleId';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { useSelfDeactivateMutation } from '@/graphql/generated/account-closing';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { Link } from '@/kit/core/Link';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useHelpCenterNavigation } from '@/navigation/help/useHelpCenterNavigation';
import { AccountSettingsRoute } from '@/navigation/routes/account';
import { useScreenParams } from '@/navigation/useScreenParams';
import { deactivationMessages as messages } from './deactivation.messages';
import { StepFrame } from './StepFrame';
import { useCloseAccount } from './useCloseAccount';

const ROUTE = AccountSettingsRoute.AccountDeactivation;
const SUBSCRIPTIONS = 'h_01HTQX6B69WN9SGT6CAQTXBWWK';

/** Says what a resting account means, and puts it to rest. */
export function AccountDeactivationScreen() {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const { userInfo } = useScreenParams(ROUTE, 'userInfo') ?? {};
  const { navigateToHelpArticle } = useHelpCenterNavigation();
  const [selfDeactivate] = useSelfDeactivateMutation();
  const { run: deactivate, loading } = useCloseAccount({
    userInfo,
    request: (notes) => selfDeactivate({ variables: { data: { notes } } }),
    failure: messages.deactivateErrorMsg,
    failureLog: 'Failed to handle deactivation.',
    resultRoute: AccountSettingsRoute.AccountDeactivated,
  });
  useScreenEvents(ROUTE);

  if (!userInfo) return null;
  const points = [
    formatMessage(messages.profileListingsText),
    formatMessage(messages.messagesText),
    <>
      {formatMessage(messages.subscriptionsText)}
      <Link
        variant="inherit"
        onClick={() => navigateToHelpArticle(HelpArticleId.DeactivateOrDeleteAccount, SUBSCRIPTIONS)}
      >
        {formatMessage(messages.clickHereText)}
      </Link>
    </>,
    formatMessage(messages.reactivateAccountText),
  ];
  return (
    <StepFrame
      name={ROUTE}
      title={formatMessage(messages.title)}
      userInfo={userInfo}
      footer={
        <Button
          variant="destructive"
          size="large"
          fullWidth
          loading={loading}
          isFinal
          onClick={() => deactivate()}
          testId="AccountDeactivationContent.deactivate"
        >
          {formatMessage(messages.deactivateAccount)}
        </Button>
      }
    >
      <Text component="h2" variant="h4">
        {formatMessage(messages.confirm)}
      </Text>
      <Box cx={styles.points}>
        {points.map((point, index) => (
          // Indexes can be keys, as the points never change their places.
          <Box key={messages.confirm.id + String(index)} cx={styles.point}>
            <Text aria-hidden>•</Text>
            <Text cx={styles.text}>{point}</Text>
          </Box>
        ))}
      </Box>
    </StepFrame>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  points: { gap: spacing(1.5) },
  point: { flexDirection: 'row', gap: spacing(1) },
  text: { flex: 1 },
}));
