import { UIManager } from 'react-native';

/**
 * In a desktop window public/index.html keeps the app in a column. Whoever asks for the window's width is told the
 * column's, and places in the window are counted from the column's edge.
 */
function standInColumn({ documentElement }: Document, viewport: VisualViewport) {
  Object.defineProperty(viewport, 'width', { get: () => documentElement.offsetWidth / viewport.scale });

  const { measureInWindow } = UIManager;
  Object.assign(UIManager, {
    measureInWindow: (...[node, callback]: Parameters<typeof measureInWindow>) =>
      measureInWindow(node, (x, ...frame) => callback(x - documentElement.offsetLeft, ...frame)),
  });
}

if (globalThis.visualViewport) standInColumn(document, globalThis.visualViewport);
