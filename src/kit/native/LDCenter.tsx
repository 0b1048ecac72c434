import type { ReactNode } from 'react';
import { Box } from '@/kit/core/Box';

const center = { flex: 1, alignItems: 'center', justifyContent: 'center' } as const;

/** Fills the room there is and centres its children in it. */
export const LDCenter = ({ children }: { children: ReactNode }) => <Box cx={center}>{children}</Box>;
