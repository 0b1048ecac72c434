import { useState } from 'react';
import { Box } from './Box';
import { SelectablePill } from './SelectablePill';

const options = ['Retail', 'Construction', 'Health', 'Education'];
const MOST = 2;

function Choice({ variant }: { variant: 'default' | 'filter' }) {
  const [chosen, setChosen] = useState<readonly string[]>(['Retail']);
  const isFull = chosen.length >= MOST;
  function toggle(option: string) {
    if (chosen.includes(option)) setChosen(chosen.filter((one) => one !== option));
    else if (!isFull) setChosen([...chosen, option]);
  }
  return (
    <Box cx={{ flexDirection: 'row', flexWrap: 'wrap', gap: 8 }}>
      {options.map((option) => (
        <SelectablePill
          key={option}
          variant={variant}
          label={option}
          selected={chosen.includes(option)}
          shakeOnClick={isFull && !chosen.includes(option)}
          onClick={() => toggle(option)}
        />
      ))}
      <SelectablePill loading label="Loading" onClick={() => undefined} />
    </Box>
  );
}

export const preview = {
  title: 'SelectablePill',
  Component: () => (
    <>
      <Choice variant="default" />
      <Choice variant="filter" />
    </>
  ),
};
