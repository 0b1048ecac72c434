export const CarsAndTrucksAttributeEntryPoints = () => null;
