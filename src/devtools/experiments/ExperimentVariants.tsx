import { useRecyclingState } from '@shopify/flash-list';
import { Accordion } from '@/kit/core/content/Accordion';
import { Radio } from '@/kit/core/form/Choice';
import { RadioGroup } from '@/kit/core/form/RadioGroup';
import { Text } from '@/kit/core/Text';
import type { Experiment } from './selections';

interface ExperimentVariantsProps {
  experiment: Experiment;
  selectedVariant?: string;
  onSelect: (variant: string) => void;
}

export function ExperimentVariants({
  experiment: { experimentId, groups },
  selectedVariant,
  onSelect,
}: ExperimentVariantsProps) {
  const [isOpen, setIsOpen] = useRecyclingState(false, [experimentId]);
  return (
    <Accordion
      title={`Selected Variant: ${selectedVariant ?? ''}`}
      open={isOpen}
      onOpen={() => setIsOpen(true)}
      onClose={() => setIsOpen(false)}
    >
      <RadioGroup
        aria-label={`Variant of ${experimentId}`}
        value={selectedVariant}
        onChange={(_, variant) => onSelect(variant)}
      >
        {groups?.map(({ name }) => (
          <Radio key={name} value={name}>
            <Text>{name}</Text>
          </Radio>
        ))}
      </RadioGroup>
    </Accordion>
  );
}
