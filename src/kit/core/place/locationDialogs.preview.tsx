import { useState } from 'react';
import { Box } from '../Box';
import { Button } from '../Button';
import { useZipCodeValidation } from '../form/validation/zipCodeValidation';
import { SetLocationDialog } from './SetLocationDialog';

const found = { city: 'Bellevue', state: 'WA', zipCode: '98004' };
const initialValues = { zipCode: '62701' };

const places = {
  'Set location': async () => found,
  'Set location, which can’t be found': () => Promise.reject(new Error('Refused')),
};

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

export const preview = { title: 'Places in dialogs', Component: Dialogs };
