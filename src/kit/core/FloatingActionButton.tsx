import { useEffect, useEffectEvent, useState } from 'react';
import { Animated } from 'react-native';
import { Button, type ButtonProps } from './Button';
import { IconButton } from './IconButton';
import type { SvgIconComponent } from './icons/createSvgIcon';
import { BAR_TEXT_GROWTH } from './screen/barTextGrowth';
import type { Cx } from './theme/cx';
import { makeStyles } from './theme/makeStyles';
import { useTheme } from './theme/useTheme';

export interface FloatingActionButtonProps {
  title: string;
  icon?: SvgIconComponent;
  loading?: boolean;
  /** Shows the icon alone: over a list, the words would cover what people look for. */
  isSmall?: boolean;
  onClick: () => void;
  /** Called once the button has grown to its full size. */
  onFinishAppearing?: () => void;
  buttonProps?: Pick<ButtonProps, 'size'>;
  cx?: Cx;
  testId?: string;
}

/** The main thing to do on a screen, over whatever scrolls there. */
export function FloatingActionButton({
  title,
  icon: Icon,
  loading,
  isSmall = false,
  onClick,
  onFinishAppearing,
  buttonProps,
  cx,
  testId,
}: FloatingActionButtonProps) {
  const styles = useStyles();
  const { palette, transitions } = useTheme();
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
      {isSmall && Icon ? (
        <IconButton aria-label={title} disabled={loading} onClick={onClick} cx={styles.small} testId={testId}>
          <Icon htmlColor={palette.primary.contrastText} />
        </IconButton>
      ) : (
        <Button
          variant="primary"
          size="large"
          {...buttonProps}
          startIcon={Icon}
          loading={loading}
          labelProps={{ maxFontSizeMultiplier: BAR_TEXT_GROWTH }}
          onClick={onClick}
          testId={testId}
        >
          {title}
        </Button>
      )}
    </Animated.View>
  );
}

const useStyles = makeStyles(({ palette, shape, shadows }) => ({
  root: { borderRadius: shape.borderRadiusPill, boxShadow: shadows[1] },
  small: { backgroundColor: palette.primary.main },
}));
