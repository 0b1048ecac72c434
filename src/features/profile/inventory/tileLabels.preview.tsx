import { Box } from '@/kit/core/Box';
import { Image } from '@/kit/core/Image';
import { LDFeedItemSoldLabel } from './LDFeedItemSoldLabel';

export const preview = {
  title: 'Labels of tiles',
  Component: () => (
    <Box cx={{ width: 165 }}>
      <Image alt="Oak table" ratio={1} />
      <LDFeedItemSoldLabel />
    </Box>
  ),
};
