import { useIntl } from 'react-intl';
import { useProvideFeed } from '@/domain/feed/FeedContext';
import { Box } from '@/kit/core/Box';
import { ScrollAwayContainer } from '@/kit/core/screen/ScrollAwayContainer';
import { ScrollAwayElement } from '@/kit/core/screen/ScrollAwayElement';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useExposureTracker } from '@/state/exposure/useExposureTracker';
import { ANSWERS_NEEDED_BANNER_EXPOSURE_CONFIG } from '../feed/exposures';
import { listsMessages as messages } from './lists.messages';

/** Banner above the questions that need answers, shown twice at most. */
export function MyAnswersNeededBanner() {
  const { feedTiles, feedError, loading } = useProvideFeed();
  return !loading && !feedError && feedTiles.length > 0 ? (
    <ScrollAwayContainer variant="subheader">
      <ScrollAwayElement>
        <Reasons />
      </ScrollAwayElement>
    </ScrollAwayContainer>
  ) : null;
}

const reasons = [messages.share, messages.help, messages.build];

function Reasons() {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { active } = useExposureTracker(ANSWERS_NEEDED_BANNER_EXPOSURE_CONFIG);
  if (!active) return null;
  return (
    <Box cx={styles.root} testId="MyAnswersNeededBanner">
      <Text component="h2" variant="secondaryBody1">
        {formatMessage(messages.bannerTitle)}
      </Text>
      {reasons.map((reason) => (
        <Text key={reason.id} variant="tertiaryBody2" cx={styles.reason}>
          • {formatMessage(reason)}
        </Text>
      ))}
    </Box>
  );
}

const useStyles = makeStyles(({ palette, spacing, shape }) => ({
  root: {
    gap: spacing(0.5),
    margin: spacing(1, 2),
    padding: spacing(1.5),
    borderRadius: shape.borderRadius,
    backgroundColor: palette.common.rorazodOruraHighlight,
  },
  reason: { paddingLeft: spacing(1) },
}));
