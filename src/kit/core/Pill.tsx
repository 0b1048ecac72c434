import type { Ref } from 'react';
import { useIntl } from 'react-intl';
import type { AccessibilityProps, ViewInstance } from 'react-native';
import { Box } from './Box';
import { ButtonBase } from './ButtonBase';
import { IconButton } from './IconButton';
import { CloseOutlined } from './icons/CloseOutlined';
import type { SvgIconComponent } from './icons/createSvgIcon';
import { pillMessages, removePillMessage } from './pill.messages';
import { Text, type TextVariant } from './Text';
import type { Cx } from './theme/cx';
import { makeStyles } from './theme/makeStyles';
import type { Theme } from './theme/theme';
import { useTheme } from './theme/useTheme';

export type PillVariant = 'primary' | 'tertiary' | 'info' | 'attention' | 'destructive' | 'flat';
type PillSize = 'small' | 'medium' | 'large';

export interface PillProps extends AccessibilityProps {
  label?: string;
  icon?: SvgIconComponent;
  variant?: PillVariant;
  size?: PillSize;
  disabled?: boolean;
  /** Makes the pill a button; without it the pill is a mere mark. */
  onClick?: () => void;
  /** Adds a cross at the pill's end, which calls this. */
  onDelete?: () => void;
  /** The name of the cross for screen readers, where "Remove" and the label say too little. */
  deleteLabel?: string;
  /** Says what the icon of a pill without label means. */
  titleAccess?: string;
  cx?: Cx;
  testId?: string;
  ref?: Ref<ViewInstance>;
}

const looks = ({ palette }: Theme): Record<PillVariant, { fill?: string; ink: string }> => ({
  primary: { fill: palette.primary.main, ink: palette.primary.contrastText },
  tertiary: { fill: palette.secondary.main, ink: palette.secondary.contrastText },
  info: { fill: palette.info.main, ink: palette.info.contrastText },
  attention: { fill: palette.common.larchYellow, ink: palette.common.alwaysDark },
  destructive: { fill: palette.error.main, ink: palette.error.contrastText },
  flat: { ink: palette.text.primary },
});

const textVariants: Record<PillSize, TextVariant> = {
  small: 'tertiaryBody1',
  medium: 'secondaryBody1',
  large: 'primaryBody1',
};

/** A small mark with a few words, which can be pressed or taken away. */
export function Pill({
  label,
  icon: Icon,
  variant = 'primary',
  size = 'medium',
  disabled = false,
  onClick,
  onDelete,
  deleteLabel,
  titleAccess,
  cx,
  testId,
  ref,
  ...props
}: PillProps) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const { fill, ink } = looks(useTheme())[variant];
  const color = disabled ? styles.disabled.color : ink;
  const content = (
    <>
      {Icon && <Icon fontSize="small" cx={{ color }} titleAccess={label ? undefined : titleAccess} />}
      {label !== undefined && (
        <Text variant={textVariants[size]} noWrap cx={{ color, flexShrink: 1 }}>
          {label}
        </Text>
      )}
    </>
  );
  const area = { ...props, ref, testId, cx: styles.content };

  return (
    <Box
      cx={[
        styles.root,
        styles[size],
        { backgroundColor: disabled && fill ? styles.disabledFill.color : fill },
        cx,
      ]}
    >
      {onClick ? (
        <ButtonBase {...area} disabled={disabled} onClick={onClick} hitSlop={8}>
          {content}
        </ButtonBase>
      ) : (
        <Box {...area}>{content}</Box>
      )}
      {onDelete && (
        <IconButton
          aria-label={
            deleteLabel ??
            (label ? formatMessage(removePillMessage, { label }) : formatMessage(pillMessages.remove))
          }
          disabled={disabled}
          onClick={onDelete}
          hitSlop={12}
          cx={styles.delete}
          testId={testId && `${testId}-Delete`}
        >
          <CloseOutlined fontSize="small" cx={{ color }} />
        </IconButton>
      )}
    </Box>
  );
}

const useStyles = makeStyles(({ palette, spacing, shape }) => ({
  root: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: spacing(0.5),
    borderRadius: shape.borderRadiusPill,
  },
  small: { minHeight: 24, paddingHorizontal: spacing(1) },
  medium: { minHeight: 32, paddingHorizontal: spacing(1.5) },
  large: { minHeight: 40, paddingHorizontal: spacing(2) },
  content: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: spacing(0.5) },
  delete: { width: 20, height: 20 },
  disabled: { color: palette.text.disabled },
  disabledFill: { color: palette.background.disabled },
}));
