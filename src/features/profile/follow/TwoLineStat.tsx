import { LDFlex } from '@/kit/native/LDFlex';
import { LDStack } from '@/kit/native/LDStack';
import { LDText } from '@/kit/native/LDText';
import { LDTouchable } from '@/kit/native/LDTouchable';

interface TwoLineStatProps {
  displayNumber: number | string;
  /** Label of the number: what is counted. */
  text: string;
  testID?: string;
  onPress?: () => void;
}

/** A number above its label. One with something behind it looks like a link. */
export function TwoLineStat({ displayNumber, text, testID = 'ld.twoline.', onPress }: TwoLineStatProps) {
  const isNothing = !Number.parseInt(String(displayNumber), 10);
  const lines = (
    <LDStack direction="column" crossAxisDistribution="center">
      <LDText textAlign="center" color={isNothing ? 'primary' : 'link'} baseTestID={`${testID}.line.1`}>
        {displayNumber}
      </LDText>
      <LDText textAlign="center" baseTestID={`${testID}.line.2`}>
        {text}
      </LDText>
    </LDStack>
  );
  if (!onPress) return lines;
  return (
    <LDFlex grow={1} basis={0} direction="column" crossAxisDistribution="stretch">
      <LDTouchable testID={testID} accessibilityLabel={`${displayNumber} ${text}`} onPress={onPress}>
        {lines}
      </LDTouchable>
    </LDFlex>
  );
}
