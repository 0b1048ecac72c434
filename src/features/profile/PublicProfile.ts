import type { PublicProfileQuery } from '@/graphql/generated/profiles';

/** What everybody may know of a person or business. */
export type PublicProfile = NonNullable<PublicProfileQuery['publicProfile']>;
