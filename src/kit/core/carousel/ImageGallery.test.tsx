import { fireEvent, render, screen } from '@testing-library/react-native';
import { IntlProvider } from 'react-intl';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { announce } from '@/platform/screen/announce';
import { ImageGallery, type ImageGalleryProps } from './ImageGallery';

jest.useFakeTimers();
jest.mock('@/platform/screen/announce', () => ({ announce: jest.fn() }));

const images = ['Front', 'Back', 'Label'].map((alt) => ({
  detail: { src: `https://photos.test/${alt}`, alt },
  thumb: { src: `https://photos.test/${alt}-small`, alt: `Show ${alt}` },
}));

const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 47, bottom: 34, left: 0, right: 0 },
};

const gallery = (props: Partial<ImageGalleryProps>) => (
  <SafeAreaProvider initialMetrics={metrics}>
    <IntlProvider locale="en">
      <ImageGallery open images={images} pagination="thumbnails" {...props} />
    </IntlProvider>
  </SafeAreaProvider>
);

it('opens at the given picture or at the last one, and says which is shown', () => {
  const onClose = jest.fn();
  render(gallery({ slideIndexOnOpen: 2, onClose }));
  expect(announce).toHaveBeenLastCalledWith('Image 3. Label', 'polite');

  fireEvent.press(screen.getByRole('button', { name: 'Show Back' }));
  expect(announce).toHaveBeenLastCalledWith('Image 2. Back', 'polite');
  fireEvent.press(screen.getByRole('button', { name: 'Close' }), 'press');
  expect(onClose).toHaveBeenLastCalledWith(1, expect.anything(), 'closeClick');

  screen.rerender(gallery({ open: false }));
  screen.rerender(gallery({}));
  expect(screen.getByRole('button', { name: 'Show Back' })).toBeSelected();
  expect(announce).toHaveBeenCalledTimes(2);
  screen.rerender(gallery({ open: false }));
  screen.rerender(gallery({ slideIndexOnOpen: 0 }));
  expect(announce).toHaveBeenLastCalledWith('Image 1. Front', 'polite');
});
