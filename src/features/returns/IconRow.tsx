import type { LocalSVGSource } from '@/kit/native/icons/createLDIcon';
import { LDStack } from '@/kit/native/LDStack';
import { LDSVG } from '@/kit/native/LDSVG';
import { LDText } from '@/kit/native/LDText';
import { SMALL_MARGIN } from './sizes';

interface IconRowProps {
  icon: LocalSVGSource;
  title: string;
  /** Bold end of the title. */
  boldTitle?: string | null;
}

/** Row with an icon for something that will happen. */
export const IconRow = ({ icon, title, boldTitle }: IconRowProps) => (
  <LDStack direction="row" crossAxisDistribution="center" childSeparationStep={SMALL_MARGIN}>
    <LDSVG localSVG={icon} tint="primary" />
    <LDStack direction="column" grow={1}>
      <LDText textType="secondaryBody2">
        {title}
        {boldTitle && <LDText textType="secondaryBody1">{boldTitle}</LDText>}
      </LDText>
    </LDStack>
  </LDStack>
);
