import { act } from 'react';
import { createRoot } from 'react-dom/client';
import { TextInput } from 'react-native';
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
