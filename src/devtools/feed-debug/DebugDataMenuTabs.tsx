import { ScrollView } from 'react-native';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import type { DebugDataTab } from './DebugDataTab';

interface DebugDataMenuTabsProps {
  tabs: readonly DebugDataTab[];
  current: DebugDataTab | undefined;
  onChange: (tab: DebugDataTab) => void;
}

/** Tabs without data are pale. */
export function DebugDataMenuTabs({ tabs, current, onChange }: DebugDataMenuTabsProps) {
  const styles = useStyles();
  return (
    <ScrollView role="tablist" horizontal showsHorizontalScrollIndicator={false} style={styles.strip}>
      {tabs.map((tab) => {
        const isCurrent = tab === current;
        return (
          <ButtonBase
            key={tab.displayName}
            role="tab"
            aria-selected={isCurrent}
            onClick={() => onChange(tab)}
            cx={[styles.tab, isCurrent && styles.current, tab.hasNoData && styles.empty]}
          >
            <Text variant="secondaryBody1" color={isCurrent ? 'link' : 'secondary'}>
              {tab.displayName}
            </Text>
          </ButtonBase>
        );
      })}
    </ScrollView>
  );
}

const useStyles = makeStyles(({ palette, spacing, touchTarget }) => ({
  strip: { flexGrow: 0, borderBottomWidth: 1, borderColor: palette.divider },
  tab: {
    height: touchTarget,
    justifyContent: 'center',
    paddingHorizontal: spacing(1),
    borderBottomWidth: 2,
    borderColor: 'transparent',
  },
  current: { borderColor: palette.primary.main },
  empty: { opacity: 0.4 },
}));
