import { LDMargin } from '@/kit/native/LDMargin';
import { LDSeparator } from '@/kit/native/LDSeparator';
import { MARGIN_SEPARATION_GAP } from './MARGIN_SEPARATION_GAP';

export const SeparatorWithPageMargin = () => (
  <LDMargin direction="column" marginLeftStep={MARGIN_SEPARATION_GAP} marginRightStep={MARGIN_SEPARATION_GAP}>
    <LDSeparator />
  </LDMargin>
);
