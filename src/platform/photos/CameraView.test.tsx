import { act, render } from '@testing-library/react-native';
import type { CameraViewProps as NativeProps } from 'expo-camera';
import { createRef } from 'react';
import type { CameraHandle } from './CameraView';

let mockCamera: NativeProps | undefined;
const mockTakePicture = jest.fn();

jest.mock('expo-camera', () => {
  const { useEffect, useImperativeHandle } = jest.requireActual('react');
  return {
    CameraView: (props: NativeProps & { ref: unknown }) => {
      useImperativeHandle(props.ref, () => ({ takePictureAsync: mockTakePicture }), []);
      useEffect(() => {
        mockCamera = props;
        return () => {
          mockCamera = undefined;
        };
      });
      return null;
    },
  };
});

// The phone's own file; tests otherwise get the browser's.
const { CameraView } = jest.requireActual<typeof import('./CameraView')>('./CameraView.tsx');

test('the phone has its camera back while nobody looks, but not in the middle of a photo', async () => {
  const ref = createRef<CameraHandle>();
  const view = (isActive: boolean) => (
    <CameraView ref={ref} position="back" flash="off" isActive={isActive} onReady={jest.fn()} />
  );
  const { rerender } = render(view(true));
  act(() => mockCamera?.onCameraReady?.());

  let answer = (_: { uri: string }) => {};
  mockTakePicture.mockReturnValue(new Promise((resolve) => (answer = resolve)));
  let photo: Promise<string> | undefined;
  act(() => {
    photo = ref.current?.takePicture();
  });
  rerender(view(false));
  expect(mockCamera).toBeDefined();
  await act(async () => answer({ uri: 'file:///photo.jpg' }));
  expect(await photo).toBe('file:///photo.jpg');
  expect(mockCamera).toBeUndefined();

  // The new camera would never answer before it is open.
  rerender(view(true));
  await expect(ref.current?.takePicture()).rejects.toThrow('not open');
  expect(mockTakePicture).toHaveBeenCalledTimes(1);
});

test('a camera that never opens, or says why not, counts as missing', () => {
  jest.useFakeTimers();
  const onMissing = jest.fn();
  render(<CameraView position="back" flash="off" isActive onReady={jest.fn()} onMissing={onMissing} />);
  act(() => jest.runAllTimers());
  expect(onMissing).toHaveBeenCalledTimes(1);

  render(<CameraView position="back" flash="off" isActive onReady={jest.fn()} onMissing={onMissing} />);
  act(() => mockCamera?.onCameraReady?.());
  act(() => jest.runAllTimers());
  expect(onMissing).toHaveBeenCalledTimes(1);

  act(() => mockCamera?.onMountError?.({ message: 'Camera could not be started' }));
  expect(onMissing).toHaveBeenCalledTimes(2);
  jest.useRealTimers();
});
