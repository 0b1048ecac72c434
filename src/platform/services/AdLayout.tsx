import type { ReactElement } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { DrawnAd } from './adManager';

type Words = 'headline' | 'text' | 'callToAction';

interface AdLayoutProps {
  ad: DrawnAd;
  /** There is room for a picture above the words. */
  isTall: boolean;
  picture: ReactElement;
  /** Networks want to know which view shows what of the ad. */
  label?: (name: Words, words: ReactElement) => ReactElement;
}

/** From here on an ad is tall. */
export const TALL = 120;

/** The parts of an ad, in colours of its own. */
export const AdLayout = ({ ad, isTall, picture, label = (_name, words) => words }: AdLayoutProps) => (
  <>
    <View style={isTall ? styles.picture : styles.thumbnail}>{picture}</View>
    <View style={[styles.words, isTall ? styles.below : styles.beside]}>
      <View style={styles.texts}>
        {label(
          'headline',
          <Text numberOfLines={isTall ? 2 : 1} style={[styles.headline, isTall && styles.large]}>
            {ad.headline}
          </Text>,
        )}
        {label(
          'text',
          <Text numberOfLines={1} style={styles.text}>
            {ad.text}
          </Text>,
        )}
      </View>
      {label(
        'callToAction',
        <Text numberOfLines={1} style={styles.callToAction}>
          {ad.callToAction}
        </Text>,
      )}
    </View>
    <Text style={styles.mark}>Ad</Text>
  </>
);

export const adFrame = StyleSheet.create({
  root: { flex: 1, flexDirection: 'row', backgroundColor: '#f3f6f7', overflow: 'hidden' },
  tall: { flexDirection: 'column' },
  filled: { width: '100%', height: '100%' },
});

const styles = StyleSheet.create({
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
