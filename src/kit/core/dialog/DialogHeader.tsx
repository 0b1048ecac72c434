import type { ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { Box, type BoxProps } from '../Box';
import type { ButtonBaseProps } from '../ButtonBase';
import { ChevronLeftOutlinedLeft } from '../icons/ChevronLeftOutlinedLeft';
import { CloseOutlined } from '../icons/CloseOutlined';
import type { SvgIconComponent } from '../icons/createSvgIcon';
import { screenMessages } from '../screen/screen.messages';
import { makeStyles } from '../theme/makeStyles';
import { commonActions } from './commonActions.messages';
import { DialogNavigationActionIcon } from './DialogNavigationAction';
import { DialogTitle, type DialogTitleProps } from './DialogTitle';

interface HeaderAction {
  onClick: ButtonBaseProps['onClick'];
  icon?: SvgIconComponent;
}

export interface DialogHeaderProps extends Omit<BoxProps, 'children'> {
  title: ReactNode;
  DialogTitleProps?: Omit<DialogTitleProps, 'children'>;
  closeAction?: HeaderAction & { placement?: 'left' | 'right' };
  backAction?: HeaderAction;
}

/** The head of a dialog: its title between the ways back and out. */
export function DialogHeader({
  title,
  DialogTitleProps: titleProps,
  closeAction,
  backAction,
  testId,
  cx,
  ...props
}: DialogHeaderProps) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const { icon: BackIcon = ChevronLeftOutlinedLeft } = backAction ?? {};
  const { icon: CloseIcon = CloseOutlined, placement = 'right' } = closeAction ?? {};

  const back = backAction && (
    <DialogNavigationActionIcon
      placement="left"
      aria-label={formatMessage(screenMessages.back)}
      onClick={backAction.onClick}
      testId={testId && `${testId}BackButton`}
    >
      <BackIcon />
    </DialogNavigationActionIcon>
  );
  const close = closeAction && (
    <DialogNavigationActionIcon
      placement={placement}
      aria-label={formatMessage(commonActions.close)}
      onClick={closeAction.onClick}
      testId={testId && `${testId}CloseButton`}
    >
      <CloseIcon />
    </DialogNavigationActionIcon>
  );

  return (
    <Box {...props} testId={testId} cx={[styles.root, cx]}>
      <Box cx={styles.side}>
        {back}
        {placement === 'left' && close}
      </Box>
      <DialogTitle {...titleProps}>{title}</DialogTitle>
      <Box cx={styles.side}>{placement === 'right' && close}</Box>
    </Box>
  );
}

const useStyles = makeStyles(({ spacing, touchTarget }) => ({
  root: { minHeight: 56, flexDirection: 'row', alignItems: 'center', paddingHorizontal: spacing(2) },
  /** Both sides of the head are alike, so that the title stays in the middle. */
  side: { flexGrow: 1, flexBasis: 0, minWidth: touchTarget - 12, flexDirection: 'row' },
}));
