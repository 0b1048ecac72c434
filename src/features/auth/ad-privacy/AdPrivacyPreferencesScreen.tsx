import { useIntl } from 'react-intl';
import { AccountScreenNames, AdvertisingPreferencesScreenElement } from '@/analytics/account/accountNames';
import { LDAccountAnalyticsController } from '@/analytics/account/LDAccountAnalyticsController';
import { AnalyticsToggleValues } from '@/analytics/uiEvent';
import { useLogOnce } from '@/analytics/useLogOnce';
import { useAdsPreferences } from '@/domain/ads/useAdsPreferences';
import { useSettingsWebViewLinks } from '@/domain/session/useSettingsWebViewLinks';
import { LDScreen } from '@/frame/LDScreen';
import { usePresentError } from '@/frame/usePresentError';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { Link } from '@/kit/core/Link';
import { Text } from '@/kit/core/Text';
import { LDActionClose } from '@/kit/native/icons/LDActionClose';
import { LDMargin } from '@/kit/native/LDMargin';
import { LDNavigationBar } from '@/kit/native/LDNavigationBar';
import { LDScrollView } from '@/kit/native/LDScrollView';
import { LDStack } from '@/kit/native/LDStack';
import { LDText } from '@/kit/native/LDText';
import { LDCommonNavs } from '@/navigation/LDCommonNavs';
import { LDNavigation } from '@/navigation/LDNavigation';
import { authMessages } from '../auth.messages';
import { adPrivacyMessages as messages } from './adPrivacy.messages';
import { OptOutRow } from './OptOutRow';

const { CCPAOptOut, PPIDOptOut } = AdvertisingPreferencesScreenElement;
const { trackAdvertisingSettingsShowEvent, trackAdvertisingSettingsToggleEvent } =
  LDAccountAnalyticsController;

/** Lets people forbid what ads would do with their data. */
export function AdPrivacyPreferencesScreen() {
  const { formatMessage } = useIntl();
  const { LindoraPrivacy } = useSettingsWebViewLinks();
  const presentError = usePresentError();
  const { adsPreferences, loadingCCPA, loadingPPID, shouldShowCCPA, setOptOutCCPA, setOptOutPPID } =
    useAdsPreferences();
  const { optOutCCPA, optOutPPID } = adsPreferences;
  const isWithoutId = optOutCCPA || optOutPPID;
  useLogOnce(() => trackAdvertisingSettingsShowEvent(PPIDOptOut));
  useLogOnce(() => trackAdvertisingSettingsShowEvent(CCPAOptOut), shouldShowCCPA);

  const change =
    (element: AdvertisingPreferencesScreenElement, save: (isOn: boolean) => Promise<void>) =>
    (isOn: boolean) => {
      trackAdvertisingSettingsToggleEvent(
        element,
        isOn ? AnalyticsToggleValues.On : AnalyticsToggleValues.Off,
      );
      save(isOn).catch((error) => presentError({ error }));
    };

  return (
    <LDScreen safeAreaMode="top" screenName={AccountScreenNames.AdvertisingPreferences}>
      <LDNavigationBar
        title={formatMessage(messages.title)}
        leftItems={[
          {
            icon: LDActionClose,
            accessibilityLabel: formatMessage(commonActions.close),
            suffixTestID: '.close',
            pressHandler: () => LDNavigation.goBack(),
          },
        ]}
        baseTestID="ad-preferences-screen"
      />
      <LDScrollView>
        <LDMargin direction="column" marginStep={4}>
          <LDStack direction="column" childSeparationStep={8}>
            <Text>
              {formatMessage(messages.subtitle)}{' '}
              <Link
                variant="inherit"
                onClick={() =>
                  LDCommonNavs.presentWebView(LindoraPrivacy, formatMessage(authMessages.privacyPolicy))
                }
              >
                {formatMessage(messages.subtitleLink)}
              </Link>
            </Text>
            <LDStack direction="column" childSeparationStep={4}>
              {shouldShowCCPA && (
                <OptOutRow
                  label={formatMessage(messages.ccpaToggle)}
                  isOn={optOutCCPA}
                  loading={loadingCCPA}
                  onChange={change(CCPAOptOut, setOptOutCCPA)}
                  baseTestID="ad-preferences-screen.ccpa"
                >
                  <LDText textType="secondaryBody2" color="secondary">
                    {formatMessage(optOutCCPA ? messages.ccpaOn : messages.ccpaOff)}
                  </LDText>
                </OptOutRow>
              )}
              <OptOutRow
                label={formatMessage(messages.ppidToggle)}
                isOn={isWithoutId}
                disabled={optOutCCPA}
                loading={loadingPPID}
                onChange={change(PPIDOptOut, setOptOutPPID)}
                baseTestID="ad-preferences-screen.ppid"
              >
                {optOutCCPA && (
                  <LDText textType="secondaryBody2" color="secondary">
                    {formatMessage(messages.ppidByCcpa)}
                  </LDText>
                )}
                <LDText textType="secondaryBody2" color="secondary">
                  {formatMessage(isWithoutId ? messages.ppidOn : messages.ppidOff)}
                </LDText>
              </OptOutRow>
            </LDStack>
          </LDStack>
        </LDMargin>
      </LDScrollView>
    </LDScreen>
  );
}
