import { type ReactElement, useEffect, useRef, useState } from 'react';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { Box } from '@/kit/core/Box';
import { BAR_TEXT_GROWTH } from '@/kit/core/screen/barTextGrowth';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { Clickable } from './click/Clickable';
import { LDActivityIndicator } from './LDActivityIndicator';
import { LDCenter } from './LDCenter';
import { LDCircle } from './LDCircle';
import { LDText } from './LDText';
import { TabPanel } from './TabPanel';
import { useColorForBackgroundColor } from './theme/backgroundColors';
import { baseMargin } from './theme/useMargin';

export interface SegmentedTab {
  key?: string;
  title: string;
  tabContent: ReactElement;
  /** A red dot beside the title says that there is something new. */
  showGleam?: boolean;
  baseTestID?: string;
}

export interface LDSegmentedControlProps {
  tabs: readonly SegmentedTab[];
  onSelect?: (index: number) => void;
  /** Makes the caller decide which tab is shown. */
  selectedIndex?: number;
  animate?: boolean;
  baseTestID?: string;
}

const SLIDE = 200;

/** Tabs of equal width over pages that stay mounted. */
export function LDSegmentedControl({
  tabs,
  onSelect,
  selectedIndex,
  animate = true,
  baseTestID = 'ucl',
}: LDSegmentedControlProps) {
  const styles = useStyles();
  const [ownIndex, setOwnIndex] = useState(selectedIndex ?? 0);
  const [width, setWidth] = useState(0);
  const index = selectedIndex ?? ownIndex;

  function select(next: number) {
    onSelect?.(next);
    setOwnIndex(next);
  }

  return (
    <Box cx={styles.root} testId={`${baseTestID}.tabs`}>
      <Box role="tablist" cx={styles.strip}>
        {tabs.map((tab, place) => (
          <TabButton
            key={tab.key ?? place}
            tab={tab}
            isCurrent={place === index}
            onClick={() => select(place)}
          />
        ))}
      </Box>
      <Box
        cx={styles.content}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        testId={`${baseTestID}.pages`}
      >
        {width > 0 || index === 0 ? (
          <Pages tabs={tabs} index={index} width={width} animate={animate} />
        ) : (
          <LDCenter>
            <LDActivityIndicator size="large" />
          </LDCenter>
        )}
      </Box>
    </Box>
  );
}

interface TabButtonProps {
  tab: SegmentedTab;
  isCurrent: boolean;
  onClick: () => void;
}

function TabButton({ tab: { title, showGleam, baseTestID = 'ucl' }, isCurrent, onClick }: TabButtonProps) {
  const styles = useStyles();
  const backgroundColor = useColorForBackgroundColor(isCurrent ? 'link' : 'primary');
  const testId = `${baseTestID}.tab`;
  return (
    <Clickable
      role="tab"
      aria-selected={isCurrent}
      onClick={onClick}
      style={styles.tab}
      testId={testId}
      trackedID={testId}
    >
      <Box cx={styles.label}>
        <LDText color={isCurrent ? 'link' : 'secondary'} maxFontSizeMultiplier={BAR_TEXT_GROWTH}>
          {title}
        </LDText>
        {showGleam === true && (
          <LDCircle size={2 * baseMargin} color="paintbrushRed" baseTestID={baseTestID} />
        )}
      </Box>
      <Box cx={[styles.underline, { backgroundColor }]} />
    </Clickable>
  );
}

interface PagesProps extends Required<Pick<LDSegmentedControlProps, 'tabs' | 'animate'>> {
  index: number;
  width: number;
}

function Pages({ tabs, index, width, animate }: PagesProps) {
  const styles = useStyles();
  const offset = useSharedValue(-index * width);
  const shownIndex = useRef(index);
  useEffect(() => {
    const target = -index * width;
    // Pages slide when another one is chosen, not when the control gets its width.
    const slides = animate && shownIndex.current !== index;
    shownIndex.current = index;
    offset.set(slides ? withTiming(target, { duration: SLIDE }) : target);
  }, [index, width, animate, offset]);
  const moved = useAnimatedStyle(() => ({ transform: [{ translateX: offset.get() }] }));

  return (
    <Animated.View style={[styles.pages, width > 0 && { width: tabs.length * width }, moved]}>
      {tabs.map(({ key, tabContent }, place) => (
        <TabPanel
          key={key ?? place}
          isShown={place === index}
          cx={[styles.page, width > 0 ? { width } : place !== index && { display: 'none' }]}
        >
          {tabContent}
        </TabPanel>
      ))}
    </Animated.View>
  );
}

const useStyles = makeStyles(({ spacing, shape }) => ({
  root: { flex: 1 },
  strip: { height: 60, flexDirection: 'row' },
  tab: { flex: 1, justifyContent: 'flex-end' },
  label: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing(0.5),
  },
  underline: { height: baseMargin, marginHorizontal: baseMargin, borderRadius: shape.borderRadius },
  content: { flex: 1, marginTop: 4 * baseMargin, overflow: 'hidden' },
  pages: { flex: 1, flexDirection: 'row' },
  page: { height: '100%' },
}));
