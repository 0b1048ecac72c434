import { type ImageStyle, type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { hasShorthand, spellOut } from './spellOut';

/**
 * How every kit component takes its styles: an entry, false or nothing, or a list of such values, nested
 * to any depth; later wins. It is React Native's own style value, so it also fits `style`.
 */
export type Cx<S = ViewStyle> = StyleProp<S>;

export type AnyStyle = ViewStyle & TextStyle & ImageStyle;

/** The same value, in which a later margin or padding wins over an earlier one, however each is written. */
export const inOrder = <S>(value: StyleProp<S>): StyleProp<S> =>
  needsOrder(value) ? (order(value) as StyleProp<S>) : value;

const needsOrder = (value: unknown): boolean =>
  Array.isArray(value) ? value.some(needsOrder) : hasShorthand(value);

function order(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(order);
  return hasShorthand(value) ? spellOut(value) : value;
}

/** One plain style, for elements that can't take a list. */
export const cx = <S extends ViewStyle | TextStyle | ImageStyle>(value: StyleProp<S>): S =>
  (StyleSheet.flatten(inOrder(value)) ?? {}) as S;

export const useCx = <S extends ViewStyle | TextStyle | ImageStyle>(value: StyleProp<S>) => ({
  style: cx(value),
});
