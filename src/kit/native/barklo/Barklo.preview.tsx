import { Barklo } from './Barklo';

export const preview = { title: 'Barklo', Component: () => <Barklo /> };
