import { Box } from '@/kit/core/Box';
import { ErrorState } from '@/kit/core/error/ErrorState';
import { useForwardRef } from '@/kit/core/hooks/useForwardRef';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { WebView, type WebViewHandle, type WebViewProps } from '@/platform/other-apps/WebView';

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
          <ErrorState actions={[{ onPress: () => view.current?.reload() }]} />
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
