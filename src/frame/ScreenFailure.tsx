import { useNavigation } from '@react-navigation/native';
import type { ComponentProps } from 'react';
import { SafeAreaView } from 'react-native-safe-area-context';
import { ErrorBoundaryFallback } from '@/kit/core/error/ErrorBoundaryFallback';
import { BackButton } from '@/kit/core/screen/BackButton';
import { ScreenHeader } from '@/kit/core/screen/ScreenHeader';
import { LDNavigation } from '@/navigation/LDNavigation';

/** Stands in the place of a screen that can't be drawn; its header went with it, and a browser has no back key. */
export function ScreenFailure(props: ComponentProps<typeof ErrorBoundaryFallback>) {
  const canGoBack = useNavigation().canGoBack();
  return (
    <SafeAreaView style={{ flex: 1 }}>
      {canGoBack && <ScreenHeader gutter leftAction={<BackButton onClick={() => LDNavigation.goBack()} />} />}
      <ErrorBoundaryFallback {...props} />
    </SafeAreaView>
  );
}
