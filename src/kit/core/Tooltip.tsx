import type { ReactElement, ReactNode } from 'react';
import { useIntl } from 'react-intl';
import type { ViewStyle } from 'react-native';
import Overlay, { type TooltipDisplayInsets } from 'react-native-walkthrough-tooltip';
import { Box, type BoxProps } from './Box';
import { IconButton } from './IconButton';
import { CloseOutlined } from './icons/CloseOutlined';
import { Text } from './Text';
import { type Cx, cx as resolve } from './theme/cx';
import { makeStyles } from './theme/makeStyles';
import { tooltipMessages } from './tooltip.messages';

export type TooltipVariant = 'alert' | 'help' | 'info';

export interface TooltipTitleProps extends BoxProps {
  variant?: TooltipVariant;
  showCloseButton?: boolean;
  onClose?: () => void;
}

/** The bubble's content. Screen readers don't find it: who opens it says its text. */
export function TooltipTitle({
  variant = 'help',
  showCloseButton = false,
  onClose,
  testId,
  cx,
  children,
  ...props
}: TooltipTitleProps) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const ink = variant === 'alert' ? styles.alertText : styles.text;
  return (
    <Box {...props} aria-hidden testId={testId} cx={[styles.title, styles[variant], cx]}>
      {typeof children === 'string' ? (
        <Text variant="tertiaryBody1" cx={[ink, styles.line]}>
          {children}
        </Text>
      ) : (
        <Box cx={styles.shrink}>{children}</Box>
      )}
      {showCloseButton && (
        <IconButton
          aria-label={formatMessage(tooltipMessages.close)}
          hitSlop={12}
          cx={styles.close}
          onClick={onClose}
          testId={testId && `${testId}CloseButton`}
        >
          <CloseOutlined cx={[ink, { width: 16, height: 16 }]} />
        </IconButton>
      )}
    </Box>
  );
}

export interface TooltipProps {
  /** The element that the bubble points at; it can be pressed while the bubble shows. */
  children: ReactElement;
  title: ReactNode;
  open: boolean;
  onClose: () => void;
  placement?: 'top-start' | 'top-end' | 'top' | 'bottom' | 'bottom-end' | 'bottom-start' | 'right' | 'left';
  variant?: TooltipVariant;
  showCloseButton?: boolean;
  TooltipTitleProps?: Partial<TooltipTitleProps>;
  displayInsets?: TooltipDisplayInsets;
  testId?: string;
  cx?: Cx<ViewStyle>;
}

export function Tooltip({
  children,
  title,
  open,
  onClose,
  placement = 'top',
  variant = 'help',
  showCloseButton = false,
  TooltipTitleProps: titleProps,
  displayInsets,
  testId,
  cx,
}: TooltipProps) {
  const styles = useStyles();
  // The overlay measures its anchor for as long as it exists.
  if (!open) return children;
  return (
    <Overlay
      isVisible
      placement={placement.startsWith('bottom') ? 'bottom' : 'top'}
      onClose={onClose}
      content={
        <TooltipTitle
          {...titleProps}
          variant={variant}
          showCloseButton={showCloseButton}
          onClose={onClose}
          testId={testId && `${testId}Title`}
        >
          {title}
        </TooltipTitle>
      }
      allowChildInteraction
      closeOnChildInteraction
      closeOnContentInteraction
      showChildInTooltip={false}
      disableShadow
      backgroundColor="transparent"
      arrowSize={{ width: 19, height: 8 }}
      arrowStyle={variant === 'alert' ? undefined : { opacity: 0 }}
      contentStyle={resolve([styles.bubble, variant === 'alert' && styles.alert, cx])}
      displayInsets={displayInsets}
    >
      {children}
    </Overlay>
  );
}

const useStyles = makeStyles(({ palette, spacing, shadows, shape }) => ({
  bubble: {
    padding: 0,
    height: 'auto',
    borderWidth: 1,
    borderColor: palette.divider,
    borderRadius: shape.borderRadius,
    backgroundColor: palette.common.crystal,
    boxShadow: shadows[2],
  },
  title: {
    maxWidth: 260,
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: shape.borderRadius,
    backgroundColor: palette.common.crystal,
  },
  alert: { backgroundColor: palette.common.black, padding: spacing(1.5) },
  help: { padding: spacing(1.5) },
  info: { padding: spacing(0.5, 1.5) },
  line: { flexShrink: 1, lineHeight: 20 },
  shrink: { flexShrink: 1 },
  text: { color: palette.text.primary },
  alertText: { color: palette.common.white },
  close: { width: 24, height: 24, marginLeft: spacing(0.5), alignSelf: 'flex-start' },
}));
