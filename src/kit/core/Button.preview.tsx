import { Box } from './Box';
import { Button } from './Button';
import type { ButtonVariant } from './buttonVariants';
import { IconButton } from './IconButton';
import { Heart } from './icons/Heart';
import { HeartOutlined } from './icons/HeartOutlined';
import { Sparkles } from './icons/Sparkles';

const variants: ButtonVariant[] = [
  'primary',
  'secondary',
  'tertiary',
  'flat',
  'attention',
  'destructive',
  'destructiveSecondary',
  'premiumPrimary',
  'premiumSecondary',
  'businessPrimary',
];
const sizes = ['small', 'medium', 'large'] as const;
const noVariant = 'no variant';
const longLabel = 'With an icon, over the full width';
const row = { flexDirection: 'row', flexWrap: 'wrap', gap: 12, alignItems: 'center' } as const;

export const preview = {
  title: 'Button',
  Component: () => (
    <>
      <Box cx={row}>
        {variants.map((variant) => (
          <Button key={variant} variant={variant}>
            {variant}
          </Button>
        ))}
        <Button>{noVariant}</Button>
      </Box>
      <Box cx={row}>
        {variants.slice(0, 4).map((variant) => (
          <Button key={variant} variant={variant} disabled>
            {variant}
          </Button>
        ))}
      </Box>
      <Box cx={row}>
        {sizes.map((size) => (
          <Button key={size} size={size} variant="primary">
            {size}
          </Button>
        ))}
        {sizes.map((size) => (
          <Button key={size} size={size} variant="primary" loading>
            {size}
          </Button>
        ))}
      </Box>
      <Button variant="secondary" startIcon={Sparkles} fullWidth>
        {longLabel}
      </Button>
      <Box cx={row}>
        <IconButton aria-label="Save">
          <HeartOutlined />
        </IconButton>
        <IconButton aria-label="Saved">
          <Heart color="primary" />
        </IconButton>
        <IconButton aria-label="Save" disabled>
          <HeartOutlined />
        </IconButton>
      </Box>
    </>
  ),
};
