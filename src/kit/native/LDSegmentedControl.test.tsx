import { fireEvent, render, screen } from '@testing-library/react-native';
import { IntlProvider } from 'react-intl';
import { Text } from 'react-native';
import { LDUCLAnalyticsController } from '@/analytics/LDUCLAnalyticsController';
import { LDSegmentedControl, type LDSegmentedControlProps } from './LDSegmentedControl';

const tabs = [
  { title: 'Followers', tabContent: <Text>Ann</Text> },
  { title: 'Following', tabContent: <Text>Ben</Text> },
];

const open = (props: Partial<LDSegmentedControlProps> = {}) =>
  render(
    <IntlProvider locale="en">
      <LDSegmentedControl tabs={tabs} {...props} />
    </IntlProvider>,
  );

const tab = (name: string) => screen.getByRole('tab', { name });

test('the pressed tab is shown, and the press logged', () => {
  const log = jest.spyOn(LDUCLAnalyticsController, 'trackLDClickableEvent').mockReturnValue();
  open();
  expect(screen.getByText('Ann')).toBeOnTheScreen();
  expect(screen.queryByText('Ben', { includeHiddenElements: false })).toBeNull();
  fireEvent.press(tab('Following'));
  expect(log).toHaveBeenCalledWith(expect.objectContaining({ actionType: 'Click', testID: 'ucl.tab' }));
  expect(tab('Following')).toBeSelected();
  expect(tab('Followers')).not.toBeSelected();
});

test('an owner who decides hears of the press, and nothing else changes', () => {
  const select = jest.fn();
  open({ selectedIndex: 0, onSelect: select });
  fireEvent.press(tab('Following'));
  expect(select).toHaveBeenCalledWith(1);
  expect(tab('Followers')).toBeSelected();
  expect(screen.getByText('Ann')).toBeOnTheScreen();
});
