import { act } from 'react';
import { createRoot } from 'react-dom/client';
import { TextInput } from 'react-native';
import { markScreen } from '@/platform/screen/refocusScreen.web';
import { OverlayWindow } from './OverlayWindow.web';

it('gives the focus back, also after a field in it took it at once', async () => {
  const opener = document.body.appendChild(document.createElement('button'));
  const root = createRoot(document.body.appendChild(document.createElement('div')));
  opener.focus();
  await act(async () =>
    root.render(
      <OverlayWindow onRequestClose={jest.fn()}>
        <TextInput autoFocus />
      </OverlayWindow>,
    ),
  );
  expect(document.activeElement?.tagName).toBe('INPUT');
  await act(async () => root.render(null));
  expect(document.activeElement).toBe(opener);
});

it('gives the focus to the screen when the button is gone that opened it', async () => {
  const [covered, screen] = ['Item', 'Message'].map((title) => {
    const frame = document.body.appendChild(document.createElement('div'));
    frame.tabIndex = -1;
    frame.innerHTML = `<h1>${title}</h1>`;
    markScreen(frame);
    return frame;
  });
  covered?.setAttribute('inert', '');
  const opener = document.body.appendChild(document.createElement('button'));
  const root = createRoot(document.body.appendChild(document.createElement('div')));
  opener.focus();
  await act(async () => root.render(<OverlayWindow onRequestClose={jest.fn()} />));
  opener.remove();
  await act(async () => root.render(null));
  expect(document.activeElement).toBe(screen);
  expect(screen?.ariaLabel).toBe('Message');
});
