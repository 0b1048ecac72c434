const MAKES: Readonly<Record<string, readonly string[]>> = {
  Ford: ['Escape', 'F-150', 'Focus', 'Mustang'],
  Honda: ['Accord', 'Civic', 'CR-V', 'Fit'],
  Subaru: ['Forester', 'Impreza', 'Outback'],
  Toyota: ['Camry', 'Corolla', 'Prius', 'RAV4', 'Tacoma'],
  Volkswagen: ['Golf', 'Jetta', 'Passat'],
};

const NEWEST_YEAR = 2026;
const YEARS = 30;
const VARIANTS = ['Base', 'Sport', 'Limited'];

/** Changes whenever the catalogue does. */
const SYNC_TOKEN = 'catalogue-1';

const vehicleMakes = Object.entries(MAKES).map(([name, models]) => ({
  name,
  vehicleModels: models.map((model) => ({ name: model })),
}));
const vehicleYears = Array.from({ length: YEARS }, (_, index) => ({
  name: String(NEWEST_YEAR - index),
  vehicleMakes,
}));

export const readCatalogue = (syncToken: string | null | undefined) =>
  syncToken === SYNC_TOKEN
    ? { syncToken, noChange: true, vehicleYears: null }
    : { syncToken: SYNC_TOKEN, noChange: false, vehicleYears };

/** The ids say which vehicle they belong to. */
export const findTrims = (year: string, make: string, model: string) =>
  MAKES[make]?.includes(model)
    ? VARIANTS.map((trim) => ({
        name: trim,
        vehicles: ['Automatic', 'Manual'].map((gearbox) => ({
          id: [year, make, model, trim, gearbox].join('_').replaceAll(' ', ''),
          name: `${trim} ${gearbox.toLowerCase()}`,
        })),
      }))
    : [];

const option = (key: string, label: string, selected = false) => ({ key, label, selected });

export const findFeatures = (variantId: string) =>
  variantId
    ? [
        {
          label: 'Comfort',
          options: [
            option('air_conditioning', 'Air conditioning', true),
            option('heated_seats', 'Heated seats', variantId.includes('Limited')),
            option('sunroof', 'Sunroof'),
          ],
        },
        {
          label: 'Safety',
          options: [
            option('abs', 'Anti-lock brakes', true),
            option('backup_camera', 'Backup camera'),
            option('blind_spot', 'Blind spot warning'),
          ],
        },
      ]
    : [];
