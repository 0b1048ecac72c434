import { useIntl } from 'react-intl';
import { Box, type BoxProps } from '@/kit/core/Box';
import { Switch } from '@/kit/core/form/Switch';
import { Bell } from '@/kit/core/icons/Bell';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { saveSearchAlertMessages as messages } from './saveSearchAlert.messages';

export interface SaveSearchAlertBarProps extends Omit<BoxProps, 'children'> {
  alertEnabled: boolean;
  /** What an alert does, and what it would do. */
  description: { enabled: string; disabled: string };
  /** Gets the wanted position; the bar shows `alertEnabled` alone. */
  onToggle: (isEnabled: boolean) => void;
  disabled?: boolean;
}

/** Offers to tell when a search finds something new. */
export function SaveSearchAlertBar({
  alertEnabled,
  description,
  onToggle,
  disabled = false,
  testId,
  cx,
  ...props
}: SaveSearchAlertBarProps) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const idOf = (part: string) => testId && `${testId}.${part}`;
  return (
    <Box {...props} cx={[styles.root, cx]} testId={testId}>
      <Bell />
      <Box cx={styles.texts}>
        <Text variant="primaryBody1" testId={idOf('title')}>
          {formatMessage(alertEnabled ? messages.isSet : messages.save)}
        </Text>
        <Text variant="secondaryBody2" color="secondary" testId={idOf('description')}>
          {alertEnabled ? description.enabled : description.disabled}
        </Text>
      </Box>
      <Switch
        name="save-search-alert-bar-switch"
        aria-label={formatMessage(messages.save)}
        checked={alertEnabled}
        disabled={disabled}
        onChange={(_, isEnabled) => onToggle(isEnabled)}
        testId={idOf('Switch')}
      />
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center', gap: spacing(2) },
  texts: { flex: 1, minWidth: 0 },
}));
