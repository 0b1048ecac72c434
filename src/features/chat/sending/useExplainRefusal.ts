import { useNavigation } from '@react-navigation/native';
import { toClientError } from '@/data/errors/toClientError';
import { LDCommonNavs } from '@/navigation/LDCommonNavs';

/**
 * Says why the server doesn't take a message, if that has answered at all: trying again would end the same way.
 * Whoever has left the chat meanwhile finds the message there.
 */
export function useExplainRefusal() {
  const navigation = useNavigation();
  return (error: unknown) => {
    const hasAnswered = Boolean(toClientError(error)?.graphQLErrors.length);
    if (hasAnswered && navigation.isFocused()) LDCommonNavs.presentError({ error });
  };
}
