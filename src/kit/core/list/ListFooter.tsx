import { Spinner } from '../Spinner';

export const ListFooter = () => <Spinner cx={{ height: 72 }} />;
