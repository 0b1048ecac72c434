import { Children, type ReactNode, useState } from 'react';
import { Box, type BoxProps } from '../Box';
import { ButtonBase } from '../ButtonBase';
import { Text } from '../Text';
import { makeStyles } from '../theme/makeStyles';
import { TabsContext, useTabs } from './TabsContext';

export interface TabsProps extends BoxProps {
  defaultIndex?: number;
  onChange?: (index: number) => void;
}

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

export interface TabListProps extends Omit<BoxProps, 'children'> {
  labels: { label: string; testId?: string }[];
}

export function TabList({ labels, cx, ...props }: TabListProps) {
  const styles = useStyles();
  const { activeIndex, handleChange } = useTabs();
  return (
    <Box role="tablist" {...props} cx={[styles.list, cx]}>
      {labels.map(({ label, testId }, index) => (
        <ButtonBase
          key={label}
          role="tab"
          aria-selected={index === activeIndex}
          cx={[styles.tab, index === activeIndex && styles.active]}
          onClick={(event) => handleChange(event, index)}
          testId={testId}
        >
          <Text variant="secondaryBody1" color={index === activeIndex ? 'link' : 'secondary'} noWrap>
            {label}
          </Text>
        </ButtonBase>
      ))}
    </Box>
  );
}

/** Shows the child that stands at the active tab's place. */
export function TabPanels({ children, ...props }: BoxProps & { children: ReactNode }) {
  const { activeIndex } = useTabs();
  return (
    <Box role="tabpanel" {...props}>
      {Children.toArray(children)[activeIndex]}
    </Box>
  );
}

const useStyles = makeStyles(({ palette, spacing, touchTarget }) => ({
  list: { flexDirection: 'row', borderBottomWidth: 1, borderBottomColor: palette.divider },
  tab: {
    flex: 1,
    height: touchTarget,
    paddingHorizontal: spacing(1),
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: 2,
    borderBottomColor: 'transparent',
  },
  active: { borderBottomColor: palette.primary.main },
}));
