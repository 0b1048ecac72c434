import { Box } from './Box';
import { Clock } from './icons/Clock';
import { Pill, type PillVariant } from './Pill';

const variants: PillVariant[] = ['primary', 'tertiary', 'info', 'attention', 'destructive', 'flat'];
const sizes = ['small', 'medium', 'large'] as const;
const row = { flexDirection: 'row', flexWrap: 'wrap', gap: 12, alignItems: 'center' } as const;
const nothing = () => undefined;

export const preview = {
  title: 'Pill',
  Component: () => (
    <>
      <Box cx={row}>
        {variants.map((variant) => (
          <Pill key={variant} variant={variant} label={variant} />
        ))}
      </Box>
      <Box cx={row}>
        {sizes.map((size) => (
          <Pill key={size} size={size} variant="tertiary" label={size} icon={Clock} onDelete={nothing} />
        ))}
        <Pill disabled label="Off" onClick={nothing} onDelete={nothing} />
        <Pill icon={Clock} titleAccess="Early access" />
      </Box>
    </>
  ),
};
