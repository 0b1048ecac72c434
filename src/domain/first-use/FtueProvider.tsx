import { createContext, type PropsWithChildren, use } from 'react';
import { type FtueDictionaryFragment, useFtueDictionaryQuery } from '@/graphql/generated/app';
import { useAppStateActive } from '@/platform/device/appState';
import { useAuthUserLoggedInEffect } from '@/state/session/sessionChanges';

type FtueFlag = Exclude<keyof FtueDictionaryFragment, '__typename'>;

type FtueContextValue = {
  /** Flag values: the fallback holds until the server has answered; a flag that it leaves empty is off. */
  getValue: (flag: FtueFlag, fallback?: boolean) => boolean;
  fetchFtueDictionary: () => void;
};

const FtueContext = createContext<FtueContextValue>({
  getValue: (_flag, fallback = false) => fallback,
  fetchFtueDictionary: () => {},
});

/** Whether the user is new here, has posted yet, and which banners and takeovers they have switched off. */
export const useProviderFtue = () => use(FtueContext);

export function FtueProvider({ children }: PropsWithChildren) {
  // First-use flags come with the app's state at the start; only later they are asked for alone.
  const { data, refetch } = useFtueDictionaryQuery({ fetchPolicy: 'cache-only' });
  const dictionary = data?.ftueDictionary;

  const fetchFtueDictionary = () => {
    refetch().catch(() => {});
  };
  useAuthUserLoggedInEffect(fetchFtueDictionary);
  useAppStateActive(fetchFtueDictionary);

  const getValue = (flag: FtueFlag, fallback = false) =>
    dictionary?.[flag] === undefined ? fallback : Boolean(dictionary[flag]);

  return <FtueContext value={{ getValue, fetchFtueDictionary }}>{children}</FtueContext>;
}
