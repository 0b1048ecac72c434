import { useEffect, useEffectEvent, useState } from 'react';
import { Animated } from 'react-native';
import { Button, type ButtonProps } from './Button';
import type { Cx } from './theme/cx';
import { makeStyles } from './theme/makeStyles';
import { useTheme } from './theme/useTheme';

export interface FloatingActionButtonProps {
  title: string;
  icon?: ButtonProps['startIcon'];
  loading?: boolean;
  onClick: () => void;
  /** It grows as it appears; this runs once it stands still. */
  onFinishAppearing?: () => void;
  buttonProps?: Pick<ButtonProps, 'size'>;
  cx?: Cx;
  testId?: string;
}

/** The main thing to do on a screen, over whatever scrolls there. */
export function FloatingActionButton({
  title,
  icon,
  loading,
  onClick,
  onFinishAppearing,
  buttonProps,
  cx,
  testId,
}: FloatingActionButtonProps) {
  const styles = useStyles();
  const { transitions } = useTheme();
  const duration = transitions.duration.short;
  const [scale] = useState(() => new Animated.Value(0));
  const finish = useEffectEvent(() => onFinishAppearing?.());
  useEffect(() => {
    const appearing = Animated.timing(scale, { toValue: 1, duration, useNativeDriver: true });
    appearing.start(({ finished }) => finished && finish());
    return () => appearing.stop();
  }, [scale, duration]);

  return (
    <Animated.View style={[styles.root, { transform: [{ scale }] }, cx]}>
      <Button
        variant="primary"
        size="large"
        {...buttonProps}
        startIcon={icon}
        loading={loading}
        onClick={onClick}
        testId={testId}
      >
        {title}
      </Button>
    </Animated.View>
  );
}

const useStyles = makeStyles(({ shape, shadows }) => ({
  root: { borderRadius: shape.borderRadiusPill, boxShadow: shadows[1] },
}));
