/** The sizes that Google's ads have names for. */
export const GooglePredefinedAdSize = {
  GADADSIZEBANNER: { value: { width: 320, height: 50 } },
  GADADSIZEMEDIUMRECTANGLE: { value: { width: 300, height: 250 } },
  /** Fluid ads are as high as their content. */
  GADADSIZEFLUID: { value: { width: -3, height: 0 } },
} as const;
