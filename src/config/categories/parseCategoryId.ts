/** The ids of a category's levels, the first level first: "5.12.3" gives 5, 12 and 3. */
export const parseCategoryId = (categoryId: string | null | undefined) =>
  categoryId ? categoryId.split('.') : [];
