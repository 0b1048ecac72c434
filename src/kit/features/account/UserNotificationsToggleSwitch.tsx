import type { ReactNode } from 'react';
import { Box } from '@/kit/core/Box';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { Divider } from '@/kit/core/Divider';
import { Switch } from '@/kit/core/form/Switch';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';

export interface UserNotificationsToggleSwitchProps {
  title: string;
  /** Subtitle while the switch is on. */
  enabledSubtitle?: string;
  disabledSubtitle?: string;
  checked: boolean;
  /** Called with the wanted position; by a press on the text also while the switch is disabled. */
  onChange: (isChecked: boolean) => void;
  disabled?: boolean;
  /** Stands below the subtitle. */
  overrideContent?: ReactNode;
  divider?: boolean;
  testId?: string;
}

/** A way in which people can be notified, and whether they want it. */
export function UserNotificationsToggleSwitch({
  title,
  enabledSubtitle,
  disabledSubtitle,
  checked,
  onChange,
  disabled = false,
  overrideContent,
  divider = false,
  testId,
}: UserNotificationsToggleSwitchProps) {
  const styles = useStyles();
  const subtitle = checked ? enabledSubtitle : disabledSubtitle;
  const id = (suffix: string) => testId && `${testId}${suffix}`;
  return (
    <>
      <Box cx={styles.row} testId={testId}>
        <ButtonBase
          aria-label={title}
          onClick={() => onChange(!checked)}
          cx={styles.text}
          testId={id('Button')}
        >
          <Text color={disabled ? 'secondary' : 'primary'}>{title}</Text>
          {subtitle ? (
            <Text variant="secondaryBody2" color="secondary">
              {subtitle}
            </Text>
          ) : null}
          {overrideContent}
        </ButtonBase>
        <Switch
          name={`${title}-Switch`}
          aria-label={title}
          checked={checked}
          disabled={disabled}
          onChange={(_, isChecked) => onChange(isChecked)}
          testId={id('Switch')}
        />
      </Box>
      {divider && <Divider testId={id('Divider')} />}
    </>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center', columnGap: spacing(2) },
  text: { flex: 1, minHeight: 73, justifyContent: 'center', outlineOffset: -2 },
}));
