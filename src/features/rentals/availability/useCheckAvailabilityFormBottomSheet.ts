import { useState } from 'react';

/** Whether the request to a leasing agent is open. */
export function useCheckAvailabilityFormBottomSheet() {
  const [open, setOpen] = useState(false);
  return { open, onOpen: () => setOpen(true), onClose: () => setOpen(false) };
}
