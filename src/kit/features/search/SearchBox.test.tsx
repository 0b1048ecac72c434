import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { IntlProvider } from 'react-intl';
import { SearchBox } from './SearchBox';

const all = ['oak table', 'oak chair', 'lamp'].map((label) => ({ id: label, label }));
const onClick = jest.fn();
const onSearch = jest.fn();

function Search() {
  const [text, setText] = useState('');
  const [known, setKnown] = useState(all);
  return (
    <SearchBox
      value={text}
      onChange={setText}
      onSearch={onSearch}
      predictions={known.filter(({ label }) => label.startsWith(text))}
      onPredictionClick={onClick}
      onPredictionRemove={({ id }) => setKnown(known.filter((entry) => entry.id !== id))}
    />
  );
}

it('offers what fits while someone types, and gets out of the way afterwards', () => {
  render(
    <IntlProvider locale="en">
      <Search />
    </IntlProvider>,
  );
  const field = screen.getByLabelText('Search for anything');
  expect(screen.queryByText('Search predictions')).toBeNull();
  fireEvent(field, 'focus');
  fireEvent.changeText(field, 'oak');
  expect(screen.queryByText('lamp')).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: 'Delete oak chair' }));
  expect(screen.queryByText('oak chair')).toBeNull();
  fireEvent.press(screen.getByText('oak table'));
  expect(onClick).toHaveBeenCalledWith(all[0]);
  expect(screen.queryByText('Search predictions')).toBeNull();

  fireEvent(field, 'focus');
  fireEvent(field, 'submitEditing');
  expect(onSearch).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Search predictions')).toBeNull();
});
