import { breakLabel } from './AccountBadge';

it.each([
  ['Phone', 'Phone'],
  ['Super shipper', 'Super\nshipper'],
  ['Replies very quickly', 'Replies very\nquickly'],
  ['Always on time here', 'Always on\ntime here'],
])('breaks "%s" into lines that fit below the picture', (label, lines) => {
  expect(breakLabel(label)).toBe(lines);
});
