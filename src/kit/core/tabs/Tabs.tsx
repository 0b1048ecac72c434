import { Children, createContext, type ReactNode, use, useState } from 'react';
import { Box, type BoxProps } from '../Box';
import { ButtonBase, type ButtonBaseProps } from '../ButtonBase';
import { BAR_TEXT_GROWTH } from '../screen/barTextGrowth';
import { Text } from '../Text';
import { makeStyles } from '../theme/makeStyles';
import { TabsContext, useTabs } from './TabsContext';

export interface TabsProps extends BoxProps {
  defaultIndex?: number;
  onChange?: (index: number) => void;
}

/** Holds which of its tabs is active. Give it a `TabList` of `Tab`s, and `TabPanels` in the same order. */
export function Tabs({ defaultIndex = 0, onChange, ...props }: TabsProps) {
  const [activeIndex, setActiveIndex] = useState(defaultIndex);
  const handleChange = (_event: unknown, index: number) => {
    if (index === activeIndex) return;
    setActiveIndex(index);
    onChange?.(index);
  };
  return (
    <TabsContext value={{ activeIndex, handleChange }}>
      <Box {...props} />
    </TabsContext>
  );
}

/** A tab's place in its list. */
const PlaceContext = createContext(0);

export function TabList({ cx, children, ...props }: BoxProps) {
  const styles = useStyles();
  return (
    <Box role="tablist" {...props} cx={[styles.list, cx]}>
      {Children.map(Children.toArray(children), (tab, index) => (
        <PlaceContext value={index}>{tab}</PlaceContext>
      ))}
    </Box>
  );
}

export interface TabProps extends Omit<ButtonBaseProps, 'children' | 'onClick'> {
  /** An element names the tab by the text in it. */
  label: ReactNode;
}

export function Tab({ label, cx, ...props }: TabProps) {
  const styles = useStyles();
  const { activeIndex, handleChange } = useTabs();
  const index = use(PlaceContext);
  const isActive = index === activeIndex;
  return (
    <ButtonBase
      role="tab"
      {...props}
      aria-selected={isActive}
      cx={[styles.tab, isActive && styles.active, cx]}
      onClick={(event) => handleChange(event, index)}
    >
      {typeof label === 'string' ? (
        <Text
          variant="secondaryBody1"
          color={isActive ? 'link' : 'secondary'}
          noWrap
          maxFontSizeMultiplier={BAR_TEXT_GROWTH}
        >
          {label}
        </Text>
      ) : (
        label
      )}
    </ButtonBase>
  );
}

/** Shows the child that stands at the active tab's place. */
export function TabPanels({ children, ...props }: BoxProps) {
  const { activeIndex } = useTabs();
  return <Box {...props}>{Children.toArray(children)[activeIndex]}</Box>;
}

export const TabPanel = (props: BoxProps) => <Box role="tabpanel" {...props} />;

const useStyles = makeStyles(({ palette, spacing, touchTarget }) => ({
  list: { flexDirection: 'row', borderBottomWidth: 1, borderBottomColor: palette.divider },
  tab: {
    flex: 1,
    minHeight: touchTarget,
    paddingHorizontal: spacing(1),
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: 2,
    borderBottomColor: 'transparent',
  },
  active: { borderBottomColor: palette.primary.main },
}));
