/// <reference types="expo/types/metro-require" />
import { Box } from '@/kit/core/Box';
import { IconSample } from '@/kit/core/icons/IconSample';
import { LDSVG } from '../LDSVG';
import { type LocalSVGSource, resizeIcon } from './createLDIcon';

const files = require.context('.', false, /^\.\/LD\w+\.tsx?$/);
const icons = files.keys().flatMap((path) => Object.entries(files<Record<string, LocalSVGSource>>(path)));

function inSquare(icon: LocalSVGSource) {
  const { width, height } = icon.size;
  const scale = 40 / Math.max(width, height);
  return resizeIcon(icon, width * scale, height * scale);
}

export const preview = {
  title: 'Library icons',
  Component: () => (
    <Box cx={{ flexDirection: 'row', flexWrap: 'wrap' }}>
      {icons.map(([name, icon]) => (
        <IconSample key={name} name={name}>
          <LDSVG localSVG={inSquare(icon)} />
        </IconSample>
      ))}
    </Box>
  ),
};
