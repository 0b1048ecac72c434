import { Box } from '../Box';
import { Spinner } from '../Spinner';

/** Keeps the spinner's room while nothing loads: one that turns out of sight costs as much as one in sight. */
export const ListFooter = ({ isLoading }: { isLoading: boolean }) => (
  <Box cx={{ height: 72, justifyContent: 'center' }}>{isLoading && <Spinner />}</Box>
);
