import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { browserTab } from '../browserTab';
import { Image } from '../Image';
import { type AdCacheKey, findLoadedAd } from './adManager';

interface NativeGoogleAdProps {
  /** Of an ad that the manager has loaded. Another ad needs another view. */
  cacheKey: AdCacheKey;
  /** The network opens the advertiser's page by itself. */
  onAdClicked: () => void;
  onAdFailedToShow?: () => void;
  testId?: string;
}

/** From here on there is room for a picture above the words. */
const TALL = 120;

/** Draws an ad as its network would, in colours of its own. */
export function NativeGoogleAd({ cacheKey, onAdClicked, onAdFailedToShow, testId }: NativeGoogleAdProps) {
  const [isTall, setIsTall] = useState(false);
  // The manager forgets older ads while this one is still on screen.
  const [ad] = useState(() => findLoadedAd(cacheKey));
  if (!ad || 'customNative' in ad) return null;
  const { headline, text, callToAction, imageUrl, clickUrl } = ad;

  const open = () => {
    onAdClicked();
    browserTab.open(clickUrl).catch(() => onAdFailedToShow?.());
  };
  return (
    <Pressable
      role="link"
      aria-label={`Ad: ${headline}. ${text}`}
      onPress={open}
      onLayout={({ nativeEvent }) => setIsTall(nativeEvent.layout.height >= TALL)}
      style={[styles.root, isTall && styles.tall]}
      testID={testId}
    >
      <Image source={imageUrl} contentFit="cover" style={isTall ? styles.picture : styles.thumbnail} />
      <View style={[styles.words, isTall ? styles.below : styles.beside]}>
        <View style={styles.texts}>
          <Text numberOfLines={isTall ? 2 : 1} style={[styles.headline, isTall && styles.large]}>
            {headline}
          </Text>
          <Text numberOfLines={1} style={styles.text}>
            {text}
          </Text>
        </View>
        <Text numberOfLines={1} style={styles.callToAction}>
          {callToAction}
        </Text>
      </View>
      <Text style={styles.mark}>Ad</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  root: { flex: 1, flexDirection: 'row', backgroundColor: '#f3f6f7', overflow: 'hidden' },
  tall: { flexDirection: 'column' },
  picture: { flex: 1, width: '100%' },
  thumbnail: { height: '100%', aspectRatio: 1 },
  words: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 8 },
  beside: { flex: 1 },
  below: { paddingVertical: 8 },
  texts: { flex: 1 },
  headline: { fontSize: 13, fontWeight: '700', color: '#1f2a30' },
  large: { fontSize: 16 },
  text: { fontSize: 12, color: '#55636a' },
  callToAction: { fontSize: 12, fontWeight: '700', color: '#00707a' },
  mark: {
    position: 'absolute',
    top: 0,
    left: 0,
    paddingHorizontal: 4,
    fontSize: 10,
    color: '#1f2a30',
    backgroundColor: '#f4e3a1',
  },
});
