import { changeVehicle } from './changeVehicle';
import { formatMileageInput, formatVIN, isValidVIN } from './vehicleInputs';

const focus = { year: '2015', make: 'Ford', model: 'Focus', trimId: '7', features: ['abs'], color: 'red' };

test('keeps trim and features only for the same vehicle', () => {
  expect(changeVehicle(focus, '2015', 'Ford', 'Focus')).toEqual(focus);
  expect(changeVehicle(focus, '2015', 'Ford', 'Mustang')).toMatchObject({
    model: 'Mustang',
    color: 'red',
    trimId: undefined,
    features: undefined,
  });
  // Closed half way: the other year has no make yet.
  expect(changeVehicle(focus, '2016')).toBeUndefined();
  expect(changeVehicle({}, '2016', 'Ford')).toBeUndefined();
});

test('writes miles and numbers of vehicles as they are read', () => {
  expect([formatMileageInput('81000 mi'), formatMileageInput('x'), formatMileageInput('123456789')]).toEqual([
    '81,000',
    '',
    '1,234,567',
  ]);
  expect(formatVIN('1hg cm826 33a004352')).toBe('1HGCM82633A004352');
  expect([isValidVIN(formatVIN('1HGCM82633A004352')), isValidVIN(formatVIN('OIQ1'))]).toEqual([true, false]);
});
