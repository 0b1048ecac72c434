/// <reference types="expo/types/metro-require" />
import { Box } from '../Box';
import { Text } from '../Text';
import type { SvgIconComponent } from './createSvgIcon';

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
        <Box key={name} cx={{ width: '20%', alignItems: 'center', padding: 4 }}>
          <Icon fontSize="large" />
          <Text variant="tertiaryBody2" noWrap cx={{ fontSize: 8 }}>
            {name}
          </Text>
        </Box>
      ))}
    </Box>
  ),
};
