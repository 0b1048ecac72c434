import { AutoLink } from './content/AutoLink';
import { Link } from './Link';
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
const message = 'I can come at five. Call 206-555-0123, or see www.lindora.test for more.';
const links = { on: 'A link', off: 'A link that leads nowhere now' };
const nothing = () => undefined;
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
      <Link onClick={nothing}>{links.on}</Link>
      <Link disabled onClick={nothing}>
        {links.off}
      </Link>
      <AutoLink phone text={message} onLinkPress={nothing} />
    </>
  ),
};
