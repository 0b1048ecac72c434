import { useNavigation } from '@react-navigation/native';
import { GraphGQLErrorParser } from '@/data/errors/GraphGQLErrorParser';
import { LDCommonNavs } from '@/navigation/LDCommonNavs';

/** Error code of a server that has failed, not refused: another try can work. */
const SERVER_FAULT = 'INTERNAL_SERVER_ERROR';

/**
 * Says why the server refuses a message, as trying again would end the same way. Whoever has left the chat meanwhile
 * finds the message there.
 */
export function useExplainRefusal() {
  const navigation = useNavigation();
  return (error: unknown) => {
    const { code } = GraphGQLErrorParser(error);
    if (code && code !== SERVER_FAULT && navigation.isFocused()) LDCommonNavs.presentError({ error });
  };
}
