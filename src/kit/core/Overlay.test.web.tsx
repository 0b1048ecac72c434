import { act, type ReactNode, useEffect, useState } from 'react';
import { createRoot } from 'react-dom/client';
import { TextInput } from 'react-native';
import { back } from '@/platform/screen/back.web';
import { Overlay } from './Overlay';

const onLeave = jest.fn();

/** A question that the back key opens, such as the one whether to give up a form. */
function Question({ children }: { children?: ReactNode }) {
  const [isOpen, setIsOpen] = useState(false);
  const close = () => {
    onLeave();
    setIsOpen(false);
  };
  useEffect(
    () =>
      back.addHandler(() => {
        setIsOpen(true);
        return true;
      }),
    [],
  );
  return isOpen ? <Overlay onLeave={close}>{children}</Overlay> : null;
}

/** Presses the key and lets it go, as hands do. */
async function pressEscape() {
  for (const type of ['keydown', 'keyup']) {
    const event = new KeyboardEvent(type, { key: 'Escape', bubbles: true, cancelable: true });
    await act(async () => {
      (document.activeElement ?? document.body).dispatchEvent(event);
      await new Promise((resolve) => setTimeout(resolve, 20));
    });
  }
}

it.each([
  ['nothing', undefined],
  ['a field', <TextInput key="field" autoFocus />],
])('opens and closes with one press of the back key each, with %s in it', async (_, content) => {
  onLeave.mockClear();
  const root = createRoot(document.body.appendChild(document.createElement('div')));
  await act(async () => root.render(<Question>{content}</Question>));
  await pressEscape();
  const dialog = () => document.querySelector('[aria-modal]');
  expect(dialog()).not.toBeNull();
  expect(onLeave).not.toHaveBeenCalled();
  await pressEscape();
  expect(dialog()).toBeNull();
  expect(onLeave).toHaveBeenCalledTimes(1);
  await act(async () => root.unmount());
});
