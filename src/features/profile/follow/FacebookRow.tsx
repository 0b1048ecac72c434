import { useIntl } from 'react-intl';
import { useFacebookConnect } from '@/domain/session/useFacebookConnect';
import { usePresentError } from '@/frame/usePresentError';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { useSingleAction } from '@/kit/core/hooks/useSingleAction';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { resizeIcon } from '@/kit/native/icons/createLDIcon';
import { LDSocialFacebookIcon } from '@/kit/native/icons/LDSocialFacebookIcon';
import { LDSVG } from '@/kit/native/LDSVG';
import { followMessages as messages } from './follow.messages';

/** Offers to connect a Facebook account, to people who have none connected. */
export function FacebookRow() {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const presentError = usePresentError();
  const { connectFacebook } = useFacebookConnect({
    onError: (error) => presentError({ error }),
  });
  const { run, loading } = useSingleAction(connectFacebook);
  return (
    <Box cx={styles.root}>
      <Box cx={styles.texts}>
        <Text variant="primaryBody2">{formatMessage(messages.facebookTitle)}</Text>
        <Text variant="secondaryBody2" color="secondary">
          {formatMessage(messages.facebookSubtitle)}
        </Text>
      </Box>
      <Button
        size="small"
        loading={loading}
        onClick={run}
        startIcon={<LDSVG localSVG={resizeIcon(LDSocialFacebookIcon, 20)} tint="alwaysLight" />}
        labelProps={{ cx: styles.label }}
        testId="following-connect-facebook"
        cx={styles.button}
      >
        {formatMessage(messages.facebookButton)}
      </Button>
    </Box>
  );
}

const useStyles = makeStyles(({ spacing, palette }) => ({
  root: { flexDirection: 'row', alignItems: 'center', gap: spacing(2), padding: spacing(2) },
  texts: { flex: 1, minWidth: 0 },
  /** Facebook's own blue. */
  button: { backgroundColor: '#1877F2' },
  label: { color: palette.common.alwaysLight },
}));
