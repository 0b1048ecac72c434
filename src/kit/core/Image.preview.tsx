import { Box } from './Box';
import { Image } from './Image';

const picture = (hue: number) =>
  `data:image/svg+xml,<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 90 60"><rect width="90" height="60" fill="hsl(${hue},40%25,75%25)"/><circle cx="45" cy="30" r="20" fill="white"/></svg>`;
const variants = ['square', 'rounded', 'circle'] as const;

export const preview = {
  title: 'Image',
  Component: () => (
    <>
      <Box cx={{ flexDirection: 'row', gap: 16 }}>
        {variants.map((variant) => (
          <Image key={variant} variant={variant} src={picture(160)} cx={{ width: 100, height: 100 }} />
        ))}
      </Box>
      <Image src={picture(210)} resizeMode="contain" ratio={2} />
      <Image src="data:broken" fallbackSrc={picture(40)} ratio={1.5} alt="Stands in for one that failed" />
    </>
  ),
};
