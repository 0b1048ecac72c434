import { Suspense, useState } from 'react';
import { Pressable } from 'react-native';
import { browserTab } from '../other-apps/browserTab';
import { Image } from '../photos/Image';
import { AdLayout, adFrame, TALL } from './AdLayout';
import { type AdCacheKey, findLoadedAd } from './adManager';
import { phoneServices } from './phoneServices';

interface NativeGoogleAdProps {
  /** Of an ad that the manager has loaded. Another ad needs another view. */
  cacheKey: AdCacheKey;
  /** The network opens the advertiser's page by itself. */
  onAdClicked: () => void;
  onAdFailedToShow?: () => void;
  /** Called when people have closed an ad that covers the screen, where its network draws it. */
  onAdClosed?: () => void;
  testId?: string;
}

const { AdView } = phoneServices;

/** Draws an ad as its network would. */
export function NativeGoogleAd({
  cacheKey,
  onAdClicked,
  onAdFailedToShow,
  onAdClosed,
  testId,
}: NativeGoogleAdProps) {
  // Nothing is drawn before the room is known, or the words would jump from beside the picture to below it.
  const [isTall, setIsTall] = useState<boolean>();
  // The ad is kept in state: the manager forgets older ads while they are still on screen.
  const [ad] = useState(() => findLoadedAd(cacheKey));
  if (!ad || 'customNative' in ad) return null;
  if (AdView) {
    return (
      <Suspense>
        <AdView ad={ad} onAdClicked={onAdClicked} onAdClosed={onAdClosed} testId={testId} />
      </Suspense>
    );
  }
  if ('isDrawnByNetwork' in ad) return null;

  const open = () => {
    onAdClicked();
    browserTab.open(ad.clickUrl).catch(() => onAdFailedToShow?.());
  };
  return (
    <Pressable
      role="link"
      aria-label={`Ad: ${ad.headline}. ${ad.text}`}
      onPress={open}
      onLayout={({ nativeEvent }) => setIsTall(nativeEvent.layout.height >= TALL)}
      style={[adFrame.root, isTall && adFrame.tall]}
      testID={testId}
    >
      {isTall !== undefined && (
        <AdLayout
          ad={ad}
          isTall={isTall}
          picture={<Image source={ad.imageUrl} contentFit="cover" style={adFrame.filled} />}
        />
      )}
    </Pressable>
  );
}
