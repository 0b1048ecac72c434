import { useState } from 'react';
import { Box } from '@/kit/core/Box';
import { Text } from '@/kit/core/Text';
import { PremiumButton } from './PremiumButton';
import { ProductSelector } from './ProductSelector';
import { ProductSelectorGroup } from './ProductSelectorGroup';
import { PromoteItemButton } from './PromoteItemButton';
import { PromoteTileIcon } from './PromoteTileIcon';

const offers = [
  { value: 'month', title: 'Monthly', price: '$19.99 a month' },
  { value: 'year', title: 'Yearly', price: '$99.99 a year', adornment: 'Best value' },
];
const icons = ['arrow', 'tag', 'rocket'];
const premium = 'Try Premium';
const row = { flexDirection: 'row', flexWrap: 'wrap', gap: 12, alignItems: 'center' } as const;

function Offers({ variant }: { variant: 'card' | 'radio' }) {
  const [chosen, setChosen] = useState('year');
  return (
    <ProductSelectorGroup
      aria-label="Plan"
      value={chosen}
      orientation={variant === 'card' ? 'row' : 'column'}
      onChange={(_, value) => setChosen(value)}
      cx={{ gap: 8 }}
    >
      {offers.map(({ price, ...offer }) => (
        <Box key={offer.value} cx={variant === 'card' && { flex: 1 }}>
          <ProductSelector {...offer} variant={variant} description={price} fullWidth={variant === 'card'}>
            <Text variant="secondaryBody2" align={variant === 'card' ? 'center' : 'left'}>
              {price}
            </Text>
          </ProductSelector>
        </Box>
      ))}
    </ProductSelectorGroup>
  );
}

export const preview = {
  title: 'Promotion and premium',
  Component: () => (
    <>
      <PremiumButton>{premium}</PremiumButton>
      <Offers variant="card" />
      <Offers variant="radio" />
      <Box cx={row}>
        {icons.map((icon) => (
          <PromoteItemButton key={icon} iconVariant={icon}>
            {icon}
          </PromoteItemButton>
        ))}
      </Box>
      <Box cx={row}>
        {icons.map((icon) => (
          <PromoteTileIcon key={icon} variant={icon} />
        ))}
      </Box>
    </>
  ),
};
