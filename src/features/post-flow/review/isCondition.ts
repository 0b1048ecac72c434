import { ListingCondition } from '@/graphql/generated/schema';

const conditions: readonly string[] = Object.values(ListingCondition);

/** Whether the server's text names a condition that the app has words for. */
export const isCondition = (text: string | null): text is ListingCondition => conditions.includes(text ?? '');
