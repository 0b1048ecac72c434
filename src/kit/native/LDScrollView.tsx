import type { ReactNode, Ref } from 'react';
import {
  KeyboardAvoidingView,
  ScrollView,
  type ScrollViewInstance,
  type ScrollViewProps,
} from 'react-native';

export interface LDScrollViewProps
  extends Pick<
    ScrollViewProps,
    'horizontal' | 'keyboardDismissMode' | 'keyboardShouldPersistTaps' | 'testID'
  > {
  /** Content that fits doesn't move under the finger. */
  onlyScrollsWhenNeeded?: boolean;
  /** Keeps the focused field above the phone's keyboard. */
  keyboardAvoidanceEnabled?: boolean;
  /** Content that fits keeps its own height in place of the view's. */
  disableFlexGrowContentWhenNotScrolling?: boolean;
  scrollViewRef?: Ref<ScrollViewInstance>;
  children?: ReactNode;
}

const fill = { flexGrow: 1, flexShrink: 1 };

export function LDScrollView({
  onlyScrollsWhenNeeded = false,
  keyboardAvoidanceEnabled = false,
  disableFlexGrowContentWhenNotScrolling = false,
  scrollViewRef,
  ...props
}: LDScrollViewProps) {
  const view = (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      {...props}
      ref={scrollViewRef}
      {...(onlyScrollsWhenNeeded && { alwaysBounceVertical: false, alwaysBounceHorizontal: false })}
      contentContainerStyle={{ flexGrow: disableFlexGrowContentWhenNotScrolling ? 0 : 1 }}
    />
  );
  if (!keyboardAvoidanceEnabled) return view;
  return (
    <KeyboardAvoidingView behavior="padding" style={fill}>
      {view}
    </KeyboardAvoidingView>
  );
}
