import type { ReactNode } from 'react';
import { Screen } from '@/frame/Screen';
import { RefreshPlaceContext } from '@/kit/core/list/RefreshPlaceContext';
import { BackButton } from '@/kit/core/screen/BackButton';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { ScreenHeader } from '@/kit/core/screen/ScreenHeader';
import { LDNavigation } from '@/navigation/LDNavigation';

interface SecondaryScreenProps {
  /** Name of the screen in analytics. */
  name: string;
  title: string;
  onBack?: () => void;
  rightAction?: ReactNode;
  testId?: string;
  children: ReactNode;
}

/** The frame of the lists that lie above the inbox. */
export function SecondaryScreen({
  name,
  title,
  onBack,
  rightAction,
  testId,
  children,
}: SecondaryScreenProps) {
  function goBack() {
    onBack?.();
    LDNavigation.goBack();
  }
  return (
    <Screen name={name} testId={testId}>
      <ScreenHeader
        gutter
        leftAction={<BackButton onClick={goBack} testId="BackButton" />}
        title={title}
        TitleProps={{ variant: 'h4' }}
        rightAction={rightAction}
      />
      <ScreenContent>
        {/* The refresh button is in the header: above the rows it would only be in their way. */}
        <RefreshPlaceContext value="header">{children}</RefreshPlaceContext>
      </ScreenContent>
    </Screen>
  );
}
