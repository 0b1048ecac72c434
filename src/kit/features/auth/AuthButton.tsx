import { useState } from 'react';
import { useIntl } from 'react-intl';
import { ButtonBase, type ButtonBaseProps } from '@/kit/core/ButtonBase';
import type { SvgIconComponent } from '@/kit/core/icons/createSvgIcon';
import type { SvgIconProps } from '@/kit/core/icons/SvgIcon';
import { Spinner } from '@/kit/core/Spinner';
import { Text } from '@/kit/core/Text';
import type { Cx } from '@/kit/core/theme/cx';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useTheme } from '@/kit/core/theme/useTheme';
import { opensWindowMessage } from './authButtons.messages';

export interface AuthButtonProps extends Omit<ButtonBaseProps, 'children' | 'aria-label'> {
  title: string;
  icon: SvgIconComponent;
  buttonStyles?: { root?: Cx; pressed?: Cx };
  iconStyle?: SvgIconProps['cx'];
  /** Of the title, its icon, and the spinner in their place. */
  color?: 'alwaysLight' | 'alwaysDark';
  /** Shows that the press is being worked on; further presses are ignored. */
  loading?: boolean;
}

/** Leads to another service, in its colours. */
export function AuthButton({
  title,
  icon: Icon,
  buttonStyles,
  iconStyle,
  color = 'alwaysLight',
  loading = false,
  cx,
  ...props
}: AuthButtonProps) {
  const styles = useStyles();
  const ink = useTheme().palette.common[color];
  const { formatMessage } = useIntl();
  const [isPressed, setIsPressed] = useState(false);
  return (
    <ButtonBase
      feedback={false}
      {...props}
      aria-label={formatMessage(opensWindowMessage, { title })}
      aria-busy={loading}
      disabled={loading || props.disabled}
      onClickIn={() => setIsPressed(true)}
      onClickOut={() => setIsPressed(false)}
      cx={[styles.root, buttonStyles?.root, isPressed && buttonStyles?.pressed, cx]}
    >
      {loading ? (
        <Spinner aria-hidden size={20} color={ink} />
      ) : (
        <>
          <Icon cx={[styles.icon, { color: ink }, iconStyle]} />
          <Text variant="primaryBody1" align="center" cx={{ color: ink }}>
            {title}
          </Text>
        </>
      )}
    </ButtonBase>
  );
}

const useStyles = makeStyles(({ shape, spacing }) => ({
  root: {
    width: '100%',
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: spacing(6),
    borderRadius: shape.borderRadiusPill,
  },
  /** At the left end, so that the title stays in the middle. */
  icon: { position: 'absolute', left: spacing(1) },
}));
