import { KeyboardAvoidingView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LDButton, type LDButtonProps } from './LDButton';
import { LDMargin, type LDMarginProps } from './LDMargin';

type Margins = Pick<
  LDMarginProps,
  'marginStep' | 'marginTopStep' | 'marginBottomStep' | 'marginLeftStep' | 'marginRightStep'
>;

/** A button at the bottom of a screen that the phone's keyboard doesn't cover. */
export function LDKeyboardAvoidingButton({
  marginStep = 4,
  marginTopStep,
  marginBottomStep,
  marginLeftStep,
  marginRightStep,
  ...props
}: LDButtonProps & Margins) {
  const { bottom } = useSafeAreaInsets();
  return (
    <KeyboardAvoidingView behavior="position" keyboardVerticalOffset={bottom}>
      <LDMargin
        direction="column"
        marginStep={marginStep}
        marginTopStep={marginTopStep}
        marginBottomStep={marginBottomStep}
        marginLeftStep={marginLeftStep}
        marginRightStep={marginRightStep}
      >
        <LDButton {...props} />
      </LDMargin>
    </KeyboardAvoidingView>
  );
}
