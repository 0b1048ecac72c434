import { useFormikContext } from 'formik';
import { useIntl } from 'react-intl';
import { ExplainedError } from '@/data/errors/ExplainedError';
import { useAction } from '@/frame/useAction';
import { Box } from '@/kit/core/Box';
import { useDialog } from '@/kit/core/dialog/DialogProvider';
import { FormLabel } from '@/kit/core/form/FormLabel';
import { IconButton } from '@/kit/core/IconButton';
import { CloseOutlined } from '@/kit/core/icons/CloseOutlined';
import { GoogleSignIn } from '@/kit/core/icons/GoogleSignIn';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { GoogleButton } from '@/kit/features/auth/GoogleButton';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { googleBusiness } from '@/platform/services/googleBusiness';
import { GoogleLoginStatusCodes } from '@/platform/services/googleLoginStatusCodes';
import { googleSignIn } from '@/platform/services/signInGoogle';
import { useServicePostingAnalytics } from '../entry/useServicePostingAnalytics';
import { muted } from '../form/muted';
import type { ServicePostFormValues } from '../ServicePostFormValues';
import { sectionMessages as messages } from './googleReviews.messages';
import { useImportGoogleReviewsContext } from './ImportGoogleReviewsContext';
import { useServicePostingGoogleReviewsNavigation } from './useServicePostingGoogleReviewsNavigation';

const { SIGN_IN_CANCELLED, SIGN_IN_CANCELLED_IOS } = GoogleLoginStatusCodes;

const canConnect = googleSignIn.isAvailable && googleBusiness.isAvailable;

const isCancelled = (error: unknown) =>
  [SIGN_IN_CANCELLED, SIGN_IN_CANCELLED_IOS].includes(Object(error).code);

/** Lets a business show what its customers have written elsewhere. */
export function ImportGoogleReviewsSection({ testId }: { testId: string }) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { reviews } = useFormikContext<ServicePostFormValues>().values;
  if (!canConnect && !reviews?.length) return null;
  return (
    <Box cx={styles.root} testId={testId}>
      <FormLabel component="h2">{formatMessage(messages.addReviews, { muted })}</FormLabel>
      {reviews?.length ? (
        <AddedReviews count={reviews.length} testId={testId} />
      ) : (
        <>
          <Text variant="secondaryBody2" color="secondary">
            {formatMessage(messages.addReviewsDescription)}
          </Text>
          <ConnectButton testId={testId} />
        </>
      )}
    </Box>
  );
}

function AddedReviews({ count, testId }: { count: number; testId: string }) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { openAcknowledgeDialog } = useDialog();
  const { clearGoogleReviews } = useImportGoogleReviewsContext();

  const askToRemove = () =>
    openAcknowledgeDialog({
      title: formatMessage(messages.removeReviews),
      description: formatMessage(messages.removeReviewsDescription),
      cancelable: true,
      action: { label: formatMessage(messages.remove), onPress: clearGoogleReviews },
    });

  return (
    <Box cx={styles.added} testId={`${testId}ReviewsAddedInfo`}>
      <GoogleSignIn />
      <Text cx={styles.count}>{formatMessage(messages.reviewsAdded, { numReviews: count })}</Text>
      <IconButton
        aria-label={formatMessage(messages.removeReviews)}
        onClick={askToRemove}
        testId={`${testId}RemoveReviewsButton`}
      >
        <CloseOutlined fontSize="small" />
      </IconButton>
    </Box>
  );
}

function ConnectButton({ testId }: { testId: string }) {
  const { formatMessage } = useIntl();
  const navigation = useStackNavigation();
  const { launchGoogleSignInWithBusinessScope } = useImportGoogleReviewsContext();
  const { navigateToGoogleBusinessList } = useServicePostingGoogleReviewsNavigation();
  const { trackImportGoogleReviewsClick } = useServicePostingAnalytics();

  const { run: connect, loading } = useAction(async () => {
    trackImportGoogleReviewsClick();
    try {
      await launchGoogleSignInWithBusinessScope();
    } catch (error) {
      if (isCancelled(error)) return;
      throw new ExplainedError({ message: formatMessage(messages.googleSignInError) });
    }
    if (navigation.isFocused()) navigateToGoogleBusinessList();
  });

  return (
    <GoogleButton
      label={formatMessage(messages.connectWithGoogle)}
      loading={loading}
      onClick={connect}
      testId={`${testId}ConnectWithGoogle`}
    />
  );
}

const useStyles = makeStyles(({ palette, spacing, shape }) => ({
  root: { gap: spacing(1) },
  added: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(1),
    paddingLeft: spacing(2),
    borderWidth: 1,
    borderColor: palette.common.limestone,
    borderRadius: shape.borderRadius,
  },
  count: { flex: 1 },
}));
