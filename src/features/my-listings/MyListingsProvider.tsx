import type { PropsWithChildren } from 'react';
import { ScrollAwayProvider } from '@/kit/core/screen/ScrollAwayProvider';
import { MyListingsDataProvider } from './data/MyListingsDataProvider';
import { MyListingsEditProvider } from './edit/MyListingsEditProvider';
import { AdsPostXProvider } from './partner-offer/AdsPostXProvider';

/** Height of the header, most of which is how the listings did lately; the filters stay. */
const HEADER_HEIGHT = 240;
const STICKY_HEIGHT = 56;

/** What all parts of the screen share: the list, what is ticked in it, and how far it is scrolled. */
export const MyListingsProvider = ({ children }: PropsWithChildren) => (
  <MyListingsEditProvider>
    <MyListingsDataProvider>
      <AdsPostXProvider>
        <ScrollAwayProvider estimatedHeaderHeight={HEADER_HEIGHT} estimatedStickyHeight={STICKY_HEIGHT}>
          {children}
        </ScrollAwayProvider>
      </AdsPostXProvider>
    </MyListingsDataProvider>
  </MyListingsEditProvider>
);
