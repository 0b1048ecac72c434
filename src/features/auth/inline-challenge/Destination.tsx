import { useIntl } from 'react-intl';
import { MfaType } from '@/graphql/generated/schema';
import { Box } from '@/kit/core/Box';
import { GreenEmailOutline } from '@/kit/core/icons/GreenEmailOutline';
import { GreenPhoneOutline } from '@/kit/core/icons/GreenPhoneOutline';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { inlineChallengeMessages as messages } from './inlineChallenge.messages';
import { useChannelText } from './useChannelText';

/** Number or address that the code will go to, as much of it as may be shown. */
export function Destination({ type }: { type: MfaType }) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const isPhone = type === MfaType.Phone;
  const Icon = isPhone ? GreenPhoneOutline : GreenEmailOutline;
  return (
    <Box cx={styles.root}>
      <Icon />
      <Box cx={styles.texts}>
        <Text variant="primaryBody1">{formatMessage(isPhone ? messages.phone : messages.email)}</Text>
        <Text color="hint">{useChannelText('destination', type)}</Text>
      </Box>
    </Box>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  root: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(2),
    paddingVertical: spacing(2),
    borderBottomWidth: 1,
    borderColor: palette.divider,
  },
  texts: { flexShrink: 1 },
}));
