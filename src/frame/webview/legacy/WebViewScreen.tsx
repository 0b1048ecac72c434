import { useIntl } from 'react-intl';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Box } from '@/kit/core/Box';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { ActionIcon } from '@/kit/core/screen/ActionIcon';
import { BAR_TEXT_GROWTH } from '@/kit/core/screen/barTextGrowth';
import { ScreenHeader } from '@/kit/core/screen/ScreenHeader';
import { screenMessages } from '@/kit/core/screen/screen.messages';
import { Text } from '@/kit/core/Text';
import { useTheme } from '@/kit/core/theme/useTheme';
import { LDActionClose } from '@/kit/native/icons/LDActionClose';
import { LDSVG } from '@/kit/native/LDSVG';
import { type TextColor, useColorForTextColor } from '@/kit/native/theme/textColors';
import { LDNavigation } from '@/navigation/LDNavigation';
import { LDUrlUtilities } from '@/navigation/url/LDUrlUtilities';
import { useRequiredRouteParams } from '@/navigation/useRouteParams';
import { getLDNavigationBackIcon } from '../../headerButtons';
import { LDScreen } from '../../LDScreen';
import { formatUrl } from '../formatUrl';
import type { LDWebViewProps } from './getWebviewProps';
import { LDWebView } from './LDWebView';
import { LDWebViewAPI, useWebViewContext } from './LDWebViewAPI';

interface HeaderProps {
  headerBackgroundColor?: keyof ReturnType<typeof useTheme>['palette']['common'];
  textAndIconTint?: TextColor;
}

/** Receipts, and what follows when somebody takes a payment back. */
const RECEIPTS = [
  /^\/api\/shippingreceipts\/payments\/\d+\/cancel/,
  /\/payments\/receipt\/\d+/,
  /\/payments\/\d+\/receipt$/,
];

/** The marketplace's pages with the app's headers. Its parameters come from `getWebviewProps`. */
export function WebViewScreen() {
  const params = useRequiredRouteParams<LDWebViewProps & HeaderProps>('source', 'baseUrl');
  if (!params) return null;
  const { headerBackgroundColor, textAndIconTint, ...given } = params;
  const webViewProps = {
    ...given,
    baseUrl: formatUrl(given.baseUrl),
    source: { ...given.source, uri: formatUrl(given.source.uri) },
  };
  return (
    <LDScreen screenName="WebViewScreen" safeAreaMode="none">
      <LDWebViewAPI webViewProps={webViewProps}>
        <Header headerBackgroundColor={headerBackgroundColor} textAndIconTint={textAndIconTint} />
        <LDWebView {...webViewProps} />
      </LDWebViewAPI>
    </LDScreen>
  );
}

function Header({ headerBackgroundColor = 'rorazodOrura', textAndIconTint = 'alwaysDark' }: HeaderProps) {
  const { formatMessage } = useIntl();
  const { top } = useSafeAreaInsets();
  const backgroundColor = useTheme().palette.common[headerBackgroundColor];
  const color = useColorForTextColor(textAndIconTint);
  const { title, currentUri, canGoBack, goBack } = useWebViewContext();
  const path = LDUrlUtilities.urlFromString(currentUri).pathname;
  // Behind a receipt lies the payment, which nobody should make twice.
  const leadsBack = canGoBack() && !RECEIPTS.some((receipt) => receipt.test(path));
  return (
    <Box cx={{ backgroundColor, paddingTop: top }}>
      <ScreenHeader
        gutter
        variant="secondary"
        align="center"
        title={
          <Text
            component="h1"
            align="center"
            numberOfLines={2}
            maxFontSizeMultiplier={BAR_TEXT_GROWTH}
            cx={{ color }}
            testId="web-view.title"
          >
            {title}
          </Text>
        }
        leftAction={
          <ActionIcon
            leadsBack
            align="left"
            aria-label={formatMessage(leadsBack ? screenMessages.back : commonActions.close)}
            onClick={leadsBack ? goBack : () => LDNavigation.goBack()}
            testId="web-view.back-button"
          >
            <LDSVG localSVG={leadsBack ? getLDNavigationBackIcon() : LDActionClose} tint={textAndIconTint} />
          </ActionIcon>
        }
      />
    </Box>
  );
}
