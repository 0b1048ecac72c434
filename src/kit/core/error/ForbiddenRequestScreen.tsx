import { useEffect, useState } from 'react';
import { useIntl } from 'react-intl';
import { logEvent } from '@/analytics/logEvent';
import type { ForbiddenError } from '@/data/errors/useForbiddenError';
import { Box } from '../Box';
import { Button } from '../Button';
import { EmptyState } from '../EmptyState';
import { MapEmptyState } from '../icons/MapEmptyState';
import { Quillot } from '../Quillot';
import { makeStyles } from '../theme/makeStyles';
import { useInAppBrowser } from '../useInAppBrowser';
import { forbiddenRequestMessages as messages } from './error.messages';

export interface ForbiddenRequestScreenProps extends ForbiddenError {
  testId?: string;
}

/** Buttons wait at first: the screen appears under a finger that was meant for another one. */
const UNTIL_BUTTONS_WORK = 2000;

/** Takes the place of the whole app while the server refuses to serve it. The server says what can be done. */
export function ForbiddenRequestScreen({
  testId,
  title,
  description,
  errorCode = 'BLOCK_REQ',
  actions = [],
}: ForbiddenRequestScreenProps) {
  const { formatMessage } = useIntl();
  const { showInBrowser } = useInAppBrowser();
  const styles = useStyles();
  const [isReady, setIsReady] = useState(false);

  useEffect(() => {
    const timer = setTimeout(() => setIsReady(true), UNTIL_BUTTONS_WORK);
    return () => clearTimeout(timer);
  }, []);

  useEffect(() => {
    logEvent('blocked_request', { error_type: errorCode, description });
  }, [errorCode, description]);

  return (
    <Box testId={testId} cx={styles.root}>
      <EmptyState
        icon={
          errorCode === 'UNAVAIL_GEO' ? <MapEmptyState cx={styles.map} /> : <Quillot variant="notfound" />
        }
        headingComponent="h1"
        title={title || formatMessage(messages.title)}
        description={description || formatMessage(messages.description)}
        actions={actions.map(
          ({ label, actionPath }) =>
            label &&
            actionPath && (
              <Button
                key={label}
                variant="primary"
                testId={testId && `${testId}Button`}
                disabled={!isReady}
                onClick={() => showInBrowser(actionPath)}
              >
                {label}
              </Button>
            ),
        )}
      />
    </Box>
  );
}

const useStyles = makeStyles(({ palette }) => ({
  /** Above the outline of Home, which covers the screen until there is something to see. */
  root: { flex: 1, zIndex: 1, justifyContent: 'center', backgroundColor: palette.background.default },
  map: { width: 144, height: 144 },
}));
