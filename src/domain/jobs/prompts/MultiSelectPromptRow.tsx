import { useState } from 'react';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { HorizontalScrollList } from '@/kit/core/list/HorizontalScrollList';
import { SelectablePill } from '@/kit/core/SelectablePill';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { AnimationType, LDAnimationCurve } from '@/kit/native/animation';
import { LDLayoutAnimation } from '@/kit/native/LDLayoutAnimation';
import {
  MicroProfileFormRowContainer,
  type MicroProfileFormRowContainerProps,
} from './MicroProfileFormRowContainer';
import type { MicroProfileOption, MultiSelectMicroProfileTile } from './microProfileTiles';

interface MultiSelectPromptRowProps
  extends Omit<MicroProfileFormRowContainerProps, 'title' | 'microProfileId' | 'children'> {
  tile: MultiSelectMicroProfileTile;
  /** Hears the options in the order in which they were chosen. */
  onSubmit: (selected: readonly MicroProfileOption[]) => void;
}

/** A question with several answers. */
export function MultiSelectPromptRow({ tile, onSubmit, ...props }: MultiSelectPromptRowProps) {
  const styles = useStyles();
  const [selected, setSelected] = useState<readonly MicroProfileOption[]>([]);
  const isSelected = ({ value }: MicroProfileOption) => selected.some((one) => one.value === value);

  function toggle(option: MicroProfileOption) {
    const next = isSelected(option)
      ? selected.filter(({ value }) => value !== option.value)
      : [...selected, option];
    if (next.length === 0 || selected.length === 0)
      LDLayoutAnimation.configureNext(AnimationType.SmallElement, LDAnimationCurve.Standard);
    setSelected(next);
  }

  return (
    <MicroProfileFormRowContainer {...props} title={tile.title} microProfileId={tile.microProfileId}>
      <Box cx={styles.strip}>
        <HorizontalScrollList cx={styles.options}>
          {tile.options.map((option) => (
            <SelectablePill
              key={option.value}
              label={option.label}
              selected={isSelected(option)}
              onClick={() => toggle(option)}
            />
          ))}
        </HorizontalScrollList>
      </Box>
      {selected.length > 0 && (
        <Button variant="primary" onClick={() => onSubmit(selected)}>
          {tile.submitButtonCTA}
        </Button>
      )}
    </MicroProfileFormRowContainer>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  /** The strip of options scrolls out at the very edge of the frame. */
  strip: { marginHorizontal: spacing(-2) },
  options: { paddingHorizontal: spacing(2) },
}));
