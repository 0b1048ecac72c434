import { useField } from 'formik';
import { Box } from '@/kit/core/Box';
import { Switch } from '@/kit/core/form/Switch';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';

interface BlockUserSwitchProps {
  title: string;
  /** What it means to block somebody. */
  description: string;
  /** The name of the switch for screen readers. */
  getLabel: (enabledType: 'on' | 'off') => string;
}

/** Asks in the form of a report whether the person is to be blocked as well. */
export function BlockUserSwitch({ title, description, getLabel }: BlockUserSwitchProps) {
  const styles = useStyles();
  const [{ value, onChange }] = useField<boolean>('blockUser');
  return (
    <Switch
      name="blockUser"
      checked={value}
      aria-label={getLabel(value ? 'on' : 'off')}
      accessibilityHint={description}
      onChange={onChange}
    >
      <Box cx={styles.texts}>
        <Text variant="primaryBody1">{title}</Text>
        <Text variant="secondaryBody2" color="secondary">
          {description}
        </Text>
      </Box>
    </Switch>
  );
}

const useStyles = makeStyles(({ spacing }) => ({ texts: { flex: 1, gap: spacing(0.5) } }));
