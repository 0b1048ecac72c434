import type { ReactNode } from 'react';
import { LDStack } from '@/kit/native/LDStack';
import { LDText } from '@/kit/native/LDText';

export const ReceiptSection = ({ title, children }: { title: string; children: ReactNode }) => (
  <LDStack direction="column" childSeparationStep={3}>
    <LDText textType="headline3">{title}</LDText>
    {children}
  </LDStack>
);
