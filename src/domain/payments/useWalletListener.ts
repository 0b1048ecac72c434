import { useApolloClient } from '@apollo/client/react';
import { useEffect, useEffectEvent, useState } from 'react';
import { createQueue } from '@/platform/createQueue';
import { type OperatingSystem, OS } from '@/platform/device/os';
import type { Wallet } from '@/platform/services/wallets';
import { useHasAuthTokens } from '@/state/session/session';
import { selectHasAuthTokens } from '@/state/slices/auth';
import { store } from '@/state/store';
import { addEWallet, removeEWallet } from './eWallets';
import type { EWalletType } from './eWalletType';

interface WalletUse {
  wallet: Wallet;
  type: EWalletType;
  system: OperatingSystem;
  canPay: (state: number) => boolean;
  /** Undecided wallet: nobody knows yet whether it can pay, so what the server has stays. */
  isUndecided?: (state: number) => boolean;
}

/** The phone's wallet is one of the user's payment methods while it can pay, and no longer. */
export function useWalletListener({ wallet, type, system, canPay, isUndecided }: WalletUse) {
  const client = useApolloClient();
  const isLoggedIn = useHasAuthTokens();
  // Wallet changes run one at a time: two quick ones would both miss the wallet and add it twice.
  const [inTurn] = useState(createQueue);

  const apply = useEffectEvent((state: number) => {
    if (isUndecided?.(state)) return;
    inTurn(async () => {
      if (!selectHasAuthTokens(store.getState())) return;
      await (canPay(state) ? addEWallet(client, type) : removeEWallet(client, type));
      wallet.updateServerState(state);
    }).catch(() => {
      // Failed wallet changes are made up for by the next state.
    });
  });

  useEffect(() => {
    if (OS !== system) return undefined;
    wallet.getState().then(
      (state) => apply(state),
      () => undefined,
    );
    return wallet.onState((state) => apply(state));
  }, [isLoggedIn, system, wallet]);

  useEffect(() => {
    if (OS === system) wallet.initialize();
  }, [system, wallet]);
}
