import { type ComponentProps, type KeyboardEvent, type SyntheticEvent, useEffect, useRef } from 'react';
import { useIntl } from 'react-intl';
import { Box } from '../Box';
import { ActiveItem, ActiveList } from '../dropdown/ActiveList';
import { focusItem } from '../dropdown/focusItem.web';
import { Text } from '../Text';
import { makeStyles } from '../theme/makeStyles';
import { headerMenuMessages as messages } from './headerMenu.messages';

const OPEN_DELAY = 300;
const CLOSE_DELAY = 400;

const linkStyle = { display: 'flex', textDecoration: 'none', outlineOffset: -2 } as const;

export interface HeaderMenuLink {
  id: string;
  label: string;
  childLinkItems?: readonly HeaderMenuLink[];
  /** Props of the link, with its address. */
  LinkProps?: ComponentProps<'a'> & { href: string };
}

export interface HeaderMenuItemProps {
  linkItem: HeaderMenuLink;
  onClick: (item: HeaderMenuLink) => void;
  /** Id of the entry whose list is open. */
  openId: string | undefined;
  setOpenId: (change: (openId: string | undefined) => string | undefined) => void;
  /** True for an entry that only holds others. */
  disableTopLevelClick?: boolean;
  /** Last entry of the menu: its list hangs from its right edge. */
  isLast?: boolean;
  ariaLabel?: string;
  testId?: string;
}

/** Debounces `run`: it waits until nobody has asked for it again, or called it off, for a while. */
function useDelayed(run: () => void, delay: number) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const cancel = () => clearTimeout(timer.current);
  useEffect(() => () => clearTimeout(timer.current), []);
  return {
    cancel,
    start: () => {
      cancel();
      timer.current = setTimeout(run, delay);
    },
  };
}

/** A category with the list of those in it, which opens under the mouse and by the arrow keys. */
export function HeaderMenuItem({
  linkItem,
  onClick,
  openId,
  setOpenId,
  disableTopLevelClick = false,
  isLast = false,
  ariaLabel,
  testId,
}: HeaderMenuItemProps) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const link = useRef<HTMLAnchorElement>(null);
  const list = useRef<HTMLDivElement>(null);
  const { id, label, childLinkItems = [], LinkProps } = linkItem;
  const slug = label.toLowerCase().replace(/[^\p{L}\p{N}]/gu, '');
  const isOpen = openId === id;

  const open = useDelayed(() => setOpenId(() => id), OPEN_DELAY);
  const close = () => {
    open.cancel();
    setOpenId(() => undefined);
  };
  const closeSoon = useDelayed(() => setOpenId((last) => (last === id ? undefined : last)), CLOSE_DELAY);
  const choose = (item: HeaderMenuLink) => (event: Pick<SyntheticEvent, 'stopPropagation'>) => {
    event.stopPropagation();
    onClick(item);
    close();
  };

  function pressKey(event: KeyboardEvent) {
    if (event.key === 'Tab' || event.key === 'Escape') close();
    // Links without an address aren't pressed by Enter in a browser: it has to be done here.
    if (event.key === 'Enter' && !LinkProps && !disableTopLevelClick) choose(linkItem)(event);
    if (event.key !== 'ArrowDown' && !(event.key === 'Enter' && disableTopLevelClick)) return;
    event.preventDefault();
    if (isOpen) focusItem(list.current);
    else open.start();
  }
  function pressKeyInList(event: KeyboardEvent) {
    event.stopPropagation();
    const step = { ArrowLeft: -1, ArrowRight: 1 }[event.key];
    const isLeaving = event.key === 'Tab' || event.key === 'Escape';
    if (!step && !isLeaving) return;
    event.preventDefault();
    if (step) return focusItem(list.current, step > 0 ? 1 : -1);
    close();
    link.current?.focus();
  }

  return (
    <li
      onMouseEnter={closeSoon.cancel}
      onMouseLeave={closeSoon.start}
      style={{ position: 'relative', display: 'flex', flexShrink: 0, minWidth: 0 }}
    >
      <a
        ref={link}
        id={`menu-button-${slug}`}
        role={disableTopLevelClick ? 'button' : 'link'}
        tabIndex={0}
        aria-expanded={isOpen}
        aria-controls={`menu-list-${slug}`}
        aria-haspopup
        aria-label={ariaLabel}
        data-testid={testId}
        onMouseOver={open.start}
        onMouseLeave={open.cancel}
        onClick={disableTopLevelClick ? undefined : choose(linkItem)}
        onKeyDown={pressKey}
        {...LinkProps}
        style={{ ...linkStyle, position: 'relative', cursor: 'pointer', ...LinkProps?.style }}
      >
        <HeaderMenuLabel>{label}</HeaderMenuLabel>
        {isOpen && <Box cx={styles.highlight} />}
      </a>
      <div ref={list} id={`menu-list-${slug}`} onKeyDown={pressKeyInList}>
        {isOpen && childLinkItems.length > 0 && (
          <ActiveList
            title={formatMessage(messages.menuTitle, { heading: label })}
            cx={[styles.list, isLast ? styles.atRight : styles.atLeft]}
          >
            {childLinkItems.map((child) =>
              child.LinkProps ? (
                <a
                  key={child.id}
                  role="menuitem"
                  aria-label={child.label}
                  data-testid={testId && `${testId}-${child.id}`}
                  onClick={choose(child)}
                  {...child.LinkProps}
                  style={{ ...linkStyle, ...child.LinkProps.style }}
                >
                  <Box cx={styles.child}>
                    <Text variant="secondaryBody2" noWrap>
                      {child.label}
                    </Text>
                  </Box>
                </a>
              ) : (
                <ActiveItem
                  key={child.id}
                  onClick={choose(child)}
                  cx={styles.child}
                  testId={testId && `${testId}-${child.id}`}
                >
                  <Text variant="secondaryBody2" noWrap>
                    {child.label}
                  </Text>
                </ActiveItem>
              ),
            )}
          </ActiveList>
        )}
      </div>
    </li>
  );
}

export function HeaderMenuLabel({ children }: { children: string }) {
  const styles = useStyles();
  return (
    <Text variant="secondaryBody2" noWrap cx={styles.label}>
      {children}
    </Text>
  );
}

const useStyles = makeStyles(({ palette, shadows, shape, spacing }) => ({
  label: { flexShrink: 0, paddingVertical: spacing(3), paddingHorizontal: spacing(1.2) },
  highlight: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    height: spacing(0.5),
    borderRadius: shape.borderRadius,
    backgroundColor: palette.common.rorazodOrura,
  },
  list: {
    position: 'absolute',
    top: '100%',
    zIndex: 1,
    minWidth: spacing(28),
    borderRadius: shape.borderRadius,
    backgroundColor: palette.background.paper,
    boxShadow: shadows[3],
  },
  atLeft: { left: spacing(-2) },
  atRight: { right: spacing(-5) },
  child: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: spacing(5),
    padding: spacing(1, 2),
  },
}));
