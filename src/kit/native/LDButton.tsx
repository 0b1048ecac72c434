import { isValidElement, type ReactElement } from 'react';
import { LDUCLAnalyticsController } from '@/analytics/LDUCLAnalyticsController';
import { Box } from '@/kit/core/Box';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { Spinner } from '@/kit/core/Spinner';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import type { LocalSVGSource } from './icons/createLDIcon';
import { useScreen } from './LDScreenProvider';
import { LDSVG } from './LDSVG';
import { LDText } from './LDText';
import { type TextColor, useColorForTextColor } from './theme/textColors';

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
  icon?: ReactElement | LocalSVGSource;
  baseTestID?: string;
  /** The person whom a press concerns, for analytics. */
  affectedUserId?: string;
}

const titleColors: Record<LDButtonType, TextColor> = {
  primary: 'alwaysLight',
  secondary: 'link',
  tertiary: 'primary',
  flat: 'link',
  disabled: 'hint',
  buynow: 'alwaysDark',
  premiumPrimary: 'alwaysLight',
  premiumSecondary: 'alwaysLight',
};

const iconColors: Record<LDButtonType, TextColor> = {
  ...titleColors,
  premiumPrimary: 'lupine',
  premiumSecondary: 'lupine',
};

export function LDButton({
  title,
  onClick,
  buttonType = 'primary',
  buttonSize = 'large',
  loading = false,
  disabled = false,
  icon,
  baseTestID = 'ucl.button',
  affectedUserId,
}: LDButtonProps) {
  const styles = useStyles();
  const screen = useScreen();
  const look = disabled && !loading ? 'disabled' : buttonType;
  const spinnerColor = useColorForTextColor(titleColors[look]);

  const press = () => {
    LDUCLAnalyticsController.trackLDButtonEvent({
      ...screen,
      actionType: 'Click',
      buttonTitle: title,
      buttonType,
      buttonSize,
      testID: baseTestID,
      affectedUserId,
    });
    if (onClick) requestAnimationFrame(() => onClick());
  };

  return (
    <ButtonBase
      aria-busy={loading}
      disabled={disabled || loading}
      hitSlop={buttonSize === 'small' ? 8 : 4}
      onClick={press}
      testId={baseTestID}
      cx={[styles.root, styles[buttonSize], styles[look]]}
    >
      <Box cx={[styles.content, loading && styles.covered]}>
        {isValidElement(icon) ? icon : icon && <LDSVG localSVG={icon} tint={iconColors[look]} />}
        <LDText
          textType={buttonSize === 'small' ? 'secondaryBody1' : 'primaryBody1'}
          color={titleColors[look]}
          textAlign="center"
        >
          {title}
        </LDText>
      </Box>
      {loading && <Spinner aria-hidden size={20} color={spinnerColor} cx={styles.spinner} />}
    </ButtonBase>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  /** All types have a border, so that all have one height. */
  root: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    borderWidth: 1,
    borderColor: 'transparent',
  },
  large: { paddingVertical: spacing(1) - 1, paddingHorizontal: spacing(2.5) },
  small: { paddingVertical: spacing(0.75) - 1, paddingHorizontal: spacing(1.5) },
  content: { flexDirection: 'row', alignItems: 'center', gap: spacing(1), maxWidth: '100%' },
  /** The title keeps the button's width while the spinner stands over it. */
  covered: { opacity: 0 },
  spinner: { position: 'absolute', inset: 0 },
  primary: { backgroundColor: palette.primary.main },
  secondary: { borderColor: palette.text.link },
  tertiary: { backgroundColor: palette.common.limestone },
  flat: {},
  disabled: { backgroundColor: palette.background.disabled },
  buynow: { backgroundColor: palette.common.larchYellow },
  premiumPrimary: { backgroundColor: palette.common.alwaysDark, borderColor: palette.common.lupine },
  premiumSecondary: { backgroundColor: palette.common.alwaysDark, borderColor: palette.common.lupine },
}));
