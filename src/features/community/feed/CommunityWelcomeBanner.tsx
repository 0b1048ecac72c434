import { useIntl } from 'react-intl';
import { useCommunityNavigation } from '@/domain/community/useCommunityNavigation';
import { Box } from '@/kit/core/Box';
import { IconButton } from '@/kit/core/IconButton';
import { CloseOutlined } from '@/kit/core/icons/CloseOutlined';
import { CommunityFilledIcon } from '@/kit/core/icons/CommunityFilledIcon';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import type { useExposureTracker } from '@/state/exposure/useExposureTracker';
import { linkTo } from '../linkTo';
import { communityRulesMessage, feedMessages as messages } from './feed.messages';

interface CommunityWelcomeBannerProps {
  /** The screen's exposure tracker: the header drops the banner whenever another screen lies above. */
  exposure: Pick<ReturnType<typeof useExposureTracker>, 'active' | 'disableExposureKey'>;
  testId?: string;
}

/** Says once in each run of the app how neighbors treat each other here. */
export function CommunityWelcomeBanner({
  exposure: { active, disableExposureKey },
  testId = 'CommunityWelcomeBanner',
}: CommunityWelcomeBannerProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { navigateToCommunityGuidelines } = useCommunityNavigation();
  if (!active) return null;
  return (
    <Box cx={styles.root} testId={testId}>
      <CommunityFilledIcon color="primary" />
      <Box cx={styles.texts}>
        <Text component="h2" variant="secondaryBody1" cx={styles.title}>
          {formatMessage(messages.welcome)}
        </Text>
        <Text variant="tertiaryBody2">
          {formatMessage(communityRulesMessage, { Link: linkTo(navigateToCommunityGuidelines) })}
        </Text>
      </Box>
      <IconButton
        aria-label={formatMessage(messages.close)}
        onClick={disableExposureKey}
        cx={styles.close}
        testId={`${testId}.Close`}
      >
        <CloseOutlined fontSize="small" />
      </IconButton>
    </Box>
  );
}

const useStyles = makeStyles(({ palette, spacing, shape }) => ({
  root: {
    flexDirection: 'row',
    gap: spacing(1.5),
    margin: spacing(1, 2),
    padding: spacing(1.5),
    borderRadius: shape.borderRadius,
    backgroundColor: palette.common.rorazodOruraHighlight,
  },
  texts: { flex: 1, gap: spacing(0.5) },
  /** The title keeps clear of the close button in the corner. */
  title: { paddingRight: spacing(4) },
  close: { position: 'absolute', top: 0, right: 0 },
}));
