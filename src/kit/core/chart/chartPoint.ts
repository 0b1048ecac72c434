export interface ChartPoint {
  xCoordinate: Date | number | string;
  /** One value for each series. */
  yCoordinates: readonly number[];
}
