import type { PropsWithChildren } from 'react';
import { ScrollAwayProvider } from '@/kit/core/screen/ScrollAwayProvider';
import { MyListingsDataProvider } from './data/MyListingsDataProvider';
import { MyListingsEditProvider } from './edit/MyListingsEditProvider';

const HEADER_HEIGHT = 128;

/** What all parts of the screen share: the list, what is ticked in it, and how far it is scrolled. */
export const MyListingsProvider = ({ children }: PropsWithChildren) => (
  <MyListingsEditProvider>
    <MyListingsDataProvider>
      <ScrollAwayProvider estimatedHeaderHeight={HEADER_HEIGHT}>{children}</ScrollAwayProvider>
    </MyListingsDataProvider>
  </MyListingsEditProvider>
);
