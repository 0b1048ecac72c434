import { Box } from '../Box';
import { Spinner } from '../Spinner';

/** Spinner with room of its own, which stays. The spinner doesn't: out of sight it would cost as much. */
export const ListFooter = ({ isLoading }: { isLoading: boolean }) => (
  <Box cx={{ height: 72, justifyContent: 'center' }}>{isLoading && <Spinner />}</Box>
);
