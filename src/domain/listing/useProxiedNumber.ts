import { useRef } from 'react';
import { useCreateProxyNumberMutation } from '@/graphql/generated/autos';
import { selectSessionUserId } from '@/state/session/sessionUserId';
import { useAppSelector } from '@/state/store';

/** Proxy number, asked for once. It forwards to a dealer for a while: neither side learns the other's own. */
export function useProxiedNumber(listingId: string) {
  const buyerId = useAppSelector(selectSessionUserId) ?? '';
  const [createProxyNumber] = useCreateProxyNumberMutation();
  const known = useRef<string>(undefined);
  return {
    getProxiedNumber: async (sellerId: number | string): Promise<string | undefined> => {
      if (known.current) return known.current;
      const data = { buyerId, sellerId: String(sellerId), listingId };
      const answer = await createProxyNumber({ variables: { data } });
      known.current = answer.data.createProxyNumber.proxyNumber ?? undefined;
      return known.current;
    },
  };
}
