import { Text, type TextVariant } from './Text';

const variants: TextVariant[] = [
  'price',
  'h1',
  'h2',
  'h3',
  'h4',
  'h5',
  'primaryBody1',
  'primaryBody2',
  'secondaryBody1',
  'secondaryBody2',
  'tertiaryBody1',
  'tertiaryBody2',
];
const colors = ['primary', 'secondary', 'hint', 'link', 'success', 'error'] as const;

export const preview = {
  title: 'Text',
  Component: () => (
    <>
      {variants.map((variant) => (
        <Text key={variant} variant={variant}>
          {variant} Oak table $120
        </Text>
      ))}
      {colors.map((color) => (
        <Text key={color} color={color}>
          Colour {color}
        </Text>
      ))}
    </>
  ),
};
