import { useEffect } from 'react';
import { useIntl } from 'react-intl';
import { StyleSheet } from 'react-native';
import { PhoenixPostFlowScreenNames } from '@/domain/ai-posting/phoenixNames';
import { usePhoenixAnalytics } from '@/domain/ai-posting/usePhoenixAnalytics';
import { CAMERA_PHOTO_DIRECTORY } from '@/domain/photos/full-screen-camera/photoTools';
import { LDCameraRoll } from '@/domain/photos/LDCameraRoll';
import { Screen } from '@/frame/Screen';
import { useAndroidBackButton } from '@/frame/useAndroidBackButton';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { withProvider } from '@/frame/withProvider';
import { Box } from '@/kit/core/Box';
import { useConfirmationDialogIfNeeded } from '@/kit/core/dialog/useConfirmationDialogIfNeeded';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { PhoenixInvalidCategoryScreen } from './blocked/PhoenixInvalidCategoryScreen';
import { PhoenixProhibitedContent } from './blocked/PhoenixProhibitedContent';
import { PhoenixCamera } from './camera/PhoenixCamera';
import { isValidDraft } from './form/isValidDraft';
import { usePhoenixPostFlow } from './PhoenixPostFlowContext';
import { PhoenixProvider } from './PhoenixProvider';
import { phoenixPostFlowMessages as messages } from './phoenixPostFlow.messages';
import { PhoenixBottomSheet } from './sheet/PhoenixBottomSheet';
import { PostItemSuccessBottomSheet } from './success/PostItemSuccessBottomSheet';

const screenName = PhoenixPostFlowScreenNames.PostFlowScreen;

const forgetPhotos = () => void LDCameraRoll.deletePhotosAt(CAMERA_PHOTO_DIRECTORY).catch(() => undefined);

/** Posts a listing camera first: the photos fill in the form below. */
function PhoenixPostFlow() {
  useScreenEvents(screenName);
  const { formatMessage } = useIntl();
  const { item, postedListing, resetItem, clearCategory } = usePhoenixPostFlow();
  const { sendAbortEvent } = usePhoenixAnalytics();
  const { openConfirmationDialogIfNeeded } = useConfirmationDialogIfNeeded();
  const closeScreen = useCloseScreen();
  useEffect(() => forgetPhotos, []);

  const leave = () =>
    openConfirmationDialogIfNeeded({
      description: formatMessage(messages.discard),
      hasChanged: isValidDraft(item),
      onConfirm: () => {
        sendAbortEvent(item, screenName);
        closeScreen();
      },
    });
  useAndroidBackButton(() => {
    leave();
    return true;
  });

  const blocked =
    (item.prohibited && <PhoenixProhibitedContent onClose={resetItem} />) ??
    (item.invalidCategory && <PhoenixInvalidCategoryScreen onClose={clearCategory} />);
  return (
    <Screen name={screenName} edges={[]} disableKeyboardAvoidance StatusBarProps={statusBar}>
      <PhoenixCamera onClose={leave} />
      {item.images.length > 0 && !postedListing && <PhoenixBottomSheet />}
      {blocked && <Box cx={StyleSheet.absoluteFill}>{blocked}</Box>}
      {postedListing && <PostItemSuccessBottomSheet listing={postedListing} onClose={() => closeScreen()} />}
    </Screen>
  );
}

const statusBar = { barStyle: 'light-content', backgroundColor: '#000000' } as const;

export const PhoenixPostFlowScreen = withProvider(PhoenixPostFlow, PhoenixProvider);
