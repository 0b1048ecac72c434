import { Box } from './Box';
import { MapEmptyState } from './icons/MapEmptyState';
import { Quillot } from './Quillot';

const variants = ['error', 'notfound', 'maintenance', 'unauthorized'] as const;

export const preview = {
  title: 'Illustrations',
  Component: () => (
    <Box cx={{ flexDirection: 'row', flexWrap: 'wrap', gap: 24 }}>
      {variants.map((variant) => (
        <Quillot key={variant} variant={variant} />
      ))}
      <MapEmptyState cx={{ width: 120, height: 120 }} />
    </Box>
  ),
};
