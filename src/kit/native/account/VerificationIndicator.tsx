import type { LocalSVGSource } from '../icons/createLDIcon';
import { LDFlex } from '../LDFlex';
import { LDStack } from '../LDStack';
import { LDSVG } from '../LDSVG';
import { LDText } from '../LDText';
import { LDTouchable } from '../LDTouchable';

interface VerificationIndicatorProps {
  text: string;
  icon: LocalSVGSource;
  onClick: () => void;
}

/** One way in which people show who they are; five stand beside each other. */
export const VerificationIndicator = ({ text, icon, onClick }: VerificationIndicatorProps) => (
  <LDFlex width="19%" direction="column">
    <LDTouchable onPress={onClick}>
      <LDStack direction="column" crossAxisDistribution="center" childSeparationStep={2}>
        <LDSVG localSVG={icon} />
        <LDText textType="secondaryBody1" textAlign="center">
          {text}
        </LDText>
      </LDStack>
    </LDTouchable>
  </LDFlex>
);
