import { render, screen, userEvent } from '@testing-library/react-native';
import { useState } from 'react';
import { ProductSelector } from './ProductSelector';
import { ProductSelectorGroup } from './ProductSelectorGroup';

function Plans({ variant }: { variant: 'card' | 'radio' }) {
  const [plan, setPlan] = useState('month');
  return (
    <ProductSelectorGroup aria-label="Plan" value={plan} onChange={(_, value) => setPlan(value)}>
      <ProductSelector variant={variant} value="month" title="Monthly" testId="Month" />
      <ProductSelector variant={variant} value="year" title="Yearly" adornment="Save 58%" testId="Year" />
    </ProductSelectorGroup>
  );
}

const offer = (name: string) => screen.getByRole('radio', { name: `${name} purchase selection` });

it.each([
  ['card', ['YearSelectCard', 'YearAdornment', 'YearAdornment.Text', 'Year.Title']],
  ['radio', ['YearSelectRadio', 'YearAdornment', 'YearAdornment.Text', 'Year.Title', 'YearRadio']],
] as const)('is the only one selected of its group, as a %s', async (variant, parts) => {
  render(<Plans variant={variant} />);
  expect(offer('Monthly')).toBeChecked();
  await userEvent.press(offer('Yearly'));
  expect(offer('Yearly')).toBeChecked();
  expect(offer('Monthly')).not.toBeChecked();
  for (const part of parts) expect(screen.getByTestId(part)).toBeOnTheScreen();
});
