import { PortalHost } from '@gorhom/portal';
import { act, screen, userEvent } from '@testing-library/react-native';
import { useRef, useState } from 'react';
import { PermissionHelper } from '@/domain/permissions/PermissionHelper';
import { LDCameraRoll } from '@/domain/photos/LDCameraRoll';
import type { CameraRollPhoto } from '@/domain/photos/useCameraRoll';
import { openScreen } from '@/domain/testing/openScreen';
import { ScreenBelowSheets } from '@/kit/core/sheet/ScreenBelowSheets';
import { LDButton } from '@/kit/native/LDButton';
import { setPermission } from '@/platform/permissions/permissionService.web';
import { CheckResult } from '@/platform/permissions/permissions';
import type { CameraViewProps } from '@/platform/photos/CameraView';
import { pressBack } from '@/platform/screen/back.web';
import { ImagePickerModal, type ImagePickerModalHandle } from './ImagePickerModal';

const user = userEvent.setup();

const mockTakePicture = jest.fn(async () => 'file:///raw.jpg');
let mockView: CameraViewProps;
jest.mock('@/platform/photos/CameraView', () => {
  const { useImperativeHandle } = jest.requireActual('react');
  return {
    hasFlash: () => true,
    CameraView: (props: CameraViewProps) => {
      mockView = props;
      useImperativeHandle(props.ref, () => ({ takePicture: mockTakePicture }));
      return null;
    },
  };
});

const onComplete = jest.fn();

function Owner({ limit }: { limit: number }) {
  const picker = useRef<ImagePickerModalHandle>(null);
  const [photos, setPhotos] = useState<CameraRollPhoto[]>([]);
  return (
    <>
      <ScreenBelowSheets>
        <LDButton title="Open" onClick={() => void picker.current?.open()} />
        <ImagePickerModal
          ref={picker}
          portal="here"
          directoryPath="photos"
          limit={limit}
          loading={false}
          selectedPhotos={photos}
          onSelectPhoto={(photo) => setPhotos([...photos, photo])}
          onComplete={onComplete}
        />
      </ScreenBelowSheets>
      <PortalHost name="here" />
    </>
  );
}

async function open(limit: number) {
  await openScreen(() => <Owner limit={limit} />);
  await user.press(screen.getByText('Open'));
}

async function openCamera(limit: number) {
  await open(limit);
  await user.press(await screen.findByText('Take photo'));
  act(() => mockView.onReady());
}

const press = (name: string) => user.press(screen.getByRole('button', { name }));

beforeEach(() => {
  onComplete.mockClear();
  setPermission('android.permission.READ_MEDIA_IMAGES', 'granted');
  setPermission('android.permission.CAMERA', 'granted');
  const copy = { uri: 'file:///photos/1.jpg', width: 4, height: 3 };
  jest.spyOn(LDCameraRoll, 'saveToCameraRoll').mockImplementation(async () => ({ ...copy, id: 'taken' }));
});

test('a single photo is chosen by one press, or by one shot', async () => {
  await open(1);
  await user.press(await screen.findByRole('button', { name: 'Photo 2' }));
  expect(onComplete).toHaveBeenLastCalledWith(expect.objectContaining({ id: 'sample-2', isStored: true }));
  expect(screen.queryByTestId('PreviewList')).not.toBeOnTheScreen();

  await openCamera(1);
  await press('Take photo');
  expect(onComplete).toHaveBeenLastCalledWith(expect.objectContaining({ id: 'taken', isStored: false }));
});

test('several photos stand in a row until people are done; a press shows one in full', async () => {
  await openCamera(2);
  expect(screen.getByText('Cover photo')).toBeOnTheScreen();
  mockTakePicture.mockRejectedValueOnce(new Error('Busy'));
  await press('Take photo');
  expect(screen.queryByTestId('PreviewListItem')).not.toBeOnTheScreen();
  await press('Take photo');
  await user.press(screen.getByTestId('PreviewListItem'));
  expect(screen.getByTestId('Preview')).toBeOnTheScreen();
  act(() => void pressBack());
  expect(screen.queryByTestId('Preview')).not.toBeOnTheScreen();
  expect(onComplete).not.toHaveBeenCalled();

  await press('Done');
  expect(onComplete).toHaveBeenCalledWith(undefined);
  act(() => void pressBack());
  expect(screen.queryByTestId('Camera')).not.toBeOnTheScreen();
});

test('who doesn’t share their photos can take one', async () => {
  jest.spyOn(PermissionHelper, 'checkAndRequestPermission').mockResolvedValueOnce(CheckResult.DENIED);
  await open(1);
  expect(await screen.findByTestId('CaptureButton')).toBeOnTheScreen();
});
