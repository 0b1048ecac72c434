/** Ways to improve listings; each value is the name of its part in the server's answer. */
export const InsightsCategory = {
  AddBrand: 'addBrand',
  Promote: 'promote',
  AddImages: 'addImages',
} as const;
export type InsightsCategory = (typeof InsightsCategory)[keyof typeof InsightsCategory];

/** Categories in the order shown. */
export const insightsCategories = Object.values(InsightsCategory);
