export const CARS_AND_TRUCK_CATEGORY_PREFIX = '5.1';

const NON_SHIPPABLE_CATEGORY_PREFIXES = [CARS_AND_TRUCK_CATEGORY_PREFIX, '5.2', '5.3', '5.4', '5.5', '5.6'];

type CategoryId = string | null | undefined;

/** Whether this is the category of the prefix or lies below it. Whole levels count: "5.12" doesn't lie in "5.1". */
export const categoryIdMatchesPrefix = (categoryId: CategoryId, prefix: string) =>
  categoryId === prefix || Boolean(categoryId?.startsWith(`${prefix}.`));

export const isCarsAndTrucks = (categoryId: CategoryId) =>
  categoryIdMatchesPrefix(categoryId, CARS_AND_TRUCK_CATEGORY_PREFIX);

export const isCategoryANonShippableCategory = (categoryId: CategoryId) =>
  NON_SHIPPABLE_CATEGORY_PREFIXES.some((prefix) => categoryIdMatchesPrefix(categoryId, prefix));
