import { useIntl } from 'react-intl';
import { IMAGE_BINARY_BASE64 } from '@/config/searchParameters';
import { LdAnalyticsDebug } from '@/data/errors/LdAnalyticsDebug';
import { useImageSearch } from '@/domain/feed/useImageSearch';
import type { CameraPhoto } from '@/domain/photos/full-screen-camera/CameraPhoto';
import { FullScreenCamera } from '@/domain/photos/full-screen-camera/FullScreenCamera';
import { base64FromPhoto, cropPhoto } from '@/domain/photos/full-screen-camera/photoTools';
import { LDCameraRoll } from '@/domain/photos/LDCameraRoll';
import { imageSearchMessages as messages } from '@/domain/search/image/imageSearch.messages';
import { useImageSearchAnalytics } from '@/domain/search/image/useImageSearchAnalytics';
import { useItemFeedNavigation } from '@/domain/search/useItemFeedNavigation';
import { Screen } from '@/frame/Screen';
import { usePresentError } from '@/frame/usePresentError';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { useSingleAction } from '@/kit/core/hooks/useSingleAction';
import { CloseOutlined } from '@/kit/core/icons/CloseOutlined';
import { ActionIcon } from '@/kit/core/screen/ActionIcon';
import { useTheme } from '@/kit/core/theme/useTheme';
import { LDNavigation } from '@/navigation/LDNavigation';
import { ImageSearchRoute } from '@/navigation/routes/search';
import { useOpenOnTop } from '@/navigation/useOpenOnTop';
import { useRouteParams } from '@/navigation/useRouteParams';

const NAME = ImageSearchRoute.ImageSearch;

/** Searches for things that look like a photo. */
export function ImageSearchScreen() {
  const { searchId } = useRouteParams<{ searchId: string }>();
  const { formatMessage } = useIntl();
  const { alwaysLight } = useTheme().palette.common;
  const { cameraRollEnabled, imageResolution } = useImageSearch();
  const { navigateToItemsSearchFeed } = useItemFeedNavigation();
  const analytics = useImageSearchAnalytics();
  const openOnTop = useOpenOnTop();
  const presentError = usePresentError();
  useScreenEvents(NAME);

  const { run: search } = useSingleAction(async ([photo]: CameraPhoto[]) => {
    if (!photo) return;
    const { full, square } = photo;
    const files = [full, square];
    const region = { x: 0, y: 0, width: square.width, height: square.height };
    try {
      const thumbnail = await cropPhoto(square, region, imageResolution);
      files.push(thumbnail);
      const picture = await base64FromPhoto(thumbnail);
      openOnTop(() => navigateToItemsSearchFeed(searchId, { [IMAGE_BINARY_BASE64]: picture }));
    } catch (error) {
      LdAnalyticsDebug.logError(error, 'Error creating thumbnail');
      presentError({ error });
    }
    // Files of the photo aren't needed any more: the search holds the picture itself.
    for (const { path } of files) LDCameraRoll.deletePhotoAtUrl(path).catch(LdAnalyticsDebug.logError);
  });

  return (
    <Screen
      name={NAME}
      edges={['left', 'right']}
      disableKeyboardAvoidance
      StatusBarProps={{ barStyle: 'light-content' }}
      cx={{ backgroundColor: '#000000' }}
    >
      <FullScreenCamera
        disableCameraRoll={!cameraRollEnabled}
        HeaderProps={{
          title: formatMessage(messages.title),
          rightAction: (
            <ActionIcon
              align="right"
              aria-label={formatMessage(messages.close)}
              onClick={() => LDNavigation.goBack()}
              testId="closeButton"
            >
              <CloseOutlined htmlColor={alwaysLight} />
            </ActionIcon>
          ),
        }}
        onSelectImage={search}
        onPhotoTaken={() => analytics.logTakePhotoClicked(searchId)}
        onCameraRollPhotoSelected={() => analytics.logCameraRollPhotoClicked(searchId)}
        onCameraPermissionRequest={(isGranted) =>
          isGranted
            ? analytics.logCameraPermissionAccepted(searchId)
            : analytics.logCameraPermissionDeclined(searchId)
        }
        onCameraRollPermissionRequest={(isGranted) =>
          isGranted
            ? analytics.logCameraRollPermissionAccepted(searchId)
            : analytics.logCameraRollPermissionDeclined(searchId)
        }
      />
    </Screen>
  );
}
