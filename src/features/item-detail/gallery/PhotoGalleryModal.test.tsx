import { act, screen, userEvent } from '@testing-library/react-native';
import { createListing } from '@/domain/testing/createListing';
import { openScreen } from '@/domain/testing/openScreen';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { PhotoGalleryModal } from './PhotoGalleryModal';

const photos = createListing().photos ?? [];
const wait = (time: number) => act(() => new Promise((resolve) => setTimeout(resolve, time)));

test('begins at the tapped photo, tells the page which one is shown, and leaves before it acts', async () => {
  const shown = jest.fn();
  const makeOffer = jest.fn(() => expect(screen.queryByText('1 / 2')).not.toBeOnTheScreen());
  await openScreen(PhotoGalleryModal, {
    route: LDNavigableRoute.PhotoGalleryModal,
    params: { photos, startIndex: 1, dismissedOnIndex: shown, dismissedWithMakeOffer: makeOffer },
  });
  expect(screen.getByText('2 / 2')).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: 'Ask' })).not.toBeOnTheScreen();

  const user = userEvent.setup();
  await user.press(screen.getByRole('button', { name: 'Photo 1 of 2' }));
  expect(screen.getByText('1 / 2')).toBeOnTheScreen();
  expect(shown.mock.calls).toEqual([[0]]);

  await user.press(screen.getByRole('button', { name: 'Make offer' }));
  await wait(700);
  expect(makeOffer).toHaveBeenCalledTimes(1);
});
