import { Logo } from '@/kit/core/logo/Logo';
import type { LocalSVGSource } from './createLDIcon';

export const LDLogoPrimary: LocalSVGSource = {
  SVG: ({ height }) => <Logo size={height} />,
  size: { width: 160, height: 40 },
};
