import { defineMessage } from 'react-intl';

type Provider = { provider: string };

export const vehicleHistoryTitleMessage = defineMessage({
  id: 'listings.ItemVehicleHistory.vehicleHistoryReportTitle',
  defaultMessage: 'Vehicle history report',
  description: 'Heading of what a company has found out about the past of a car',
});

export const hasSalvageRecordMessage = defineMessage<Provider>({
  id: 'listings.ItemVehicleHistory.hasSalvageRecord',
  defaultMessage: '{provider} found a salvage record',
  description: 'The car was once declared a total loss',
});

export const noSalvageRecordMessage = defineMessage<Provider>({
  id: 'listings.ItemVehicleHistory.noSalvageRecord',
  defaultMessage: '{provider} did not find a salvage record',
  description: 'The car was never declared a total loss',
});

export const hasAccidentsMessage = defineMessage<Provider & { accidents: number }>({
  id: 'listings.ItemVehicleHistory.hasAccidents',
  defaultMessage: '{provider} found {accidents} {accidents, plural, one {accident} other {accidents}}',
  description: 'How many accidents of the car are known',
});

export const noAccidentsMessage = defineMessage({
  id: 'listings.ItemVehicleHistory.noAccidents',
  defaultMessage: 'No accidents reported',
  description: 'No accident of the car is known',
});

export const buyReportMessage = defineMessage<Provider & { price: string }>({
  id: 'listings.ItemVehicleHistory.buyReportLink',
  defaultMessage: 'Buy {provider} report for {price}',
  description: 'Leads to the page on which the whole report can be bought',
});

export const buyReportLabelMessage = defineMessage<Provider & { price: string }>({
  id: 'listings.ItemVehicleHistory.buyReportAriaLabel',
  defaultMessage: 'Link opens in new Tab/Window. Buy {provider} report for {price}',
  description: 'The same for screen readers, which also say where it leads',
});

export const historyByMessage = defineMessage<Provider & { date: string }>({
  id: 'listings.ItemVehicleHistory.historyBy',
  defaultMessage: 'Vehicle history data provided by {provider} on {date}.',
  description: 'Who has looked up the past of a car, and when',
});

export const openReportMessage = defineMessage<Provider>({
  id: 'listings.ItemVehicleHistory.openReport',
  defaultMessage: 'Open the {provider} report',
  description: 'Spoken name of the logo of the company that reports on the past of a car',
});
