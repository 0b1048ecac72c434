import { useIntl } from 'react-intl';
import { LDAnalyticsKeywordSearch } from '@/analytics/search/LDAnalyticsKeywordSearch';
import { LDKeywordSearchElementName } from '@/analytics/search/searchNames';
import { SKIP_FORCED_CATEGORY, SOURCE } from '@/config/searchParameters';
import { useProvideFeed } from '@/domain/feed/FeedContext';
import { LDQuerySource } from '@/domain/feed/LDQuerySource';
import { Box } from '@/kit/core/Box';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useScreen } from '@/kit/native/LDScreenProvider';
import { correctionMessages as messages } from './correction.messages';
import { SentenceLink } from './SentenceLink';

/** Offers all categories when the server has searched in one by itself. */
export function ForcedCategoryBar({ testId }: { testId: string }) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { screenName } = useScreen();
  const { categoryInfo, query = '', updateSearchParams } = useProvideFeed();
  if (!categoryInfo?.isForcedCategory) return null;

  function searchEverywhere() {
    LDAnalyticsKeywordSearch.trackButtonClick({
      elementName: LDKeywordSearchElementName.AllCategories,
      screenName,
      categoryId: categoryInfo?.categoryId,
    });
    updateSearchParams({ [SKIP_FORCED_CATEGORY]: 'true', [SOURCE]: LDQuerySource.SkipForcedCategory });
  }

  return (
    <Box cx={styles.root} testId={testId}>
      <Text variant="secondaryBody2" color="secondary">
        {formatMessage(messages.searchFor, { query })}
      </Text>
      <SentenceLink onClick={searchEverywhere} testId={`${testId}Button`}>
        {formatMessage(messages.allCategories)}
      </SentenceLink>
    </Box>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  root: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    paddingHorizontal: spacing(2),
    backgroundColor: palette.background.default,
  },
}));
