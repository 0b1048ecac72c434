import { Box } from '@/kit/core/Box';
import { samplePicture } from '@/kit/testing/samplePicture';
import { LDGrid } from './LDGrid';
import { LDRemoteImage } from './LDRemoteImage';
import { LDText } from './LDText';

const tiles = Array.from({ length: 300 }, (_, index) => ({
  id: String(index),
  title: `Tile ${index}`,
  ...(index % 17 === 5 && { rowSpan: 2, colSpan: 2 }),
  ...(index % 23 === 10 && { colSpan: 3, fullRowHeight: 48, noBackfill: true }),
}));

export const preview = {
  title: 'LDGrid',
  isFullWidth: true,
  Component: () => (
    <Box cx={{ height: 700 }}>
      <LDGrid
        data={tiles}
        keyExtractor={({ id }) => id}
        marginLeft={4}
        marginRight={4}
        rowHeightModifier={24}
        renderItem={({ id, title, fullRowHeight }) =>
          fullRowHeight ? (
            <LDText textType="headline3">{title}</LDText>
          ) : (
            <Box cx={{ flex: 1, padding: 2 }}>
              <Box cx={{ flex: 1 }}>
                <LDRemoteImage
                  source={{ uri: samplePicture(Number(id) * 11) }}
                  width="100%"
                  height="100%"
                  borderRadius={4}
                />
              </Box>
              <LDText textType="tertiaryBody1">{title}</LDText>
            </Box>
          )
        }
      />
    </Box>
  ),
};
