import { Box } from '../Box';
import { Button } from '../Button';
import { EmptyState } from '../EmptyState';
import { Heart } from '../icons/Heart';
import { ErrorBoundaryFallback } from './ErrorBoundaryFallback';
import { ErrorState } from './ErrorState';
import { ForbiddenRequestScreen } from './ForbiddenRequestScreen';

const lostConnection = Object.assign(new Error('Network request failed'), { errorType: 'connection' });
const tryAgain = { onPress: () => {} };
const texts = {
  saved: 'Nothing saved yet',
  savedHint: 'Tap the heart on a listing, and you will find it here again.',
  browse: 'Browse listings',
};

export const preview = {
  title: 'Empty and error states',
  Component: () => (
    <>
      <EmptyState
        icon={<Heart fontSize="large" color="primary" />}
        title={texts.saved}
        description={texts.savedHint}
        actions={<Button variant="primary">{texts.browse}</Button>}
      />
      <ErrorState actions={[tryAgain]} />
      <ErrorState error={lostConnection} actions={[tryAgain]} />
      <ErrorState
        variant="exception"
        icon="warning"
        title="Verify your phone to continue"
        description="Before you can send a message, please verify your mobile number."
        actions={[{ label: 'Dismiss', variant: 'secondary' }, { label: 'Verify phone' }]}
      />
      <Box cx={{ height: 480 }}>
        <ErrorBoundaryFallback clearError={() => {}} />
      </Box>
      <Box cx={{ height: 480 }}>
        <ForbiddenRequestScreen
          errorCode="UNAVAIL_GEO"
          title="Not here yet"
          description="Lindora is not available in your country."
          actions={[{ label: 'Learn more', actionPath: 'https://lindora.test/help' }]}
        />
      </Box>
    </>
  ),
};
