/// <reference types="expo/types/metro-require" />
import type { ComponentType } from 'react';

/** What a file `X.preview.tsx` beside a component exports as `preview`: its variants and states. */
export interface Preview {
  title: string;
  Component: ComponentType;
  /** Full width is for what has margins of its own, such as headers and rows. */
  isFullWidth?: boolean;
}

const kit = require.context('../src/kit', true, /\.preview\.tsx$/);
const domain = require.context('../src/domain', true, /\.preview\.tsx$/);
const features = require.context('../src/features', true, /\.preview\.tsx$/);

const previewsIn = (files: typeof kit, folder = '') =>
  files
    .keys()
    .filter((path) => path.startsWith(`./${folder}`))
    .map((path) => files<{ preview: Preview }>(path).preview)
    .sort((a, b) => a.title.localeCompare(b.title));

export const families = [
  { name: 'Kit', previews: previewsIn(kit, 'core/') },
  { name: 'Library, whose names begin with LD', previews: previewsIn(kit, 'native/') },
  { name: 'Parts of single features', previews: [...previewsIn(kit, 'features/'), ...previewsIn(features)] },
  { name: 'Parts of several screens', previews: previewsIn(domain) },
];

export const previews = families.flatMap((family) => family.previews);
