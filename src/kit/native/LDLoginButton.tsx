import { useState } from 'react';
import { Box } from '@/kit/core/Box';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { Spinner } from '@/kit/core/Spinner';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import type { Theme } from '@/kit/core/theme/theme';
import { useTheme } from '@/kit/core/theme/useTheme';
import { type LocalSVGSource, resizeIcon } from './icons/createLDIcon';
import { LDSocialAppleIcon } from './icons/LDSocialAppleIcon';
import { LDSocialEmailIcon } from './icons/LDSocialEmailIcon';
import { LDSocialFacebookIcon } from './icons/LDSocialFacebookIcon';
import { LDSocialGoogleIcon } from './icons/LDSocialGoogleIcon';
import { LDSVG } from './LDSVG';
import type { TextColor } from './theme/textColors';

/** A service's own colours, where they aren't the theme's. */
export interface LoginButtonLook {
  mainBackgroundColor?: string;
  pressedColor?: string;
  textColor?: string;
  borderColor?: string;
  /** False leaves the border out where the theme is dark. */
  showBorderInDarkMode?: boolean;
  iconBackgroundColor?: string;
  iconTint?: TextColor;
  iconSize?: number;
}

export interface LDLoginButtonProps {
  buttonText: string;
  icon: LocalSVGSource;
  look?: LoginButtonLook;
  onClick: () => void;
  /** Shows that the sign-in runs; further presses are ignored. */
  loading?: boolean;
  isFullWidth?: boolean;
  baseTestID?: string;
}

export function LDLoginButton({
  buttonText,
  icon,
  look = {},
  onClick,
  loading = false,
  isFullWidth = false,
  baseTestID = 'ucl.login',
}: LDLoginButtonProps) {
  const styles = useStyles();
  const { common, type } = useTheme().palette;
  const [isPressed, setIsPressed] = useState(false);
  const {
    mainBackgroundColor = common.alwaysLight,
    pressedColor = common.limestoneHover,
    textColor = common.alwaysDark,
    borderColor = mainBackgroundColor,
    showBorderInDarkMode = true,
    iconBackgroundColor,
    iconTint = 'link',
    iconSize = 24,
  } = look;
  const testID = `${baseTestID}.button`;
  return (
    <ButtonBase
      feedback={false}
      fullWidth={isFullWidth}
      aria-busy={loading}
      disabled={loading}
      onClickIn={() => setIsPressed(true)}
      onClickOut={() => setIsPressed(false)}
      onClick={onClick}
      testId={testID}
      cx={[
        styles.root,
        { borderColor, backgroundColor: isPressed ? pressedColor : mainBackgroundColor },
        type === 'dark' && !showBorderInDarkMode && styles.borderless,
      ]}
    >
      <Box cx={[styles.icon, { backgroundColor: iconBackgroundColor }, loading && styles.covered]}>
        <LDSVG localSVG={resizeIcon(icon, iconSize)} tint={iconTint} />
      </Box>
      <Text
        variant="primaryBody1"
        align="center"
        testId={`${testID}.text`}
        cx={[{ color: textColor }, loading && styles.covered]}
      >
        {buttonText}
      </Text>
      {loading && <Spinner aria-hidden color={textColor} cx={styles.spinner} />}
    </ButtonBase>
  );
}

type ProviderButtonProps = Omit<LDLoginButtonProps, 'icon' | 'look'>;

const looks = {
  facebook: ({ common }) => ({
    mainBackgroundColor: '#1877F2',
    pressedColor: '#1053A9',
    textColor: common.alwaysLight,
    iconTint: 'alwaysLight',
  }),
  google: ({ common }) => ({
    mainBackgroundColor: '#4285F4',
    pressedColor: '#295399',
    textColor: common.alwaysLight,
    iconBackgroundColor: common.alwaysLight,
  }),
  apple: ({ common }) => ({ borderColor: common.black, iconTint: 'alwaysDark' }),
  email: ({ common, text }) => ({
    mainBackgroundColor: common.crystal,
    pressedColor: common.crystalPressed,
    textColor: text.link,
    borderColor: text.link,
  }),
} satisfies Record<string, (palette: Theme['palette']) => LoginButtonLook>;

export const LDFacebookLoginButton = (props: ProviderButtonProps) => (
  <LDLoginButton {...props} icon={LDSocialFacebookIcon} look={looks.facebook(useTheme().palette)} />
);

export const LDGoogleLoginButton = (props: ProviderButtonProps) => (
  <LDLoginButton {...props} icon={LDSocialGoogleIcon} look={looks.google(useTheme().palette)} />
);

export const LDAppleLoginButton = (props: ProviderButtonProps) => (
  <LDLoginButton {...props} icon={LDSocialAppleIcon} look={looks.apple(useTheme().palette)} />
);

export const LDEmailLoginButton = (props: ProviderButtonProps) => (
  <LDLoginButton {...props} icon={LDSocialEmailIcon} look={looks.email(useTheme().palette)} />
);

const useStyles = makeStyles(({ spacing, shape }) => ({
  root: {
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: spacing(1.25),
    paddingHorizontal: spacing(6),
    borderWidth: 1,
    borderRadius: 24,
  },
  borderless: { borderColor: 'transparent' },
  /** At the left end, so that the labels of all buttons stand in the middle. */
  icon: { position: 'absolute', left: spacing(1.5), padding: 2, borderRadius: shape.borderRadiusPill },
  covered: { opacity: 0 },
  spinner: { position: 'absolute', inset: 0 },
}));
