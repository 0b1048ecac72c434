import { Box } from '@/kit/core/Box';
import { BAR_TEXT_GROWTH } from '@/kit/core/screen/barTextGrowth';
import { LDStack } from '@/kit/native/LDStack';
import { LDText } from '@/kit/native/LDText';
import { useColorForTextColor } from '@/kit/native/theme/textColors';

interface PostFlowStepperProps {
  steps: readonly { text?: string }[];
  /** The place of the current step. */
  progress: number;
  baseTestID: string;
}

/** A row of equal bars, filled up to the current step. */
export function PostFlowStepper({ steps, progress, baseTestID }: PostFlowStepperProps) {
  const segments = steps.map(({ text }, index) => ({
    text,
    isReached: index <= progress,
    testID: `${baseTestID}.stepper.${index}`,
  }));
  return (
    <LDStack direction="row" childSeparationStep={1}>
      {segments.map((segment) => (
        <Segment key={segment.testID} {...segment} />
      ))}
    </LDStack>
  );
}

function Segment({ text, isReached, testID }: { text?: string; isReached: boolean; testID: string }) {
  const color = isReached ? 'link' : 'hint';
  return (
    <LDStack direction="column" childSeparationStep={1} grow={1} basis={0}>
      <Box cx={{ height: 4, borderRadius: 2, backgroundColor: useColorForTextColor(color) }} />
      {text && (
        <LDText
          textType="tertiaryBody1"
          color={color}
          textAlign="center"
          maxFontSizeMultiplier={BAR_TEXT_GROWTH}
          baseTestID={testID}
        >
          {text}
        </LDText>
      )}
    </LDStack>
  );
}
