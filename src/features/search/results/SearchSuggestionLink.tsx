import { useIntl } from 'react-intl';
import { LDAnalyticsKeywordSearch } from '@/analytics/search/LDAnalyticsKeywordSearch';
import { LDKeywordSearchElementName } from '@/analytics/search/searchNames';
import { SKIP_QUERY_CORRECTION } from '@/config/searchParameters';
import { useProvideFeed } from '@/domain/feed/FeedContext';
import { LDQuerySource } from '@/domain/feed/LDQuerySource';
import { FeedQueryDecisionType } from '@/graphql/generated/schema';
import { Box } from '@/kit/core/Box';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useScreen } from '@/kit/native/LDScreenProvider';
import { correctionMessages as messages } from './correction.messages';
import { SentenceLink } from './SentenceLink';

const { OriginalQuery, MixedFeed } = FeedQueryDecisionType;

/** Says that another keyword was probably meant, or was searched for, and offers the other one. */
export function SearchSuggestionLink({ testId }: { testId: string }) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { screenName } = useScreen();
  const { searchSuggestion, searchParams, updateSearchParams } = useProvideFeed();
  const { decisionType, originalQuery = '', suggestedQuery = '' } = searchSuggestion ?? {};
  if (!decisionType) return null;

  function search(params: Record<string, string | undefined>) {
    LDAnalyticsKeywordSearch.trackButtonClick({
      elementName: LDKeywordSearchElementName.Autocorrect,
      screenName,
    });
    updateSearchParams(params);
  }
  const takeSuggestion = () =>
    search({ q: suggestedQuery, s: LDQuerySource.CorrectedQuery, [SKIP_QUERY_CORRECTION]: undefined });
  const insist = () =>
    search({ q: originalQuery, s: LDQuerySource.ForceOriginalQuery, [SKIP_QUERY_CORRECTION]: 'true' });

  const text = { variant: 'secondaryBody2', color: 'secondary' } as const;
  const link = { testId: `${testId}Button` };
  return (
    <Box cx={[styles.root, !searchParams.cid && styles.apart]} testId={testId}>
      {decisionType === OriginalQuery ? (
        <Box cx={styles.row}>
          <Text {...text}>{formatMessage(messages.originalQuery)}</Text>
          <SentenceLink {...link} onClick={takeSuggestion}>
            {suggestedQuery}
          </SentenceLink>
          <Text {...text}>?</Text>
        </Box>
      ) : (
        <>
          <Text {...text}>
            {formatMessage(decisionType === MixedFeed ? messages.mixedFeed : messages.suggestedQuery, {
              query: suggestedQuery,
            })}
          </Text>
          <Box cx={styles.row}>
            <Text {...text}>{formatMessage(messages.searchInstead)}</Text>
            <SentenceLink {...link} onClick={insist}>
              {originalQuery}
            </SentenceLink>
          </Box>
        </>
      )}
    </Box>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  root: { paddingHorizontal: spacing(2), backgroundColor: palette.background.default },
  apart: { paddingBottom: spacing(1) },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
}));
