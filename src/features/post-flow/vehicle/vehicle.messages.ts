import { defineMessage, defineMessages, type MessageDescriptor } from 'react-intl';

const row = 'Row of the details of a vehicle for sale';

export const vehicleMessages = defineMessages({
  yearMakeModel: {
    id: 'post-flow.autos.year-make-model',
    defaultMessage: 'Year, make, and model',
    description: row,
  },
  year: { id: 'post-flow.autos.year', defaultMessage: 'Year', description: 'Step of choosing a vehicle' },
  make: { id: 'post-flow.autos.make', defaultMessage: 'Make', description: 'Step of choosing a vehicle' },
  model: { id: 'post-flow.autos.model', defaultMessage: 'Model', description: 'Step of choosing a vehicle' },
  trim: { id: 'post-flow.autos.trim', defaultMessage: 'Trim', description: row },
  trimFailed: {
    id: 'post-flow.unable-to-load-trim',
    defaultMessage: 'The trims couldn’t be loaded.',
    description: 'Appears for a moment',
  },
  noTrims: {
    id: 'post-flow.autos.vehicles-not-found',
    defaultMessage: 'No trims found for this vehicle.',
    description: 'In place of an empty list',
  },
  features: { id: 'post-flow.autos.features', defaultMessage: 'Features', description: row },
  noFeatures: {
    id: 'post-flow.autos.features-not-found',
    defaultMessage: 'No features found for this vehicle.',
    description: 'In place of an empty list',
  },
  mileage: { id: 'post-flow.autos.mileage.title', defaultMessage: 'Mileage', description: row },
  mileageHint: {
    id: 'post-flow.autos.mileage.hint',
    defaultMessage: '0',
    description: 'Stands in the empty field for the miles that a vehicle has been driven',
  },
  color: { id: 'post-flow.autos.color.title', defaultMessage: 'Color', description: row },
  titleStatus: { id: 'post-flow.autos.title.title-status', defaultMessage: 'Title status', description: row },
  vin: { id: 'post-flow.autos.vin.title', defaultMessage: 'VIN', description: row },
  vinHelp: {
    id: 'post-flow.autos.vin.helper-msg-vin',
    defaultMessage:
      'The vehicle identification number has 17 characters. You’ll find it on the dashboard and in the papers.',
    description: 'Below the field for the number of a vehicle',
  },
  vinInvalid: {
    id: 'post-flow.autos.vin.error-msg-invalid-vin',
    defaultMessage: 'This isn’t a complete VIN.',
    description: 'Below the field for the number of a vehicle',
  },
  noYears: {
    id: 'year-make-model-screen.year-title',
    defaultMessage: 'No such year',
    description: 'When a search in the years of vehicles finds nothing',
  },
  noMakes: {
    id: 'year-make-model-screen.make-title',
    defaultMessage: 'No such make',
    description: 'When a search in the makes of vehicles finds nothing',
  },
  noMakesHelp: {
    id: 'year-make-model-screen.make-subtitle',
    defaultMessage: 'Check the spelling, or choose another year.',
    description: 'When a search in the makes of vehicles finds nothing',
  },
  noModels: {
    id: 'year-make-model-screen.model-title',
    defaultMessage: 'No such model',
    description: 'When a search in the models of vehicles finds nothing',
  },
  noModelsHelp: {
    id: 'year-make-model-screen.model-subtitle',
    defaultMessage: 'Check the spelling, or choose another make.',
    description: 'When a search in the models of vehicles finds nothing',
  },
});

export const noYearsHelpMessage = defineMessage<{ year: number }>({
  id: 'year-make-model-screen.year-subtitle',
  defaultMessage: 'Enter a year up to {year, number, ::group-off}.',
  description: 'When a search in the years of vehicles finds nothing',
});

export const featureCountMessage = defineMessage<{ count: number }>({
  id: 'post-flow.autos.selected',
  defaultMessage: '{count, plural, one {# feature} other {# features}} selected',
  description: 'How many features of a vehicle are chosen',
});

const color = 'Color of a vehicle';

export const vehicleColors: Record<string, MessageDescriptor> = defineMessages({
  black: { id: 'post-flow.autos.color.black', defaultMessage: 'Black', description: color },
  gray: { id: 'post-flow.autos.color.gray', defaultMessage: 'Gray', description: color },
  white: { id: 'post-flow.autos.color.white', defaultMessage: 'White', description: color },
  beige: { id: 'post-flow.autos.color.beige', defaultMessage: 'Beige', description: color },
  red: { id: 'post-flow.autos.color.red', defaultMessage: 'Red', description: color },
  pink: { id: 'post-flow.autos.color.pink', defaultMessage: 'Pink', description: color },
  purple: { id: 'post-flow.autos.color.purple', defaultMessage: 'Purple', description: color },
  blue: { id: 'post-flow.autos.color.blue', defaultMessage: 'Blue', description: color },
  green: { id: 'post-flow.autos.color.green', defaultMessage: 'Green', description: color },
  yellow: { id: 'post-flow.autos.color.yellow', defaultMessage: 'Yellow', description: color },
  orange: { id: 'post-flow.autos.color.orange', defaultMessage: 'Orange', description: color },
  brown: { id: 'post-flow.autos.color.brown', defaultMessage: 'Brown', description: color },
  gold: { id: 'post-flow.autos.color.gold', defaultMessage: 'Gold', description: color },
  silver: { id: 'post-flow.autos.color.silver', defaultMessage: 'Silver', description: color },
  other: { id: 'post-flow.autos.color.other', defaultMessage: 'Other', description: color },
});

const status = 'What the status of a vehicle’s papers means';

export const titleStatusDescriptions: Record<string, MessageDescriptor> = defineMessages({
  clean: {
    id: 'post-flow.autos.title.values.clean.desc',
    defaultMessage: 'Never declared a total loss',
    description: status,
  },
  rebuilt: {
    id: 'post-flow.autos.title.values.rebuilt.desc',
    defaultMessage: 'Repaired after a total loss, and inspected',
    description: status,
  },
  salvage: {
    id: 'post-flow.autos.title.values.salvage.desc',
    defaultMessage: 'Declared a total loss',
    description: status,
  },
  missing: {
    id: 'post-flow.autos.title.values.missing.desc',
    defaultMessage: 'There is no title at hand',
    description: status,
  },
  lien: {
    id: 'post-flow.autos.title.values.lien.desc',
    defaultMessage: 'A loan on the vehicle isn’t paid off',
    description: status,
  },
});
