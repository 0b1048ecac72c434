import { render, screen, userEvent } from '@testing-library/react-native';
import { IntlProvider } from 'react-intl';
import { ItemVehicleHistory, type ItemVehicleHistoryProps } from './ItemVehicleHistory';

const show = (props: Partial<ItemVehicleHistoryProps>) =>
  render(
    <IntlProvider locale="en">
      <ItemVehicleHistory
        provider={{ name: 'VinAudit' }}
        salvageRecord={false}
        accidents={0}
        price={14_990_000 / 1_000_000}
        date={1_735_920_000}
        onBuyReportClicked={jest.fn()}
        {...props}
      />
    </IntlProvider>,
  );

test('tells a clean past, and what more costs', () => {
  show({});
  for (const text of [
    'VinAudit did not find a salvage record',
    'No accidents reported',
    'Buy VinAudit report for $14.99',
    'Vehicle history data provided by VinAudit on Jan 3, 2025.',
  ]) {
    expect(screen.getByText(text)).toBeOnTheScreen();
  }
});

test('tells a bad past', () => {
  show({ salvageRecord: true, accidents: 1 });
  expect(screen.getByText('VinAudit found a salvage record')).toBeOnTheScreen();
  expect(screen.getByText('VinAudit found 1 accident')).toBeOnTheScreen();
});

test('claims nothing that only the report says, and sells no report without a price', () => {
  show({ provider: { name: 'CarPast' }, price: 0 });
  expect(screen.queryByText(/salvage|accident|Buy/)).toBeNull();
});

test('shows no stray number where the report has no date', () => {
  expect(show({ date: 0 }).toJSON()).toMatchObject({ children: expect.not.arrayContaining(['0']) });
});

test('the report opens from its provider’s logo as well', async () => {
  const onBuyReportClicked = jest.fn();
  show({ provider: { name: 'VinAudit', logoUrl: 'https://pictures.test/logo' }, onBuyReportClicked });
  await userEvent.setup().press(screen.getByRole('button', { name: 'Open the VinAudit report' }));
  expect(onBuyReportClicked).toHaveBeenCalledTimes(1);
});
