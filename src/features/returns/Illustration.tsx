import type { LocalSVGSource } from '@/kit/native/icons/createLDIcon';
import { LDMargin } from '@/kit/native/LDMargin';
import { LDSVG } from '@/kit/native/LDSVG';
import { LARGE_MARGIN } from './sizes';

export const Illustration = ({ icon }: { icon: LocalSVGSource }) => (
  <LDMargin marginStep={LARGE_MARGIN} axisDistribution="center">
    <LDSVG localSVG={icon} />
  </LDMargin>
);
