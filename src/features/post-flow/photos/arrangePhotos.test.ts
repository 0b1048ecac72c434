import { photoFiles } from '@/platform/photos/photoFiles';
import { arrangePhotos, listPhotos } from './arrangePhotos';

const photo = (id: string) => ({ id, uri: `file:///${id}.jpg`, isStored: true });
const [lamp, shade, cable] = [photo('lamp'), photo('shade'), photo('cable')];
const square = { ...photo('square'), uri: 'file:///lamp.jpg-square' };
const edits = { rotation: 0, scale: 2, offset: { x: 0, y: 0 }, uri: lamp.uri };
const current = {
  coverPhotoOriginal: lamp,
  coverPhotoSquare: square,
  coverPhotoEdits: edits,
  photos: [shade, cable],
};

beforeEach(() => {
  jest.spyOn(photoFiles, 'measure').mockResolvedValue([400, 300]);
  jest
    .spyOn(photoFiles, 'crop')
    .mockImplementation(async (uri) => ({ uri: `${uri}-square`, width: 300, height: 300 }));
});

test('another photo becomes the cover with a square of its own, and none is lost', async () => {
  const arranged = { ...current, ...(await arrangePhotos([shade, lamp, cable], current, 'folder')) };
  expect(listPhotos(arranged)).toEqual([shade, lamp, cable]);
  expect(arranged.coverPhotoSquare).toMatchObject({ uri: 'file:///shade.jpg-square' });
  expect(arranged.coverPhotoEdits).toBeUndefined();
});

test('the same cover keeps the square that its seller has cut', async () => {
  const arranged = { ...current, ...(await arrangePhotos([lamp, cable], current, 'folder')) };
  expect(arranged).toEqual({ ...current, photos: [cable] });
});

test('without photos nothing of the cover stays', async () => {
  const arranged = { ...current, ...(await arrangePhotos([], current, 'folder')) };
  expect(listPhotos(arranged)).toEqual([]);
  expect(arranged.coverPhotoSquare).toBeUndefined();
});
