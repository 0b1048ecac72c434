import type { ComponentProps } from 'react';
import { Screen } from '@/frame/Screen';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { BackButton } from '@/kit/core/screen/BackButton';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { ScreenHeader } from '@/kit/core/screen/ScreenHeader';
import { LDNavigation } from '@/navigation/LDNavigation';
import { SellerInsightsList } from './SellerInsightsList';

type InsightListScreenProps = ComponentProps<typeof SellerInsightsList> & { title: string };

/** What the screens of all insights share. */
export function InsightListScreen({ title, testId, ...list }: InsightListScreenProps) {
  useScreenEvents(list.screenName);
  return (
    <Screen name={list.screenName} testId={testId}>
      <ScreenHeader
        gutter
        variant="secondary"
        align="center"
        title={title}
        leftAction={<BackButton onClick={() => LDNavigation.goBack()} testId={`${testId}.goBack`} />}
      />
      <ScreenContent>
        <SellerInsightsList {...list} testId={`${testId}.list`} />
      </ScreenContent>
    </Screen>
  );
}
