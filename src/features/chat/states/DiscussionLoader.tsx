import { useIntl } from 'react-intl';
import { Box } from '@/kit/core/Box';
import { Divider } from '@/kit/core/Divider';
import {
  SkeletonAvatar,
  SkeletonBox,
  SkeletonContainer,
  SkeletonImage,
  SkeletonText,
} from '@/kit/core/Skeleton';
import { BackButton } from '@/kit/core/screen/BackButton';
import { ScreenHeader } from '@/kit/core/screen/ScreenHeader';
import { spinnerMessages } from '@/kit/core/spinner.messages';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LDNavigation } from '@/navigation/LDNavigation';
import { CHAT_HEADER_HEIGHT } from '../header/ChatHeader';

const bubbles = [0, 1, 2, 3, 4];

/** The shape of a conversation that is on its way. */
export function DiscussionLoader({ testId = 'DiscussionLoader' }: { testId?: string }) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  return (
    <Box testId={testId} aria-busy aria-label={formatMessage(spinnerMessages.loading)}>
      <ScreenHeader
        align="center"
        leftAction={<BackButton testId={`${testId}.CloseButton`} onClick={() => LDNavigation.goBack()} />}
        title={<SkeletonText variant="h5" width={120} />}
      />
      <SkeletonContainer direction="row" gap={12} cx={styles.profile}>
        <SkeletonAvatar size={48} />
        <SkeletonContainer grow={1}>
          <SkeletonText width={100} />
          <SkeletonText variant="tertiaryBody2" />
        </SkeletonContainer>
        <SkeletonImage width={48} height={48} />
      </SkeletonContainer>
      <Divider />
      {bubbles.map((bubble) => (
        <SkeletonBox
          key={bubble}
          width={260}
          height={72}
          borderRadius={10}
          cx={[styles.bubble, bubble % 2 === 1 && styles.own]}
        />
      ))}
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  profile: { alignItems: 'center', minHeight: CHAT_HEADER_HEIGHT },
  bubble: { marginVertical: spacing(2) },
  own: { alignSelf: 'flex-end' },
}));
