import { fireEvent, render, screen, within } from '@testing-library/react-native';
import { IntlProvider } from 'react-intl';
import { SearchQueryProvider } from '../SearchQueryProvider';
import { SearchSuggestionListItem } from './SearchSuggestionListItem';

const remove = jest.fn();

const show = (typed: string, item: { label: string; type?: string; subLabel?: string }) =>
  render(
    <IntlProvider locale="en">
      <SearchQueryProvider initialQuery={typed}>
        <SearchSuggestionListItem
          item={{ type: 'search', actionPath: 'search?q=x', ...item }}
          onClick={() => {}}
          onIconPress={remove}
          testId="row"
        />
      </SearchQueryProvider>
    </IntlProvider>,
  );

test.each([
  ['iph', 'iPhone case', 'one case'],
  [' iphone ', 'iPhone case', 'case'],
  ['case', 'phone case', 'phone case'],
  ['lmap', 'lamp', 'lamp'],
  ['lamps', 'lamp', 'lamp'],
])('after "%s" the whole of "%s" is shown, with "%s" standing out', (typed, label, emphasised) => {
  show(typed, { label });
  const text = screen.getByTestId('row.HighlightMatchingQuery');
  expect(text).toHaveTextContent(label);
  expect(within(text).getByText(emphasised)).toBeOnTheScreen();
});

test('a recent search is read out with its category, and removed by the row’s own action', () => {
  show('bi', { label: 'bike', type: 'default', subLabel: 'Sports' });
  const row = screen.getByRole('button', { name: 'bike in Sports' });
  fireEvent(row, 'accessibilityAction', { nativeEvent: { actionName: 'delete' } });
  expect(remove).toHaveBeenCalledWith('search?q=x');
});
