import { type ImageStyle, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import type { Sides } from './spacing';
import { spellOut } from './spellOut';
import type { Theme } from './theme';
import { useTheme } from './useTheme';

type Properties = ViewStyle & TextStyle & ImageStyle;
type Length = Properties['margin'];

type EntryValues = Omit<Properties, 'margin' | 'padding'> & {
  margin?: Length | Sides;
  padding?: Length | Sides;
};

/** A property's value is fixed or follows from the props that the component hands to its style hook. */
type Entry<P> = { [K in keyof EntryValues]: EntryValues[K] | ((props: P) => EntryValues[K]) };

type Sheet<K extends string> = Readonly<Record<K, Properties>>;
type Hook<K extends string, P> = unknown extends P ? () => Sheet<K> : (props: P) => Sheet<K>;

const isDynamic = (entry: object) => Object.values(entry).some((value) => typeof value === 'function');

function resolve(entry: object, props: unknown): Properties {
  const values = Object.entries(entry).map(([name, value]) => [
    name,
    typeof value === 'function' ? value(props) : value,
  ]);
  return spellOut<Properties>(Object.fromEntries(values));
}

interface Resolved {
  fixed: Record<string, Properties>;
  dynamic: [name: string, entry: object][];
}

function useSheet(sheetOf: (theme: Theme) => Resolved, props: unknown): Record<string, Properties> {
  const { fixed, dynamic } = sheetOf(useTheme());
  if (dynamic.length === 0) return fixed;
  return { ...fixed, ...Object.fromEntries(dynamic.map(([name, entry]) => [name, resolve(entry, props)])) };
}

/**
 * Makes a style hook from a factory of the theme. The factory runs once per theme, not per render: a list
 * of 500 tiles shares one sheet. Only entries with functions in them are worked out again for each call.
 */
export function makeStyles<K extends string, P = unknown>(
  factory: (theme: Theme) => Record<K, Entry<P>>,
): Hook<K, P> {
  const sheets = new WeakMap<Theme, Resolved>();

  function sheetOf(theme: Theme) {
    const known = sheets.get(theme);
    if (known) return known;
    const entries = Object.entries<object>(factory(theme));
    const fixed = entries.filter(([, entry]) => !isDynamic(entry));
    const sheet: Resolved = {
      fixed: StyleSheet.create(
        Object.fromEntries(fixed.map(([name, entry]) => [name, spellOut<Properties>(entry)])),
      ),
      dynamic: entries.filter(([, entry]) => isDynamic(entry)),
    };
    sheets.set(theme, sheet);
    return sheet;
  }

  return ((props?: P) => useSheet(sheetOf, props)) as Hook<K, P>;
}
