import { Box } from '@/kit/core/Box';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import type { AnnotatedData } from '@/state/slices/feedDebug';
import { createCompareAnnotatedDataFunc, type DebugDataSortType } from './compareAnnotatedData';
import type { DebugDataTab } from './DebugDataTab';

interface CurrentDataViewProps {
  tab: DebugDataTab;
  sortType: DebugDataSortType | undefined;
}

export function CurrentDataView({ tab, sortType }: CurrentDataViewProps) {
  if (tab.customUI) return tab.customUI;
  const { distribution, onItemPress, selectedDataTitle } = tab;
  if (!distribution || !sortType) return null;
  const entries = Object.entries(distribution.data.counts).sort(([, a], [, b]) =>
    createCompareAnnotatedDataFunc(sortType)(a, b),
  );
  return entries.map(([key, entry]) => (
    <DistributionRow
      key={key}
      entry={entry}
      onPress={onItemPress && (() => onItemPress(entry))}
      isSelected={entry.title === selectedDataTitle}
    />
  ));
}

interface DistributionRowProps {
  entry: AnnotatedData;
  onPress?: () => void;
  isSelected: boolean;
}

function DistributionRow({ entry: { title, suffix, value }, onPress, isSelected }: DistributionRowProps) {
  const styles = useStyles();
  const texts = (
    <>
      <Text cx={styles.title}>
        {title}
        {suffix ? <Text color="secondary">{` ${suffix}`}</Text> : null}
      </Text>
      <Text variant="primaryBody1">{value}</Text>
    </>
  );
  return onPress ? (
    <ButtonBase aria-pressed={isSelected} onClick={onPress} cx={[styles.row, isSelected && styles.selected]}>
      {texts}
    </ButtonBase>
  ) : (
    <Box cx={styles.row}>{texts}</Box>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  row: { flexDirection: 'row', gap: spacing(2), paddingVertical: spacing(1) },
  title: { flex: 1 },
  selected: { backgroundColor: palette.common.quartz },
}));
