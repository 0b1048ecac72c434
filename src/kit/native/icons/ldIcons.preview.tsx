/// <reference types="expo/types/metro-require" />
import { Box } from '@/kit/core/Box';
import { Text } from '@/kit/core/Text';
import { LDSVG } from '../LDSVG';
import { type LocalSVGSource, resizeIcon } from './createLDIcon';

const files = require.context('.', false, /^\.\/LD\w+\.tsx?$/);
const icons = files.keys().flatMap((path) => Object.entries(files<Record<string, LocalSVGSource>>(path)));

export const preview = {
  title: 'Library icons',
  Component: () => (
    <Box cx={{ flexDirection: 'row', flexWrap: 'wrap' }}>
      {icons.map(([name, icon]) => (
        <Box key={name} cx={{ width: '20%', alignItems: 'center', padding: 4, overflow: 'hidden' }}>
          <LDSVG localSVG={resizeIcon(icon, 40)} />
          <Text variant="tertiaryBody2" noWrap cx={{ fontSize: 8 }}>
            {name}
          </Text>
        </Box>
      ))}
    </Box>
  ),
};
