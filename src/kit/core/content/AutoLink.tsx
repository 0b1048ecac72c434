import { Link, type LinkProps } from '../Link';
import { Text, type TextProps } from '../Text';
import { findLinks } from './findLinks';

export interface AutoLinkProps {
  text: string;
  /** Makes phone numbers links too. */
  phone?: boolean;
  textProps?: Omit<TextProps, 'children'>;
  linkProps?: Pick<LinkProps, 'color' | 'cx'>;
  /** Gets the address of a pressed link. Others wrote it: open it with `openLink`. */
  onLinkPress: (address: string) => void;
  testId?: string;
}

/** A text from people, in which web and mail addresses can be pressed. */
export const AutoLink = ({
  text,
  phone = false,
  textProps,
  linkProps,
  onLinkPress,
  testId,
}: AutoLinkProps) => (
  <Text {...textProps} testId={testId}>
    {findLinks(text, { phones: phone }).map((part) => {
      const { address } = part;
      if (!address) return part.text;
      return (
        <Link key={part.start} variant="inherit" {...linkProps} onClick={() => onLinkPress(address)}>
          {part.text}
        </Link>
      );
    })}
  </Text>
);
