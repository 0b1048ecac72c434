/// <reference types="expo/types/metro-require" />
import type { ComponentType } from 'react';

/** What a file `X.preview.tsx` beside a component exports as `preview`: its variants and states. */
export interface Preview {
  title: string;
  Component: ComponentType;
}

const files = require.context('../src/kit', true, /\.preview\.tsx$/);

export const previews = files
  .keys()
  .map((path) => files<{ preview: Preview }>(path).preview)
  .sort((a, b) => a.title.localeCompare(b.title));
