import { notFound } from '../../errors';
import { html } from '../../pages/html';
import { page } from '../../pages/page';
import type { Listing } from './listing';

const ISSUES: Record<string, string> = {
  accidents: 'One accident with minor damage was reported.',
  salvages: 'The car was once declared a total loss.',
};

/** The page of the company that looks up a car's past. */
export function vehicleReport(listing: Listing | undefined): Response {
  const { vehicle } = listing ?? {};
  if (!vehicle?.history) throw notFound('There is no report about this vehicle.');
  const found = vehicle.history.map((issue) => html`<li>${ISSUES[issue] ?? issue}</li>`);
  return page(
    `${vehicle.year} ${vehicle.make} ${vehicle.model}`,
    html`<p>VIN ${vehicle.vin}, ${vehicle.miles.toLocaleString('en-US')} miles</p>
      <ul>${found.length > 0 ? found : html`<li>No accidents, no total loss.</li>`}</ul>`,
  );
}
