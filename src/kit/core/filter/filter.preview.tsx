import { useState } from 'react';
import { FilterItemPane } from './FilterItemPane';
import { FilterRange } from './FilterRange';
import type { Range } from './formatRange';

const selected = [{ id: 'new', label: 'New', value: 'new' }];

function Filters() {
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
    </>
  );
}

export const preview = { title: 'Filters', Component: Filters };
