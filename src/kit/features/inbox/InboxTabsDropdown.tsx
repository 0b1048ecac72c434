import { useState } from 'react';
import { useIntl } from 'react-intl';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { Dropdown, type DropdownProps } from '@/kit/core/dropdown/Dropdown';
import { useIsMobile } from '@/kit/core/hooks/useMediaQuery';
import { Spinner } from '@/kit/core/Spinner';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import type { InboxTabKind } from './InboxTab';
import { InboxTabs, type InboxTabsProps } from './InboxTabs';
import { inboxTabsMessages as messages } from './inboxTabs.messages';

export interface InboxTabsDropdownProps
  extends Omit<InboxTabsProps, 'id' | 'isDropdown'>,
    Pick<DropdownProps, 'open' | 'anchorEl' | 'onClose'> {
  /** Opens the whole inbox. */
  onViewAll: (tab: InboxTabKind) => void;
}

/** The newest of the inbox, hanging from a button. */
export function InboxTabsDropdown({
  open,
  anchorEl,
  onClose,
  onViewAll,
  onActive,
  loading = false,
  ref,
  ...tabs
}: InboxTabsDropdownProps) {
  const styles = useStyles();
  const isMobile = useIsMobile();
  const { formatMessage } = useIntl();
  const [active, setActive] = useState<InboxTabKind>(tabs.active ?? 'messages');
  const { testId } = tabs;
  return (
    <Dropdown
      ref={ref}
      open={open}
      anchorEl={anchorEl}
      onClose={onClose}
      fitsAnchor={isMobile}
      cx={!isMobile && styles.root}
      testId={testId && `${testId}Dropdown`}
    >
      {loading ? (
        <Box cx={styles.loading} testId={testId && `${testId}Spinner`}>
          <Spinner size={35} />
        </Box>
      ) : (
        <>
          <InboxTabs
            {...tabs}
            id="InboxItemsDropdown"
            isDropdown
            onActive={(tab) => {
              setActive(tab);
              onActive(tab);
            }}
          />
          <Box cx={styles.footer}>
            <Button
              variant="flat"
              size="small"
              onClick={() => onViewAll(active)}
              testId={testId && `${testId}ViewAllButton`}
            >
              {formatMessage(
                active === 'messages' ? messages.footerButtonMessages : messages.footerButtonNotifications,
              )}
            </Button>
          </Box>
        </>
      )}
    </Dropdown>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  root: { width: 400 },
  loading: { alignItems: 'center', padding: spacing(3) },
  footer: {
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopWidth: 1,
    borderTopColor: palette.divider,
  },
}));
