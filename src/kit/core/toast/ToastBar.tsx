import type { ReactElement } from 'react';
import { Appearing } from '../Appearing';
import { ButtonBase } from '../ButtonBase';
import { Text } from '../Text';
import { makeStyles } from '../theme/makeStyles';

export type Toast = {
  /** The message. A toast with the title of the one on screen changes that one in place. */
  title: string;
  icon?: ReactElement;
  buttonText?: string;
  onButtonPress?: () => void;
  /** Runs once the toast has left the screen. */
  callback?: () => void;
};

export function ToastBar({ toast, testId }: { toast: Toast; testId?: string }) {
  const styles = useStyles();
  const { title, icon, buttonText, onButtonPress } = toast;
  return (
    <Appearing by="zoom" style={styles.bar}>
      {icon}
      <Text cx={styles.title} testId={testId && `${testId}.ToastTitle`}>
        {title}
      </Text>
      {buttonText && (
        <ButtonBase cx={styles.action} onClick={onButtonPress} testId={testId && `${testId}.ToastButton`}>
          <Text variant="primaryBody1" cx={styles.actionLabel}>
            {buttonText}
          </Text>
        </ButtonBase>
      )}
    </Appearing>
  );
}

const useStyles = makeStyles(({ palette, shape, spacing }) => ({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(1),
    minHeight: 56,
    paddingLeft: spacing(2),
    borderRadius: shape.borderRadius,
    backgroundColor: palette.common.black,
  },
  title: { flex: 1, paddingVertical: spacing(1), color: palette.common.white },
  action: { minHeight: 56, justifyContent: 'center', paddingHorizontal: spacing(2) },
  actionLabel: { color: palette.common.rorazodOrura },
}));
