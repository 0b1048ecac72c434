import type { TextVariant } from '@/kit/core/Text';
import { useTheme } from '@/kit/core/theme/useTheme';

export type TextType =
  | 'price'
  | 'headline1'
  | 'headline2'
  | 'headline3'
  | 'primaryBody1'
  | 'primaryBody2'
  | 'secondaryBody1'
  | 'secondaryBody2'
  | 'tertiaryBody1'
  | 'tertiaryBody2';

/** The library's types are the kit's; only the headlines go by another name. */
export const textVariants: Record<TextType, TextVariant> = {
  price: 'price',
  headline1: 'h3',
  headline2: 'h4',
  headline3: 'h5',
  primaryBody1: 'primaryBody1',
  primaryBody2: 'primaryBody2',
  secondaryBody1: 'secondaryBody1',
  secondaryBody2: 'secondaryBody2',
  tertiaryBody1: 'tertiaryBody1',
  tertiaryBody2: 'tertiaryBody2',
};

/** For platform texts and inputs; comes after their other styles. */
export const useFontForTextType = (textType: TextType) => useTheme().typography[textVariants[textType]];
