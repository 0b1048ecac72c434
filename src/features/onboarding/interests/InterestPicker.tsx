import type { WatchQueryFetchPolicy } from '@apollo/client';
import { useIntl } from 'react-intl';
import { useAction } from '@/frame/useAction';
import { useGetPossibleUserInterestsQuery } from '@/graphql/generated/interests';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { ErrorState } from '@/kit/core/error/ErrorState';
import { SelectablePill } from '@/kit/core/SelectablePill';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { ScreenFooter } from '@/kit/core/screen/ScreenFooter';
import { ScreenHeader, type ScreenHeaderProps } from '@/kit/core/screen/ScreenHeader';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { InterestsGraphic } from './InterestsGraphic';
import { interestMessages as messages } from './interests.messages';
import { type Interest, useInterestSelection } from './useInterestSelection';

interface InterestPickerProps {
  title: string;
  ScreenHeaderProps?: ScreenHeaderProps;
  interestFetchPolicy?: WatchQueryFetchPolicy;
  minimumNumberOfSelections?: number;
  onApplyInterestsClicked: () => void;
  /** Called once the server has saved the interests. */
  onApplyInterestsSuccess: (selected: ReadonlyMap<string, Interest>) => void;
  testId?: string;
}

/** Placeholders that give the pills their sizes until the real names are known. */
const placeholders = ['Electronics', 'Home & Garden', 'Fashion & Accessories', 'Sports', 'Outdoors'].map(
  (name): Interest => ({ id: name, name, isSelected: false, order: 0, categoryIds: [] }),
);

/** Lets people choose what their feed is to show first. */
export function InterestPicker({
  title,
  ScreenHeaderProps: header,
  interestFetchPolicy,
  minimumNumberOfSelections,
  onApplyInterestsClicked,
  onApplyInterestsSuccess,
  testId,
}: InterestPickerProps) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const { data, error, loading, refetch } = useGetPossibleUserInterestsQuery({
    fetchPolicy: interestFetchPolicy,
    notifyOnNetworkStatusChange: true,
  });
  const known = data?.possibleUserInterests?.interests;
  const interests = known ?? placeholders;
  const { selectedInterestsMap, hasValidSelections, toggleInterest, submitSelections } = useInterestSelection(
    { interests, minimumNumberOfSelections },
  );
  const { run: apply, loading: isApplying } = useAction(async () => {
    onApplyInterestsClicked();
    await submitSelections();
    onApplyInterestsSuccess(selectedInterestsMap);
  });

  return (
    <>
      <ScreenHeader gutter {...header} />
      <ScreenContent
        gutter
        scrollable
        ScrollViewProps={{ bounces: false, contentContainerStyle: styles.content }}
        testId={testId}
      >
        <InterestsGraphic color="primary" cx={styles.picture} />
        <Text component="h1" variant="h3" align="center">
          {title}
        </Text>
        {error && !known ? (
          <ErrorState
            error={error}
            actions={[
              {
                label: formatMessage(messages.retry),
                isRetry: true,
                onPress: () => refetch().catch(() => undefined),
                testId: testId && `${testId}.RetryButton`,
              },
            ]}
          />
        ) : (
          <Box cx={styles.pills}>
            {interests.map((interest) => (
              <SelectablePill
                key={interest.id}
                label={interest.name ?? ''}
                selected={selectedInterestsMap.has(interest.id)}
                loading={!known}
                onClick={() => toggleInterest(interest)}
                testId={testId && `${testId}.InterestPill`}
              />
            ))}
          </Box>
        )}
      </ScreenContent>
      {(known || !error) && (
        <ScreenFooter gutter topBorder>
          <Button
            variant="primary"
            size="large"
            fullWidth
            disabled={!known || loading || !hasValidSelections}
            loading={isApplying}
            onClick={() => apply()}
          >
            {formatMessage(messages.apply)}
          </Button>
        </ScreenFooter>
      )}
    </>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  content: { flexGrow: 1, alignItems: 'center', gap: spacing(3), paddingBottom: spacing(3) },
  picture: { width: 56, height: 72 },
  pills: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: spacing(1) },
}));
