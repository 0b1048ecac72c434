import { useNavigation, usePreventRemove } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { useIntl } from 'react-intl';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useErrorLogger } from '@/data/errors/useErrorLogger';
import { WebPage } from '@/frame/webview/WebPage';
import { Box } from '@/kit/core/Box';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { CloseOutlined } from '@/kit/core/icons/CloseOutlined';
import { ActionIcon } from '@/kit/core/screen/ActionIcon';
import { ScreenHeader } from '@/kit/core/screen/ScreenHeader';
import { BottomSheet, type BottomSheetHandle } from '@/kit/core/sheet/BottomSheet';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useTheme } from '@/kit/core/theme/useTheme';
import { detailMessages as messages } from './detail.messages';
import { useServiceDetailContext } from './ServiceDetailContext';
import { ThumbtackLogo } from './ThumbtackLogo';

interface ServiceDetailWebViewProps {
  open: boolean;
  onClose: () => void;
  testId?: string;
}

const WHOLE_SCREEN = ['100%'];

/** The partner's own page about a provider, over the whole screen. It is loaded anew each time. */
export function ServiceDetailWebView({
  open,
  onClose,
  testId = 'ServiceDetailWebView',
}: ServiceDetailWebViewProps) {
  const { formatMessage } = useIntl();
  const sheet = useRef<BottomSheetHandle>(null);
  useEffect(() => {
    if (open) sheet.current?.expand();
    else sheet.current?.close();
  }, [open]);

  const navigation = useNavigation();
  // A browser's "Back" would take the service along with the page.
  usePreventRemove(open, ({ data: { action } }) => {
    if (action.type === 'GO_BACK') onClose();
    else navigation.dispatch(action);
  });

  return (
    <BottomSheet
      ref={sheet}
      // The sheet stays in place, without a portal: the page needs to know the service.
      portal={false}
      backdrop={false}
      index={-1}
      snapPoints={WHOLE_SCREEN}
      enableDynamicSizing={false}
      topInset={0}
      disableHandle
      handleComponent={null}
      enableContentPanningGesture={false}
      enablePanDownToClose={false}
      onChange={(index) => {
        // The back key closes it too.
        if (index < 0 && open) onClose();
      }}
      aria-label={formatMessage(messages.poweredByThumbtack)}
    >
      {open && <PartnerPage onClose={onClose} testId={testId} />}
    </BottomSheet>
  );
}

function PartnerPage({ onClose, testId }: { onClose: () => void; testId: string }) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { alwaysDark } = useTheme().palette.common;
  const { logWebviewError } = useServiceDetailWebView();
  const { businessName, iframeUrl } = useServiceDetailContext().service;
  return (
    <Box cx={[styles.root, useSafeAreaPadding()]}>
      <ScreenHeader
        gutter
        align="center"
        variant="secondary"
        cx={styles.header}
        title={
          <Box cx={styles.title}>
            <ThumbtackLogo htmlColor={alwaysDark} />
            <Text variant="secondaryBody1" cx={{ color: alwaysDark }}>
              {formatMessage(messages.poweredByThumbtack)}
            </Text>
          </Box>
        }
        rightAction={
          <ActionIcon
            align="right"
            aria-label={formatMessage(commonActions.close)}
            onClick={onClose}
            testId={`${testId}Close`}
          >
            <CloseOutlined htmlColor={alwaysDark} />
          </ActionIcon>
        }
      />
      <WebPage
        source={{ uri: iframeUrl ?? '' }}
        title={businessName ?? ''}
        injectedObject={{ iframeUrl }}
        scrollEnabled={false}
        onMessage={onClose}
        onHttpError={logWebviewError}
      />
    </Box>
  );
}

function useSafeAreaPadding() {
  const { top, bottom, left, right } = useSafeAreaInsets();
  return { paddingTop: top, paddingBottom: bottom, paddingLeft: left, paddingRight: right };
}

function useServiceDetailWebView() {
  const { logError } = useErrorLogger();
  return {
    logWebviewError: (url: string) =>
      logError(Object.assign(new Error('Failed to load Thumbtack webview'), { url })),
  };
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  root: { flex: 1, backgroundColor: palette.background.default },
  header: { backgroundColor: palette.common.alwaysLight },
  title: { flexDirection: 'row', alignItems: 'center', gap: spacing(1) },
}));
