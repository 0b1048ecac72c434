import { useAnnouncement } from '../hooks/useAnnouncement';
import { Text, type TextProps } from '../Text';
import { useRepeatedRefusal } from './useRepeatedRefusal';

interface ErrorTextProps extends Omit<TextProps, 'children' | 'color'> {
  /** The refusal; without one nothing is drawn. */
  children: string | false | null | undefined;
}

/** A refusal in red. It is said, too: whoever can't see it would press in vain. */
export function ErrorText({ children, ...props }: ErrorTextProps) {
  useAnnouncement(children || undefined);
  useRepeatedRefusal(children);
  return children ? (
    <Text variant="tertiaryBody2" {...props} color="error">
      {children}
    </Text>
  ) : null;
}
