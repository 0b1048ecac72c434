import { isValidElement, type ReactElement, useRef } from 'react';
import { LDUCLAnalyticsController } from '@/analytics/LDUCLAnalyticsController';
import { Button } from '@/kit/core/Button';
import type { ButtonVariant } from '@/kit/core/buttonVariants';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import type { LocalSVGSource } from './icons/createLDIcon';
import { useScreen } from './LDScreenProvider';
import { LDSVG } from './LDSVG';
import type { TextColor } from './theme/textColors';

export type LDButtonType =
  | 'primary'
  | 'secondary'
  | 'tertiary'
  | 'flat'
  | 'disabled'
  | 'buynow'
  | 'premiumPrimary'
  | 'premiumSecondary';

export interface LDButtonProps {
  title: string;
  /** Runs on the next frame, when the press has been drawn. */
  onClick?: () => void;
  /** "disabled" is only a look: such a button can still say what is missing. */
  buttonType?: LDButtonType;
  buttonSize?: 'large' | 'small';
  /** Shows that the press is being worked on; further presses are ignored. */
  loading?: boolean;
  disabled?: boolean;
  /** Pays, sells or deletes at once: takes no tap that was meant for the button before it, such as "Buy now". */
  isFinal?: boolean;
  icon?: ReactElement | LocalSVGSource;
  baseTestID?: string;
  /** The person whom a press concerns, for analytics. */
  affectedUserId?: string;
}

const variants: Record<LDButtonType, ButtonVariant> = {
  primary: 'primary',
  secondary: 'secondary',
  tertiary: 'tertiary',
  flat: 'flat',
  disabled: 'tertiary',
  buynow: 'attention',
  premiumPrimary: 'premiumPrimary',
  premiumSecondary: 'premiumPrimary',
};

const iconColors: Record<LDButtonType, TextColor> = {
  primary: 'alwaysLight',
  secondary: 'link',
  tertiary: 'primary',
  flat: 'link',
  disabled: 'hint',
  buynow: 'alwaysDark',
  premiumPrimary: 'lupine',
  premiumSecondary: 'lupine',
};

/** The kit's button, which tells the analytics of each press. */
export function LDButton({
  title,
  onClick,
  buttonType = 'primary',
  buttonSize = 'large',
  loading = false,
  disabled = false,
  isFinal,
  icon,
  baseTestID = 'ucl.button',
  affectedUserId,
}: LDButtonProps) {
  const styles = useStyles();
  const screen = useScreen();
  const look = disabled && !loading ? 'disabled' : buttonType;

  const isWaiting = useRef(false);
  const press = () => {
    // Double taps can both come before that frame: the button can't have gone off by then.
    if (isWaiting.current) return;
    LDUCLAnalyticsController.trackLDButtonEvent({
      ...screen,
      actionType: 'Click',
      buttonTitle: title,
      buttonType,
      buttonSize,
      testID: baseTestID,
      affectedUserId,
    });
    if (!onClick) return;
    isWaiting.current = true;
    requestAnimationFrame(() => {
      isWaiting.current = false;
      onClick();
    });
  };

  return (
    <Button
      variant={variants[look]}
      size={buttonSize === 'small' ? 'small' : 'medium'}
      loading={loading}
      disabled={disabled}
      isFinal={isFinal}
      startIcon={isValidElement(icon) ? icon : icon && <LDSVG localSVG={icon} tint={iconColors[look]} />}
      labelProps={{ numberOfLines: 0, align: 'center', cx: look === 'disabled' && styles.disabledTitle }}
      onClick={press}
      testId={baseTestID}
      cx={[
        styles.root,
        look === 'disabled' && styles.disabled,
        variants[look] === 'premiumPrimary' && styles.premium,
      ]}
    >
      {title}
    </Button>
  );
}

const useStyles = makeStyles(({ palette }) => ({
  root: { borderRadius: 20 },
  disabled: { backgroundColor: palette.background.disabled },
  disabledTitle: { color: palette.text.disabled },
  /** Premium button is dark, so that the icon's purple can be seen. */
  premium: { backgroundColor: palette.common.alwaysDark, borderWidth: 1, borderColor: palette.common.lupine },
}));
