import { Box } from '@/kit/core/Box';
import { LDRemoteImage } from '@/kit/native/LDRemoteImage';
import { samplePicture } from '@/kit/testing/samplePicture';
import { createFeedModule, createTiles } from '../../testing/createFeedModule';
import { LDModularFeedModuleGrid } from './LDModularFeedModuleGrid';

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
              source={{ uri: samplePicture(index * 40) }}
              width="100%"
              height="100%"
              borderRadius={4}
            />
          </Box>
        )}
      />
    )),
};
