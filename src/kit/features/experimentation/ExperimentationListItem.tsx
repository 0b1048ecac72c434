import { ChevronRightOutlinedRight } from '@/kit/core/icons/ChevronRightOutlinedRight';
import { ListItem, ListItemContent } from '@/kit/core/list/ListItem';
import { Text } from '@/kit/core/Text';
import type { Cx } from '@/kit/core/theme/cx';
import { useTheme } from '@/kit/core/theme/useTheme';
import type { Experiment } from './experiment';

interface ExperimentationListItemProps {
  experiment: Experiment;
  onClick: (experiment: Experiment) => void;
  cx?: Cx;
}

export function ExperimentationListItem({ experiment, onClick, cx }: ExperimentationListItemProps) {
  const { palette } = useTheme();
  const selected = experiment.variations.find((variation) => variation.selected);
  return (
    <ListItem divider onClick={() => onClick(experiment)} cx={cx}>
      <ListItemContent>
        <Text noWrap>{experiment.key}</Text>
        {selected && (
          <Text variant="secondaryBody2" color="secondary">
            {selected.key}
          </Text>
        )}
      </ListItemContent>
      <ChevronRightOutlinedRight cx={{ color: palette.common.basalt }} />
    </ListItem>
  );
}
