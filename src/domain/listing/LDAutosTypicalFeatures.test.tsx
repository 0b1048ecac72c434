import { screen, userEvent } from '@testing-library/react-native';
import { openScreen, server } from '@/domain/testing/openScreen';
import { GET_VEHICLE_FEATURES } from '@/graphql/generated/autos';
import { LDAutosTypicalFeatures } from './LDAutosTypicalFeatures';

const category = (label: string, count: number) => ({
  label,
  options: Array.from({ length: count }, (_, index) => ({ label: `${label} ${index + 1}` })),
});

test.each([
  ['one below the other', true, ['Comfort 9'], ['Safety 1']],
  ['side by side', false, ['Comfort 7', 'Safety 1'], ['Comfort 8']],
])('shows what vehicles usually have %s, and the rest when asked', async (_, mobileLayout, first, later) => {
  server.answer(GET_VEHICLE_FEATURES, {
    vehicleFeatures: { optionCategories: [category('Safety', 1), category('Comfort', 9)] },
  });
  await openScreen(() => <LDAutosTypicalFeatures vehicleId="1" mobileLayout={mobileLayout} />);
  for (const text of first) expect(await screen.findByText(text)).toBeOnTheScreen();
  for (const text of later) expect(screen.queryByText(text)).not.toBeOnTheScreen();
  await userEvent.setup().press(screen.getByRole('button', { name: 'Show more' }));
  for (const text of [...first, ...later]) expect(await screen.findByText(text)).toBeOnTheScreen();
});
