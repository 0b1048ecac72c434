/** Streets of the home town. */
export const STREETS = [
  'Main St',
  'Maple St',
  'Market St',
  'Mill Race Ct',
  'Monroe St',
  'Oak Grove Ave',
  'Orchard Rd',
  'Cherry Rd',
  'Depot Ave',
  'Edwards St',
  'Lincoln Ave',
  'Shoreline Dr',
  'Spring St',
  'Washington St',
];

/** The house that an address begins with: "12 Main St Springfield, IL". */
export function findHouse(address: string) {
  const [, number, rest = ''] = /^(\d+)\s+(.*)$/.exec(address.trim()) ?? [];
  const street = STREETS.find((name) => rest.toLowerCase().startsWith(name.toLowerCase()));
  return number && street ? { number, street } : undefined;
}
