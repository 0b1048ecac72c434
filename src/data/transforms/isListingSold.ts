import { ListingState } from '@/graphql/generated/schema';

export const isListingSold = (state: string | null | undefined) => state === ListingState.Sold;
