import { useIntl } from 'react-intl';
import { useAuthUserContext } from '@/domain/session/AuthUserProvider';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { AnalyticsOutlined } from '@/kit/core/icons/AnalyticsOutlined';
import { ChevronRightOutlined } from '@/kit/core/icons/ChevronRightOutlined';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { promotionMessages as messages } from './promotion.messages';
import { useNavigateToPromotionResults } from './useNavigateToPromotionResults';

interface MyListingsPromotionResultsRowProps {
  hasPromotedItems: boolean;
  testId?: string;
}

/** Leads sellers who have promoted something to what came of it. */
export function MyListingsPromotionResultsRow({
  hasPromotedItems,
  testId,
}: MyListingsPromotionResultsRowProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { user } = useAuthUserContext();
  const { navigateToPromotionResults } = useNavigateToPromotionResults();
  if (!hasPromotedItems || !user?.userCapabilities?.canAccessPromotionResultOrItemPerformance) return null;
  return (
    <ButtonBase onClick={navigateToPromotionResults} cx={styles.root} testId={testId}>
      <AnalyticsOutlined />
      <Text variant="secondaryBody2" cx={styles.title}>
        {formatMessage(messages.results)}
      </Text>
      <ChevronRightOutlined />
    </ButtonBase>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  root: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(1),
    minHeight: 48,
    paddingHorizontal: spacing(2),
    borderBottomWidth: 1,
    borderBottomColor: palette.divider,
  },
  title: { flex: 1 },
}));
