import type { ReactNode } from 'react';
import { Box } from '../Box';
import { Text } from '../Text';

/** An icon over its name, three in a row. Long names break between their words. */
export const IconSample = ({ name, children }: { name: string; children: ReactNode }) => (
  <Box cx={{ width: '33%', alignItems: 'center', padding: 8, gap: 4 }}>
    {children}
    <Text variant="tertiaryBody2" align="center" cx={{ width: '100%' }}>
      {name.replace(/\B(?=[A-Z][a-z])/g, '\u200b')}
    </Text>
  </Box>
);
