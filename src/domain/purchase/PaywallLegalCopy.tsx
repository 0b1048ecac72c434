import { useIntl } from 'react-intl';
import { PostFlowElement } from '@/analytics/post-flow/postFlowNames';
import { usePurchasePostAnalytics } from '@/analytics/promotions/usePurchasePostAnalytics';
import { AnalyticsActionType } from '@/analytics/uiEvent';
import { Box } from '@/kit/core/Box';
import { Link } from '@/kit/core/Link';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { legalPageMessages } from './legalPages.messages';
import { usePurchasePost } from './PurchasePostContext';
import { restoreMessages } from './restore.messages';
import { useLegalPages } from './useLegalPages';
import { usePaywallLegalCopy } from './usePaywallLegalCopy';
import { useRestorePurchases } from './useRestorePurchases';

export type PaywallPlace = Parameters<typeof usePurchasePostAnalytics>[0];

interface PaywallLegalCopyProps {
  place: PaywallPlace;
  subscriptionIsSelected: boolean;
  /** Title of the button, if it isn't the one that posts. */
  ctaTitle?: string;
  testId?: string;
}

/** Legal copy: what people agree to with the button that pays. */
export function PaywallLegalCopy({ place, subscriptionIsSelected, ctaTitle, testId }: PaywallLegalCopyProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { subscriptionOptions, preferredOptions } = usePurchasePost();
  const { legalTerms, legalTermsAcknowledge, subscriptionTerms } = usePaywallLegalCopy({
    isSubscriptionSelected: subscriptionIsSelected,
    optionsToRender: subscriptionIsSelected ? subscriptionOptions : preferredOptions,
    buttonTitle: ctaTitle,
  });
  const { trackPurchasePostButton } = usePurchasePostAnalytics(place);
  const { openTerms, openPrivacy } = useLegalPages();
  const restore = useRestorePurchases();
  const id = (suffix: string) => testId && `${testId}${suffix}`;
  const press = (element: string, open: () => void) => () => {
    trackPurchasePostButton(AnalyticsActionType.Click, element);
    open();
  };
  return (
    <Box cx={styles.root}>
      {subscriptionTerms && (
        <Text variant="secondaryBody2" align="center" testId={id('.SubscriptionTerms')}>
          {subscriptionTerms}
        </Text>
      )}
      <Text variant="tertiaryBody2" align="center" testId={id('.LegalTerms')}>
        {legalTerms}
        <Link
          variant="inherit"
          onClick={press(PostFlowElement.TermsOfService, openTerms)}
          testId={id('.TermsLink')}
        >
          {formatMessage(legalPageMessages.terms)}
        </Link>
        {legalTermsAcknowledge}
        <Link
          variant="inherit"
          onClick={press(PostFlowElement.PrivacyPolicy, openPrivacy)}
          testId={id('.PrivacyLink')}
        >
          {formatMessage(legalPageMessages.privacy)}
        </Link>
      </Text>
      <Link
        variant="tertiaryBody2"
        cx={{ textAlign: 'center' }}
        onClick={press(PostFlowElement.RestorePurchases, restore)}
      >
        {formatMessage(restoreMessages.purchases)}
      </Link>
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({ root: { gap: spacing(1.5), paddingVertical: spacing(1) } }));
