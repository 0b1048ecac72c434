import { type MessageDescriptor, useIntl } from 'react-intl';
import { Box } from '@/kit/core/Box';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { IconButton } from '@/kit/core/IconButton';
import { ChevronLeftOutlinedLeft } from '@/kit/core/icons/ChevronLeftOutlinedLeft';
import { ChevronRightOutlinedRight } from '@/kit/core/icons/ChevronRightOutlinedRight';
import type { SvgIconComponent } from '@/kit/core/icons/createSvgIcon';
import { Rotate } from '@/kit/core/icons/Rotate';
import { ShareOutlined } from '@/kit/core/icons/ShareOutlined';
import { ScreenFooter } from '@/kit/core/screen/ScreenFooter';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { webviewMessages as messages } from './webview.messages';

interface WebviewFooterProps {
  backDisabled?: boolean;
  forwardDisabled?: boolean;
  /** A button is there only with its callback; the others keep their places. */
  onNavigationBack?: () => void;
  onNavigationForward?: () => void;
  onShare?: () => void;
  onReload?: () => void;
  testId?: string;
}

export function WebviewFooter({
  backDisabled = false,
  forwardDisabled = false,
  onNavigationBack,
  onNavigationForward,
  onShare,
  onReload,
  testId,
}: WebviewFooterProps) {
  const styles = useStyles();
  return (
    <ScreenFooter gutter topBorder testId={testId} cx={styles.root}>
      <Cell
        label={messages.back}
        icon={ChevronLeftOutlinedLeft}
        disabled={backDisabled}
        onClick={onNavigationBack}
        testId={`${testId}.BackButton`}
      />
      <Cell
        label={messages.forward}
        icon={ChevronRightOutlinedRight}
        disabled={forwardDisabled}
        onClick={onNavigationForward}
        testId={`${testId}.ForwardButton`}
      />
      <Cell
        label={commonActions.share}
        icon={ShareOutlined}
        onClick={onShare}
        testId={`${testId}.ShareButton`}
      />
      <Cell label={messages.reload} icon={Rotate} onClick={onReload} testId={`${testId}.ReloadButton`} />
    </ScreenFooter>
  );
}

interface CellProps {
  label: MessageDescriptor;
  icon: SvgIconComponent;
  disabled?: boolean;
  onClick?: () => void;
  testId: string;
}

function Cell({ label, icon: Icon, onClick, ...props }: CellProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  return (
    <Box cx={styles.cell}>
      {onClick && (
        <IconButton {...props} aria-label={formatMessage(label)} onClick={onClick}>
          <Icon />
        </IconButton>
      )}
    </Box>
  );
}

const useStyles = makeStyles(({ touchTarget, palette }) => ({
  root: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    backgroundColor: palette.background.default,
  },
  cell: { width: touchTarget, height: touchTarget },
}));
