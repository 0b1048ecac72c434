import { useGetListingDetail } from './useGetListingDetail';

/** Whose item it is; nothing until that is known. */
export function useGetItemOwnerByListingId(listingId: string | undefined): string | undefined {
  const { data } = useGetListingDetail(listingId ?? '', false);
  const id = data?.listing?.owner?.id;
  return id ? String(id) : undefined;
}
