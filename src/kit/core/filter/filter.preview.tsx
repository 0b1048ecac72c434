import { useState } from 'react';
import { FilterItemPane } from './FilterItemPane';
import { FilterRange } from './FilterRange';
import { FilterSelection } from './FilterSelection';
import type { FilterSelectionOption } from './FilterSelectionInput';
import type { Range } from './formatRange';

const selected = [{ id: 'new', label: 'New', value: 'new' }];

const conditions = ['New', 'Like new', 'Used'].map(
  (label): FilterSelectionOption => ({ id: label, label, value: label }),
);

function Filters() {
  const [chosen, setChosen] = useState(conditions.slice(1));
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
    </>
  );
}

export const preview = { title: 'Filters', Component: Filters };
