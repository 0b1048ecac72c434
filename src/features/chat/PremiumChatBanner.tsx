import { usePremiumChatExperience } from '@/config/experiments/features';
import { Box } from '@/kit/core/Box';
import { PremiumDiamond } from '@/kit/core/icons/PremiumDiamond';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';

interface PremiumChatBannerProps {
  /** True while the chat has no messages. */
  isNewChat: boolean;
  testId?: string;
}

/** Says what premium does for the conversation; nothing where it does nothing. */
export function PremiumChatBanner({ isNewChat, testId }: PremiumChatBannerProps) {
  const styles = useStyles();
  const { premiumChatEnabled, newChatBannerText, existingChatBannerText } = usePremiumChatExperience();
  if (!premiumChatEnabled) return null;
  return (
    <Box cx={[styles.root, isNewChat ? styles.newChat : styles.existingChat]}>
      <PremiumDiamond fontSize={isNewChat ? 'large' : 'small'} />
      <Text
        variant={isNewChat ? 'primaryBody2' : 'secondaryBody2'}
        align="center"
        testId={testId && `${testId}${isNewChat ? 'NewChatBanner' : 'ExistingChatBanner'}`}
      >
        {isNewChat ? newChatBannerText : existingChatBannerText}
      </Text>
    </Box>
  );
}

const useStyles = makeStyles(({ palette, spacing, shape }) => ({
  root: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing(1),
    padding: spacing(1, 2),
    backgroundColor: palette.common.premiumChatBanner,
  },
  newChat: { borderRadius: shape.borderRadius },
  /** The banner stands on the message field, so only its upper corners are round. */
  existingChat: {
    flexDirection: 'row',
    borderTopLeftRadius: shape.borderRadius,
    borderTopRightRadius: shape.borderRadius,
  },
}));
