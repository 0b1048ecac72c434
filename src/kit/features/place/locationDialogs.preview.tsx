import { useState } from 'react';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { useZipCodeValidation } from '@/kit/core/form/validation/zipCodeValidation';
import { LocationDialog } from './LocationDialog';
import { SetLocationDialog } from './SetLocationDialog';

const found = { city: 'Bellevue', state: 'WA', zipCode: '98004' };
const initialValues = { zipCode: '62701' };

const places = {
  'Set location': async () => found,
  'Set location, which can’t be found': () => Promise.reject(new Error('Refused')),
};

const deliveryMethods = [
  { label: 'Local + Shipping', value: 'all', selected: true },
  { label: 'Local pickup', subLabel: 'Meet the seller', value: 'local' },
  { label: 'Shipping', value: 'shipping' },
];
const distances = ['5 miles', '10 miles', '30 miles'].map((label) => ({
  label,
  value: label,
  selected: label === '10 miles',
}));

const searchLabel = 'Where to search';

function Search() {
  const [open, setOpen] = useState(false);
  const [place, setPlace] = useState(found);
  return (
    <>
      <Button onClick={() => setOpen(true)}>{searchLabel}</Button>
      <LocationDialog
        {...place}
        open={open}
        onClose={() => setOpen(false)}
        deliveryMethods={deliveryMethods}
        distances={distances}
        onGetLocationByGeolocation={places['Set location, which can’t be found']}
        onGetLocationByZipCode={async ({ zipCode }) => ({ city: 'Springfield', state: 'IL', zipCode })}
        onSetLocation={setPlace}
        onSubmit={() => undefined}
      />
    </>
  );
}

function Dialogs() {
  const [open, setOpen] = useState<string>();
  const close = () => setOpen(undefined);
  const validationSchema = useZipCodeValidation();
  return Object.entries(places).map(([name, getLocation]) => (
    <Box key={name}>
      <Button onClick={() => setOpen(name)}>{name}</Button>
      <SetLocationDialog
        open={open === name}
        onClose={close}
        onSubmit={close}
        initialValues={initialValues}
        validationSchema={validationSchema}
        getLocation={getLocation}
      />
    </Box>
  ));
}

export const preview = {
  title: 'Places in dialogs',
  Component: () => (
    <>
      <Dialogs />
      <Search />
    </>
  ),
};
