import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import {
  AdEventType,
  AdFormat,
  type GAMInterstitialAd,
  MultiFormatBannerAdView,
  type NativeAd,
  NativeAdEventType,
  NativeAdView,
  NativeAsset,
  NativeAssetType,
  NativeMediaView,
} from 'react-native-google-mobile-ads';
import { AdLayout, adFrame, TALL } from '../AdLayout';
import type { DrawnAd, LoadedAd } from '../adManager';
import { findGoogleAd, holdGoogleAd } from './googleAds';

interface GoogleAdViewProps {
  ad: LoadedAd;
  onAdClicked: () => void;
  onAdClosed?: () => void;
  testId?: string;
}

/** An ad of Google's, which counts its sights and presses by itself. */
export function GoogleAdView({ ad, testId, ...events }: GoogleAdViewProps) {
  const { responseId = '' } = ad;
  const [googleAd] = useState(() => findGoogleAd(responseId));
  useEffect(() => holdGoogleAd(responseId), [responseId]);

  if (googleAd?.format === 'interstitial') return <Interstitial interstitial={googleAd.ad} {...events} />;
  if (googleAd?.format === AdFormat.BANNER) {
    // Google tells nobody of presses on these banners.
    return (
      <View style={{ flex: 1, alignItems: 'center', justifyContent: 'center' }} testID={testId}>
        <MultiFormatBannerAdView handle={googleAd} />
      </View>
    );
  }
  if (googleAd?.format !== AdFormat.NATIVE || !('headline' in ad)) return null;
  return <DrawnGoogleAd ad={ad} nativeAd={googleAd.ad} testId={testId} {...events} />;
}

/** Opens over the whole screen, and leaves nothing in its place. */
function Interstitial({
  interstitial,
  onAdClicked,
  onAdClosed,
}: Pick<GoogleAdViewProps, 'onAdClicked' | 'onAdClosed'> & { interstitial: GAMInterstitialAd }) {
  const reportClick = useEffectEvent(() => onAdClicked());
  const reportClose = useEffectEvent(() => onAdClosed?.());
  useEffect(() => {
    const stops = [
      interstitial.addAdEventListener(AdEventType.CLICKED, () => reportClick()),
      interstitial.addAdEventListener(AdEventType.CLOSED, () => reportClose()),
    ];
    // An ad that can't be shown has been closed, too.
    interstitial.show().catch(() => reportClose());
    return () => {
      for (const stop of stops) stop();
    };
  }, [interstitial]);
  return null;
}

const assets = {
  headline: NativeAssetType.HEADLINE,
  text: NativeAssetType.BODY,
  callToAction: NativeAssetType.CALL_TO_ACTION,
};

interface DrawnGoogleAdProps extends Pick<GoogleAdViewProps, 'onAdClicked' | 'testId'> {
  ad: DrawnAd;
  nativeAd: NativeAd;
}

function DrawnGoogleAd({ ad, nativeAd, onAdClicked, testId }: DrawnGoogleAdProps) {
  const [isTall, setIsTall] = useState(false);
  const reportClick = useEffectEvent(() => onAdClicked());
  useEffect(() => {
    const subscription = nativeAd.addAdEventListener(NativeAdEventType.CLICKED, () => reportClick());
    return () => subscription.remove();
  }, [nativeAd]);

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
