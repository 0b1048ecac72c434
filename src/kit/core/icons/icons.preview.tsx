/// <reference types="expo/types/metro-require" />
import { Box } from '../Box';
import type { SvgIconComponent } from './createSvgIcon';
import { IconSample } from './IconSample';

const files = require.context('.', false, /^\.\/[A-Z]\w+\.tsx?$/);
const icons = files
  .keys()
  .flatMap((path) => Object.entries(files<Record<string, SvgIconComponent>>(path)))
  .filter(([name, icon]) => icon.displayName === name);

export const preview = {
  title: 'Icons',
  Component: () => (
    <Box cx={{ flexDirection: 'row', flexWrap: 'wrap' }}>
      {icons.map(([name, Icon]) => (
        <IconSample key={name} name={name}>
          <Icon fontSize="large" />
        </IconSample>
      ))}
    </Box>
  ),
};
