import { useState } from 'react';
import { useGetLinkPreviewsQuery } from '@/graphql/generated/link-previews';
import { findLinks } from '@/kit/core/content/findLinks';
import { useTextAfterPause } from '@/kit/core/hooks/useTextAfterPause';

const NONE: never[] = [];

/** Web addresses in a text: nothing else leaves the device while somebody is still writing. */
const addressesIn = (text: string) =>
  findLinks(text)
    .filter(({ address }) => address?.startsWith('http'))
    .map((part) => part.text)
    .join(' ');

/** Link previews for a text, asked for once somebody stops typing for so many milliseconds. */
export function useLinkPreview(delay: number, initialText = '') {
  const [addresses, setAddresses] = useState(() => addressesIn(initialText));
  const settled = useTextAfterPause(addresses, delay) ?? '';
  const { data, loading } = useGetLinkPreviewsQuery({ variables: { text: settled }, skip: !settled });
  return {
    checkInput: (text: string) => setAddresses(addressesIn(text)),
    linkPreviews: (addresses && data?.linkPreviews) || NONE,
    loading: addresses !== '' && (addresses !== settled || loading),
  };
}
