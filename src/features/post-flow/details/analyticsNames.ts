/** How the rows that every listing or vehicle has are called in the reports. */
export const HardCodedMetaDataAnalyticsNames = {
  Category: 'category',
  SubCategory: 'subCategory',
  Condition: 'condition',
  Description: 'description',
  YMM: 'ymm',
  Trim: 'trim',
  Options: 'options',
  Mileage: 'miles',
  TitleStatus: 'titleStatus',
  Vin: 'vin',
  Color: 'color',
} as const;
