import { useEffect, useEffectEvent, useState } from 'react';
import {
  NativeAdEventType,
  NativeAdView,
  NativeAsset,
  NativeAssetType,
  NativeMediaView,
} from 'react-native-google-mobile-ads';
import { AdLayout, adFrame, TALL } from '../AdLayout';
import type { LoadedAd } from '../adManager';
import { findNativeAd, holdNativeAd } from './googleAds';

interface GoogleAdViewProps {
  ad: Extract<LoadedAd, { headline: string }>;
  onAdClicked: () => void;
  testId?: string;
}

const assets = {
  headline: NativeAssetType.HEADLINE,
  text: NativeAssetType.BODY,
  callToAction: NativeAssetType.CALL_TO_ACTION,
};

/** An ad of Google's, which counts its sights and presses by itself. */
export function GoogleAdView({ ad, onAdClicked, testId }: GoogleAdViewProps) {
  const { responseId = '' } = ad;
  const [isTall, setIsTall] = useState(false);
  const [nativeAd] = useState(() => findNativeAd(responseId));
  const reportClick = useEffectEvent(() => onAdClicked());
  useEffect(() => holdNativeAd(responseId), [responseId]);
  useEffect(() => {
    const subscription = nativeAd?.addAdEventListener(NativeAdEventType.CLICKED, () => reportClick());
    return () => subscription?.remove();
  }, [nativeAd]);

  if (!nativeAd) return null;
  return (
    <NativeAdView
      nativeAd={nativeAd}
      onLayout={({ nativeEvent }) => setIsTall(nativeEvent.layout.height >= TALL)}
      style={[adFrame.root, isTall && adFrame.tall]}
      testID={testId}
    >
      <AdLayout
        ad={ad}
        isTall={isTall}
        picture={<NativeMediaView resizeMode="cover" style={adFrame.filled} />}
        label={(name, words) => <NativeAsset assetType={assets[name]}>{words}</NativeAsset>}
      />
    </NativeAdView>
  );
}
