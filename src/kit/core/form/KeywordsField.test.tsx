import { fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { IntlProvider } from 'react-intl';
import { KeywordsField, type KeywordsFieldProps } from './KeywordsField';

const onChange = jest.fn();
beforeEach(() => onChange.mockClear());

const show = (props: Partial<KeywordsFieldProps> = {}) =>
  render(
    <IntlProvider locale="en">
      <KeywordsField
        aria-label="Skills"
        keywords={['Baking', 'Baking', 'Bartending', 'Cooking']}
        onChange={onChange}
        {...props}
      />
    </IntlProvider>,
  );

const field = () => screen.getByLabelText('Skills', { exact: true });
const type = (text: string) => fireEvent.changeText(field(), text);
const enter = () => fireEvent(field(), 'submitEditing');
const press = (role: 'button' | 'menuitem', name: string) =>
  userEvent.setup().press(screen.getByRole(role, { name }));
const suggestions = () => screen.queryAllByRole('menuitem').length;
const chosen = () => onChange.mock.lastCall?.[0];

test('keywords are picked or typed, each once, and taken away by a press', async () => {
  show({ selected: ['Cooking'] });
  expect(chosen()).toEqual(['Cooking']);
  type(' ba');
  expect(suggestions()).toBe(2);
  await press('menuitem', 'Baking');
  for (const text of ['Welding', 'Cooking', ' ']) {
    type(text);
    enter();
  }
  expect(chosen()).toEqual(['Cooking', 'Baking', 'Welding']);
  await press('button', 'Baking press now to remove');
  expect(chosen()).toEqual(['Cooking', 'Welding']);
});

test('others than the suggestions can be refused, and the text stays', () => {
  show({ allowCustom: false });
  type('Welding');
  enter();
  expect(chosen()).toEqual([]);
  expect(field()).toHaveDisplayValue('Welding');
});

test('the caller hears when the count comes to the maximum, passes it or falls below', async () => {
  const onMaxReached = jest.fn();
  show({ max: 2, onMaxReached, selected: ['Cooking'] });
  for (const text of ['Welding', 'Sewing']) {
    type(text);
    enter();
  }
  expect(onMaxReached.mock.calls.flat()).toEqual(['below', 'reach', 'above']);
});

test('a field that is off gives nothing up', async () => {
  show({ disabled: true, selected: ['Cooking'] });
  await press('button', 'Cooking press now to remove');
  expect(chosen()).toEqual(['Cooking']);
});
