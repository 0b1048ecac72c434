import { useState } from 'react';
import { Button } from '../Button';
import { FilterItemPane } from './FilterItemPane';
import { FilterRange } from './FilterRange';
import { FilterSelection } from './FilterSelection';
import type { FilterSelectionOption } from './FilterSelectionInput';
import type { Range } from './formatRange';
import { SingleFilterDialog } from './SingleFilterDialog';

const selected = [{ id: 'new', label: 'New', value: 'new' }];

const conditions = ['New', 'Like new', 'Used'].map(
  (label): FilterSelectionOption => ({ id: label, label, value: label }),
);

const dialogLabel = 'Condition in a dialog';

function Filters() {
  const [chosen, setChosen] = useState(conditions.slice(1));
  const [isOpen, setIsOpen] = useState(false);
  const [range, setRange] = useState<Range>({ min: '20', max: '1500' });
  return (
    <>
      <FilterItemPane title="Condition" name="condition" selected={selected} onClick={() => undefined} />
      <FilterItemPane
        title="Category"
        name="category"
        variant="secondary"
        selected={selected}
        onClick={() => undefined}
      />
      <FilterItemPane title="Sort" name="sort" variant="secondary" onClick={() => undefined} />
      <FilterRange value={range} formattedInputType="money" onChange={setRange} />
      <FilterRange value={range} submitOnChange={false} onChange={setRange} />
      <FilterSelection
        name="conditions"
        placeholder="Condition"
        options={conditions}
        value={chosen}
        onChange={setChosen}
        limit={2}
        multiple
        showSelectAll
      />
      <Button onClick={() => setIsOpen(true)}>{dialogLabel}</Button>
      <SingleFilterDialog
        open={isOpen}
        onClose={() => setIsOpen(false)}
        name="Condition"
        titleId="condition-dialog-title"
        options={conditions}
        value={chosen}
        onChange={setChosen}
        multiple
      />
    </>
  );
}

export const preview = { title: 'Filters', Component: Filters };
