import { useIntl } from 'react-intl';
import { Box } from '@/kit/core/Box';
import { Link } from '@/kit/core/Link';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { useHasScreen } from '@/navigation/useHasScreen';
import { copyrightMessage, authMessages as messages } from '../auth.messages';

export function AuthScreenFooter({ onPrivacySettingsClick }: { onPrivacySettingsClick?: () => void }) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const hasPrivacySettings = useHasScreen(LDNavigableRoute.AdPrivacyPreferencesScreen);
  return (
    <Box cx={styles.root}>
      {hasPrivacySettings && onPrivacySettingsClick && (
        <Link onClick={onPrivacySettingsClick}>{formatMessage(messages.adPrivacy)}</Link>
      )}
      <Text variant="tertiaryBody2" color="secondary">
        {formatMessage(copyrightMessage, { year: String(new Date().getFullYear()) })}
      </Text>
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({ root: { alignItems: 'center', gap: spacing(1) } }));
