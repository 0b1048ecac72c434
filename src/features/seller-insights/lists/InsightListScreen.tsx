import type { ComponentProps } from 'react';
import { Screen } from '@/frame/Screen';
import { TitledHeader } from '@/frame/TitledHeader';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { SellerInsightsList } from './SellerInsightsList';

type InsightListScreenProps = ComponentProps<typeof SellerInsightsList> & { title: string };

/** Frame and list that the screens of all insights share. */
export function InsightListScreen({ title, testId, ...list }: InsightListScreenProps) {
  useScreenEvents(list.screenName);
  return (
    <Screen name={list.screenName} testId={testId}>
      <TitledHeader title={title} BackButtonProps={{ testId: `${testId}.goBack` }} />
      <ScreenContent>
        <SellerInsightsList {...list} testId={`${testId}.list`} />
      </ScreenContent>
    </Screen>
  );
}
