import { type Ref, useLayoutEffect, useRef, useState } from 'react';
import { useIntl } from 'react-intl';
import type { ViewInstance } from 'react-native';
import { Box } from '../Box';
import { Hidden } from '../Hidden';
import { Text } from '../Text';
import { useTheme } from '../theme/useTheme';
import { countFitting } from './countFitting';
import { HeaderMenuItem, HeaderMenuLabel, type HeaderMenuLink } from './HeaderMenuItem.web';
import { headerMenuMessages as messages } from './headerMenu.messages';

const INTER_ITEM_SPACING = 2;
const HELP_ID = 'how-to-use-categories';

export interface HeaderMenuProps {
  linkItems: readonly HeaderMenuLink[];
  onClick: (item: HeaderMenuLink) => void;
  /** True while a server draws the page, which can't measure the row. */
  isSSR?: boolean;
  testId?: string;
  ref?: Ref<ViewInstance>;
}

/** The categories in the header of a page, as many as its width takes; the others are found under "More". */
export function HeaderMenu({ linkItems, onClick, isSSR = false, testId, ref }: HeaderMenuProps) {
  const { formatMessage } = useIntl();
  const gap = useTheme().spacing(INTER_ITEM_SPACING);
  const row = useRef<HTMLUListElement>(null);
  const ruler = useRef<HTMLDivElement>(null);
  const [openId, setOpenId] = useState<string>();
  const [count, setCount] = useState(linkItems.length);

  useLayoutEffect(() => {
    const measure = () => {
      const room = row.current?.clientWidth;
      if (!room || !ruler.current) return;
      const widths = [...ruler.current.children].map((label) => label.getBoundingClientRect().width);
      setCount(countFitting(widths.slice(0, -1), room, gap, widths.at(-1) ?? 0));
    };
    measure();
    // Labels change their width once their font has loaded: measure again.
    const observer = new ResizeObserver(measure);
    for (const { current } of [row, ruler]) if (current) observer.observe(current);
    return () => observer.disconnect();
  }, [linkItems, gap]);

  const more = { id: 'more', label: formatMessage(messages.more), childLinkItems: linkItems.slice(count) };
  const shared = { openId, setOpenId, onClick };
  return (
    <>
      <Box ref={ref} role="navigation" testId={testId}>
        <ul
          ref={row}
          aria-describedby={HELP_ID}
          data-testid={testId && `${testId}-container`}
          style={{
            display: 'flex',
            flexWrap: isSSR ? 'nowrap' : 'wrap',
            justifyContent: 'space-between',
            columnGap: gap,
            margin: 0,
            padding: 0,
            listStyle: 'none',
          }}
        >
          {linkItems.slice(0, count).map((item, index) => (
            <HeaderMenuItem
              key={item.id}
              {...shared}
              linkItem={item}
              isLast={index === linkItems.length - 1}
              testId={testId && `${testId}-${item.id}`}
            />
          ))}
          {count < linkItems.length && (
            <HeaderMenuItem
              {...shared}
              linkItem={more}
              isLast
              disableTopLevelClick
              ariaLabel={formatMessage(messages.moreLabel)}
              testId={testId && `${testId}-more`}
            />
          )}
        </ul>
        <div
          ref={ruler}
          aria-hidden
          style={{
            position: 'absolute',
            display: 'flex',
            height: 0,
            overflow: 'hidden',
            visibility: 'hidden',
          }}
        >
          {[...linkItems, more].map(({ id, label }) => (
            <HeaderMenuLabel key={id}>{label}</HeaderMenuLabel>
          ))}
        </div>
      </Box>
      <Hidden id={HELP_ID}>
        <Text>{formatMessage(messages.howToUse)}</Text>
      </Hidden>
    </>
  );
}
