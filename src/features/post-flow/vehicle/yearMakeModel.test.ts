import { getYearMakeModel } from './yearMakeModel';

test('knows a vehicle by year, make and model together', () => {
  const vehicle = { year: '2015', make: 'Ford', model: 'Focus' };
  expect(getYearMakeModel({ vehicleDetails: { ...vehicle, color: 'red' } })).toEqual(vehicle);
  expect(getYearMakeModel({ vehicleDetails: { ...vehicle, model: '' } })).toBeUndefined();
});
