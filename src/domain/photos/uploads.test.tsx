import { act } from '@testing-library/react-native';
import { useContext } from 'react';
import { openScreen, server } from '@/domain/testing/openScreen';
import { GeneratePhotoUuidsDocument } from '@/graphql/generated/photos';
import { network } from '@/platform/network/network';
import { photoFiles } from '@/platform/photos/photoFiles';
import { LDPhotoUploadContext, LDPhotoUploadProvider } from './LDPhotoUploadProvider';

const photos = Array.from({ length: 10 }, (_, index) => `file:///${index + 1}.jpg`);

/** Fails for photos that it holds. */
const stuck = new Set<string>();
const sent: string[] = [];
const upload = jest.fn(async (_place: string, uri: string, uuid: string) => {
  // The last ones arrive first.
  await new Promise((resolve) => setTimeout(resolve, 100 - Number.parseInt(uuid, 10)));
  if (network.current()?.isConnected === false || stuck.has(uri)) throw new Error('Connection lost');
  sent.push(uri);
});

let uploads: React.ContextType<typeof LDPhotoUploadContext>;
function Reader() {
  uploads = useContext(LDPhotoUploadContext);
  return null;
}

let places = 0;
const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

beforeEach(async () => {
  jest.useFakeTimers();
  upload.mockClear();
  stuck.clear();
  sent.length = 0;
  places = 0;
  jest.spyOn(photoFiles, 'isCopy').mockReturnValue(true);
  server.answer(GeneratePhotoUuidsDocument, ({ numberOfPhotos }) => ({
    generateS3PhotoUuids: Array.from({ length: numberOfPhotos }, () => {
      places += 1;
      return { uuid: `${places}`, location: `https://storage.test/${places}` };
    }),
  }));
  await openScreen(() => (
    <LDPhotoUploadProvider uploader={upload}>
      <Reader />
    </LDPhotoUploadProvider>
  ));
});
afterEach(() => {
  network.pretendOffline(false);
  jest.useRealTimers();
  jest.restoreAllMocks();
});

function start() {
  const result = uploads.uploadPhotos(photos);
  result.catch(() => undefined);
  return result;
}

test('the ids come in the order of the photos, whichever arrives first', async () => {
  const result = start();
  await wait(50);
  expect(uploads.uploading).toBe(true);
  await wait(1000);
  expect(sent[0]).toBe('file:///10.jpg');
  await expect(result).resolves.toEqual(photos.map((_, index) => `${index + 1}`));
  expect(uploads.uploading).toBe(false);
});

test('photos that lose the connection go out when it is back, to new places', async () => {
  const result = start();
  await wait(94);
  network.pretendOffline(true);
  await wait(10_000);
  const arrived = sent.length;
  expect(arrived).toBeGreaterThan(0);
  expect(arrived).toBeLessThan(10);
  network.pretendOffline(false);
  await wait(1000);
  const ids = await result;
  expect(new Set(ids).size).toBe(10);
  expect(sent).toHaveLength(10);
  expect(places).toBe(20 - arrived);
});

test('what can’t be sent is named, and the next try sends only that', async () => {
  stuck.add('file:///3.jpg').add('file:///7.jpg');
  const result = start();
  await wait(10_000);
  await expect(result).rejects.toMatchObject({ explanation: { title: 'Photos 3, 7 couldn’t be sent' } });

  stuck.clear();
  const next = start();
  await wait(1000);
  expect(new Set(await next).size).toBe(10);
  expect(sent).toHaveLength(10);
});

test('a photo that gets nowhere is given up after two minutes', async () => {
  upload.mockImplementationOnce(() => new Promise(() => {}));
  const result = uploads.uploadPhotos(['file:///1.jpg']);
  result.catch(() => undefined);
  await wait(120_000);
  await expect(result).rejects.toMatchObject({ explanation: { title: 'Your photo couldn’t be sent' } });
  expect(upload).toHaveBeenCalledTimes(1);
});
