import { act } from 'react';
import { createRoot, type Root } from 'react-dom/client';
import { IntlProvider } from 'react-intl';
import { HeaderMenu } from './HeaderMenu.web';

const linkItems = [
  {
    id: 'cars',
    label: 'Cars',
    LinkProps: { href: '#cars' },
    childLinkItems: [{ id: 'parts', label: 'Parts' }],
  },
  {
    id: 'home',
    label: 'Home & garden',
    childLinkItems: ['Tables', 'Plants'].map((label) => ({
      id: label,
      label,
      LinkProps: { href: `#${label}` },
    })),
  },
];
const onClick = jest.fn();
let root: Root;

beforeEach(async () => {
  jest.useFakeTimers();
  onClick.mockClear();
  root = createRoot(document.body.appendChild(document.createElement('div')));
  await act(async () =>
    root.render(
      <IntlProvider locale="en">
        <HeaderMenu linkItems={linkItems} onClick={onClick} testId="menu" />
      </IntlProvider>,
    ),
  );
});
afterEach(() => act(async () => root.unmount()));

const entry = (id: string) => {
  const element = document.querySelector<HTMLElement>(`[data-testid="menu-${id}"]`);
  if (!element) throw new Error(`There is no ${id}`);
  return element;
};
const isOpen = (id: string) => entry(id).getAttribute('aria-expanded') === 'true';
const wait = (time: number) => act(async () => jest.advanceTimersByTime(time));
const send = (event: Event, element = document.activeElement) =>
  act(async () => void element?.dispatchEvent(event));
const move = (type: 'mouseover' | 'mouseout', id: string) =>
  send(new MouseEvent(type, { bubbles: true }), entry(id));
const press = (key: string) => send(new KeyboardEvent('keydown', { key, bubbles: true, cancelable: true }));

it('opens under a resting mouse alone, and stays for one that comes back', async () => {
  await move('mouseover', 'cars');
  await wait(200);
  await move('mouseout', 'cars');
  await wait(1000);
  expect(isOpen('cars')).toBe(false);

  await move('mouseover', 'home');
  await wait(300);
  expect(isOpen('home')).toBe(true);
  await move('mouseout', 'home');
  await wait(300);
  await move('mouseover', 'home');
  await wait(1000);
  expect(isOpen('home')).toBe(true);
  await move('mouseout', 'home');
  await wait(400);
  expect(isOpen('home')).toBe(false);
});

it('is gone through by keys, and chosen from once', async () => {
  entry('home').focus();
  await press('ArrowDown');
  await wait(300);
  await press('ArrowDown');
  expect(document.activeElement).toBe(entry('home-Tables'));
  await press('ArrowUp');
  expect(document.activeElement).toBe(entry('home-Plants'));
  await press('Escape');
  expect(document.activeElement).toBe(entry('home'));
  expect(isOpen('home')).toBe(false);

  await press('ArrowDown');
  await wait(300);
  await act(async () => entry('home-Plants').click());
  expect(onClick.mock.calls).toEqual([[expect.objectContaining({ id: 'Plants' })]]);
  expect(isOpen('home')).toBe(false);
});
