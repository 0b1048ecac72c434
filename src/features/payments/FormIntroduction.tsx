import { useIntl } from 'react-intl';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { LDStack } from '@/kit/native/LDStack';
import { LDText } from '@/kit/native/LDText';

interface FormIntroductionProps {
  text: string;
  onLearnMore: () => void;
  baseTestID: string;
}

/** Introduction above a form: what it is for, with a way to the help page about it. */
export function FormIntroduction({ text, onLearnMore, baseTestID }: FormIntroductionProps) {
  const { formatMessage } = useIntl();
  return (
    <LDStack direction="column" childSeparationStep={1} crossAxisDistribution="flex-start">
      <LDText textType="primaryBody1">{text}</LDText>
      <LDText textType="secondaryBody2" color="link" onPress={onLearnMore} baseTestID={baseTestID}>
        {formatMessage(commonActions.learnMore)}
      </LDText>
    </LDStack>
  );
}
