import { View } from 'react-native';
import { FeedProvider } from '@/domain/feed/FeedProvider';
import { LegacyItemHomeFeedGrid } from '@/domain/feed/LegacyItemHomeFeedGrid';

export const LandingPageScreen = () => (
  <View style={{ flex: 1 }}>
    <FeedProvider>
      <LegacyItemHomeFeedGrid />
    </FeedProvider>
  </View>
);
