import { Text, type TextProps } from '@/kit/core/Text';

export interface AddressProps extends Pick<TextProps, 'variant' | 'color' | 'align' | 'cx' | 'testId'> {
  address: {
    street?: string | null;
    city?: string | null;
    state?: string | null;
    zipCode?: string | null;
    /** Whole address as one text, used when its parts are missing. */
    formattedAddress?: string | null;
  };
}

const join = (separator: string, parts: (string | null | undefined)[]) =>
  parts.filter(Boolean).join(separator);

/** A postal address in its usual two lines. */
export function Address({ address, ...props }: AddressProps) {
  const { street, city, state, zipCode, formattedAddress } = address;
  const town = join(', ', [city, join(' ', [state, zipCode])]);
  return <Text {...props}>{join('\n', [street, town]) || formattedAddress}</Text>;
}
