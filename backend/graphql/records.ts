import type { Category } from '../modules/categories/categoryTree';
import type { Listing } from '../modules/listings/listing';
import type { Person } from '../people/person';

/**
 * Types that are answered with a record of the backend's own. Resolvers of the type read the rest from it, for
 * every operation alike.
 */
export interface Records {
  User: Person;
  UserProfile: Person;
  UserAccount: Person;
  UserCapabilities: Person;
  Listing: Listing;
  CategoryTaxonomyNode: Category;
}
