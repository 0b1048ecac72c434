import type { GoogleDisplayAdFragment } from '@/graphql/generated/ad-tiles';

/** What the backend says about an ad that the networks are asked for. */
export type GoogleDisplayAd = Omit<GoogleDisplayAdFragment, '__typename'>;
