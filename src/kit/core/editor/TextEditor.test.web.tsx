import { $getRoot, getNearestEditorFromDOMNode } from 'lexical';
import { act } from 'react';
import { createRoot, type Root } from 'react-dom/client';
import { IntlProvider } from 'react-intl';
import { TextEditor, type TextEditorProps } from './TextEditor';

const onChange = jest.fn();
const text = () => onChange.mock.lastCall?.[1];
let root: Root;

beforeEach(() => {
  onChange.mockClear();
  root = createRoot(document.body.appendChild(document.createElement('div')));
});
afterEach(() => act(async () => root.unmount()));

const show = (props: TextEditorProps) =>
  act(async () =>
    root.render(
      <IntlProvider locale="en">
        <TextEditor {...props} onChange={onChange} testId="editor" />
      </IntlProvider>,
    ),
  );
const part = (name: string) => {
  const element = document.querySelector<HTMLElement>(`[data-testid="editor${name}"]`);
  if (!element) throw new Error(`There is no ${name}`);
  return element;
};

/** jsdom sends no input events to what is edited in place. */
const type = (typed: string) =>
  act(async () => {
    getNearestEditorFromDOMNode(part('Input'))?.update(() => $getRoot().selectEnd().insertRawText(typed));
  });
const press = (button: string) => act(async () => part(`Toolbar${button}Button`).click());

it.each([
  ['<p>Hi<script>alert(1)</script></p>', 'Hi'],
  ['<img src="x" onerror="alert(1)">Hi', 'Hi'],
  ['<a href="javascript:alert(1)" onclick="alert(1)">Hi</a>', 'Hi'],
  ['<style>p { background: url(//spy.test) }</style><h1 style="background: url(//spy.test)">Hi</h1>', 'Hi'],
  ['<iframe srcdoc="<script>alert(1)</script>"></iframe><svg onload="alert(1)"></svg><p>Hi</p>', 'Hi'],
  ['<ul><li onclick="alert(1)">Hi</li></ul>', 'Hi'],
])('takes nothing but texts, formats and lists of %p', async (value, expected) => {
  await show({ value });
  expect(text()).toBe(expected);
  for (const html of [onChange.mock.lastCall?.[0], part('Input').innerHTML]) {
    expect(html).not.toMatch(/alert|spy|<(a|img|svg|iframe|script|style)\b/);
  }
});

it('takes a later value until somebody has changed the text', async () => {
  await show({ value: '' });
  expect(onChange).not.toHaveBeenCalled();
  await show({ value: '<p>Solid oak</p>' });
  await show({ value: '<p>Solid <b>oak</b>' });
  expect(part('Input').querySelector('strong')?.textContent).toBe('oak');
  await type(' table');
  await show({ value: '<p>Beech</p>' });
  expect(text()).toBe('Solid oak table');
});

it('keeps what was typed before the first value came', async () => {
  await show({});
  await type('Oak');
  await show({ value: '<p>Beech</p>' });
  expect(text()).toBe('Oak');
});

it.each([
  ['a word', 'Solid', ' oak table', 'Solid oak '],
  ['a new line', 'Solid oak ', '\n', 'Solid oak '],
  ['lines', 'Solid', '\noak\ntable', 'Solid\noak\n'],
  ['a loaded text', 'Solid oak table', '', 'Solid oak '],
])('ends %s at the limit, without loss of what stood before', async (_, loaded, typed, expected) => {
  await show({ value: `<p style="white-space: pre">${loaded}</p>`, maxLength: 10 });
  if (typed) await type(typed);
  expect(text()).toBe(expected);
});

it('makes text bold and lists of paragraphs, and shows by its buttons what the caret stands in', async () => {
  const isPressed = (button: string) => part(`Toolbar${button}Button`).getAttribute('aria-pressed');
  await show({});
  await act(async () => part('Input').focus());
  await type('Oak');
  await press('BulletList');
  await press('Bold');
  expect([isPressed('BulletList'), isPressed('Bold'), isPressed('Italics')]).toEqual([
    'true',
    'true',
    'false',
  ]);
  await type(' table');
  expect(part('Input').querySelector('ul > li')?.textContent).toBe('Oak table');
  await press('BulletList');
  expect(isPressed('BulletList')).toBe('false');
  expect(part('Input').querySelector('li')).toBeNull();
});
