import type { TransportError } from '@/data/errors/toClientError';
import { Box } from '@/kit/core/Box';
import { ErrorState } from '@/kit/core/error/ErrorState';
import { useForwardRef } from '@/kit/core/hooks/useForwardRef';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { WebView, type WebViewHandle, type WebViewProps } from '@/platform/other-apps/WebView';

/** What a phone says of pages that didn't load: they are asked for again once the connection is back. */
const notLoaded: TransportError = {
  name: 'PageError',
  message: 'The page could not be loaded',
  errorType: 'connection',
};

/** A page of the web that can be asked for again where it couldn't be loaded. */
export function WebPage({ ref, ...props }: Omit<WebViewProps, 'failure'>) {
  const styles = useStyles();
  const view = useForwardRef<WebViewHandle>(ref);
  return (
    <WebView
      {...props}
      ref={view}
      failure={
        <Box cx={styles.failure}>
          <ErrorState
            error={notLoaded}
            actions={[{ isRetry: true, onPress: () => view.current?.reload() }]}
          />
        </Box>
      }
    />
  );
}

const useStyles = makeStyles(({ palette }) => ({
  failure: {
    position: 'absolute',
    inset: 0,
    justifyContent: 'center',
    backgroundColor: palette.background.default,
  },
}));
