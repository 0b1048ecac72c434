import { type KeyboardAvoidingViewProps, KeyboardAvoidingView as SystemView } from 'react-native';
import { OS } from '@/platform/device/os';
import { useIsKeyboardShown } from './hooks/useIsKeyboardShown';

/**
 * React Native's own leaves a gap as high as the system's bars once Android's keyboard has gone: it takes the
 * place of the bars for the keyboard's.
 */
export function KeyboardAvoidingView({ enabled = true, ...props }: KeyboardAvoidingViewProps) {
  const isKeyboardShown = useIsKeyboardShown();
  return <SystemView {...props} enabled={enabled && (isKeyboardShown || OS === 'ios')} />;
}
