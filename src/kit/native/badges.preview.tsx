import { useState } from 'react';
import { Box } from '@/kit/core/Box';
import { Bell } from '@/kit/core/icons/Bell';
import { LDBadge } from './LDBadge';
import { LDPillList } from './LDPillList';
import { SoldBadge } from './SoldBadge';
import { WheelPicker } from './WheelPicker';

const pills = ['Promoted', 'Reduced', 'Two offers', 'Ships', 'Firm price', 'Reserved'].map((text, index) => ({
  text,
  border: index % 2 === 1,
  onClick: () => undefined,
}));
const years = Array.from({ length: 40 }, (_, index) => ({
  label: String(2026 - index),
  value: 2026 - index,
}));
const row = { flexDirection: 'row', gap: 32 } as const;

function Badges() {
  const [year, setYear] = useState(2015);
  return (
    <>
      <Box cx={row}>
        {[0, 1, 42, 250].map((amount) => (
          <Box key={amount}>
            <Bell />
            <LDBadge amount={amount} />
          </Box>
        ))}
      </Box>
      <Box cx={row}>
        <SoldBadge />
        <SoldBadge soldWithPromotion />
      </Box>
      <Box cx={{ height: 48 }}>
        <LDPillList data={pills} />
      </Box>
      <Box cx={{ height: 400 }}>
        <WheelPicker title="Year" value={year} listOfItems={years} handleChange={setYear} padded />
      </Box>
    </>
  );
}

export const preview = { title: 'Badges, pills and wheel', Component: Badges };
