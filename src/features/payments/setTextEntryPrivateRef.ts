import type { LDInputHandle } from '@/kit/native/LDInput';

/** As the `ref` of a field: keeps card numbers and identity data out of the pictures in bug reports. */
export const setTextEntryPrivateRef = (field: LDInputHandle | null) => field?.setPrivate();
