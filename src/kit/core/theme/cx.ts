import { type ImageStyle, type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';

/**
 * How every kit component takes its styles: an entry, false or nothing, or a list of such values, nested
 * to any depth; later wins. It is React Native's own style value, so it also fits `style`.
 */
export type Cx<S = ViewStyle> = StyleProp<S>;

export type AnyStyle = ViewStyle & TextStyle & ImageStyle;

/** One plain style, for elements that can't take a list. */
export const cx = <S extends ViewStyle | TextStyle | ImageStyle>(value: StyleProp<S>) =>
  StyleSheet.flatten(value) ?? {};

export const useCx = <S extends ViewStyle | TextStyle | ImageStyle>(value: StyleProp<S>) => ({
  style: cx(value),
});
