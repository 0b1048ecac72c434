import { Text, type TextProps, type TextVariant } from './Text';

interface MarkdownBoldTextProps extends Omit<TextProps, 'children' | 'variant'> {
  /** What stands between pairs of "**" is bold. */
  copy: string;
  regularVariant?: 'primaryBody2' | 'secondaryBody2' | 'tertiaryBody2';
}

const bold: Record<NonNullable<MarkdownBoldTextProps['regularVariant']>, TextVariant> = {
  primaryBody2: 'primaryBody1',
  secondaryBody2: 'secondaryBody1',
  tertiaryBody2: 'tertiaryBody1',
};

/** A text of the server with bold parts. */
export const MarkdownBoldText = ({
  copy,
  regularVariant = 'primaryBody2',
  ...props
}: MarkdownBoldTextProps) => (
  <Text {...props} variant={regularVariant}>
    {copy.split('**').map((part, index) =>
      index % 2 ? (
        <Text key={part} variant={bold[regularVariant]} color="inherit">
          {part}
        </Text>
      ) : (
        part
      ),
    )}
  </Text>
);
