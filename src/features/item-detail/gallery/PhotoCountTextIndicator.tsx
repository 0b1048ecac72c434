import { LDFlex } from '@/kit/native/LDFlex';
import { LDText } from '@/kit/native/LDText';

interface PhotoCountTextIndicatorProps {
  selectedIndex: number;
  photoCount: number;
}

export function PhotoCountTextIndicator({ selectedIndex, photoCount }: PhotoCountTextIndicatorProps) {
  const position = `${selectedIndex + 1} / ${photoCount}`;
  return (
    <LDFlex width="100%" axisDistribution="center">
      <LDText color="alwaysLight">{position}</LDText>
    </LDFlex>
  );
}
