import { useApolloClient } from '@apollo/client/react';
import { type PropsWithChildren, useEffect, useEffectEvent } from 'react';
import { useBottomSheetModal } from '@/kit/core/sheet/BottomSheetModalProvider';

/** Delay of the upgrade check: by then the app state knows of newer versions, which saves a request. */
const SETTLING_TIME = 1500;

/** Asks once per start whether this version of the app may or must be replaced. */
export function LDAppUpgrade({ children }: PropsWithChildren) {
  const client = useApolloClient();
  const { show } = useBottomSheetModal();

  const check = useEffectEvent(async () => {
    const { offerUpgrade } = await import('@/features/app-upgrade/offerUpgrade');
    await offerUpgrade(client, show);
  });
  useEffect(() => {
    const timer = setTimeout(() => check().catch(() => undefined), SETTLING_TIME);
    return () => clearTimeout(timer);
  }, []);

  return children;
}
