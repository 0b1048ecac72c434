import type { PublicProfileQuery } from '@/graphql/generated/profiles';

/** Profile of a person or business, as everybody may know it. */
export type PublicProfile = NonNullable<PublicProfileQuery['publicProfile']>;
