import { Box } from '@/kit/core/Box';
import { LDRemoteImage } from '@/kit/native/LDRemoteImage';
import { createFeedModule, createTiles } from '../../testing/createFeedModule';
import { LDModularFeedModuleGrid } from './LDModularFeedModuleGrid';

const picture = (hue: number) =>
  `data:image/svg+xml,<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 9 9"><rect width="9" height="9" fill="hsl(${hue},50%25,70%25)"/></svg>`;

const modules = [
  createFeedModule({
    moduleId: 'bikes',
    formFactor: null,
    title: 'Bikes near you',
    subTitle: 'From people who ship',
    grid: { actionPath: '/search?q=bike', tiles: createTiles('abcdefg') },
  }),
  createFeedModule({ moduleId: 'new', title: 'Just posted' }),
  createFeedModule({ moduleId: 'few', formFactor: null, title: 'Fewer than a row', ids: 'ab' }),
];

export const preview = {
  title: 'LDModularFeedModuleGrid',
  isFullWidth: true,
  Component: () =>
    modules.map((shown) => (
      <LDModularFeedModuleGrid
        key={shown.moduleId}
        module={shown}
        tileItemRenderer={(_entry, index) => (
          <Box cx={{ flex: 1, padding: 2 }}>
            <LDRemoteImage
              source={{ uri: picture(index * 40) }}
              width="100%"
              height="100%"
              borderRadius={4}
            />
          </Box>
        )}
      />
    )),
};
