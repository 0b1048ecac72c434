import { PostFlowElement } from '@/analytics/post-flow/postFlowNames';
import { usePurchasePostAnalytics } from '@/analytics/promotions/usePurchasePostAnalytics';
import { AnalyticsActionType } from '@/analytics/uiEvent';
import { useLogOnce } from '@/analytics/useLogOnce';
import type { PaywallPlace } from '@/domain/purchase/PaywallLegalCopy';
import type { EvaluatePurchasePostQuery } from '@/graphql/generated/paid-posting';
import { PurchaseOperationTagType } from '@/graphql/generated/schema';
import { Box } from '@/kit/core/Box';
import { Link } from '@/kit/core/Link';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { resizeIcon } from '@/kit/native/icons/createLDIcon';
import { LDAlertInfoLine } from '@/kit/native/icons/LDAlertInfoLine';
import { LDWarningIconLine } from '@/kit/native/icons/LDWarningIconLine';
import { LDSVG } from '@/kit/native/LDSVG';
import { followLink } from './followLink';

type Overview = NonNullable<NonNullable<EvaluatePurchasePostQuery['evaluatePurchasePost']>['overview']>;

interface PurchasePostTagProps {
  tag: NonNullable<Overview['tag']>;
  description?: Overview['description'];
  place: PaywallPlace;
}

export const iconForTag = (tagType: PurchaseOperationTagType | null) =>
  tagType === PurchaseOperationTagType.Warning || tagType === PurchaseOperationTagType.Error
    ? LDWarningIconLine
    : LDAlertInfoLine;

/** How many posts a seller has left, and the like. */
export function PurchasePostTag({ tag, description, place }: PurchasePostTagProps) {
  const styles = useStyles();
  const { trackPostsRemainingBannerShown, trackPurchasePostButton } = usePurchasePostAnalytics(place);
  useLogOnce(trackPostsRemainingBannerShown);
  const { text, link } = description ?? {};
  const open = () => {
    const element = `${PostFlowElement.PostsRemainingBanner}-${link?.text ?? ''}`;
    trackPurchasePostButton(AnalyticsActionType.Click, element);
    followLink(link?.href);
  };
  return (
    <Box cx={styles.root}>
      <LDSVG localSVG={resizeIcon(iconForTag(tag.tagType), 36)} />
      <Box cx={styles.texts}>
        <Text variant="primaryBody1" testId="post-flow-purchase-post-tag-title">
          {tag.text}
        </Text>
        {text ? (
          <Text variant="tertiaryBody2" testId="post-flow-purchase-post-tag-description">
            {text}
            {link && ' '}
            {link && (
              <Link
                variant="tertiaryBody1"
                onClick={open}
                testId="post-flow-purchase-post-tag-description-link"
              >
                {link.text}
              </Link>
            )}
          </Text>
        ) : null}
      </Box>
    </Box>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  root: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(1),
    padding: spacing(1),
    borderRadius: spacing(1.5),
    backgroundColor: palette.common.quartz,
  },
  texts: { flex: 1 },
}));
