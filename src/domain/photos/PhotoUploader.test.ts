import { PhotoUploader } from './PhotoUploader';

const photo = (id: string) => ({ id, uri: `file:///${id}.jpg` });

/** Each file gets the next number as its id; those named fail. */
function createUploader(failing: string[] = []) {
  const sent: string[] = [];
  const log: string[] = [];
  const uploader = new PhotoUploader(
    (uris) =>
      uris.map(async (uri) => {
        sent.push(uri);
        if (failing.includes(uri)) throw new Error('No network');
        return `${sent.length}`;
      }),
    (line) => log.push(line),
  );
  return { uploader, sent, log };
}

test('uploads each photo once, however often and in whichever order it is asked for', async () => {
  const { uploader, sent } = createUploader();
  const [a, b, c] = [photo('a'), photo('b'), photo('c')];
  const first = uploader.upload([a, b]);
  const second = uploader.upload([c, b, a]);
  expect(await first).toEqual(['1', '2']);
  expect(await second).toEqual(['3', '2', '1']);
  expect(
    await uploader.upload([
      { ...a, uri: 'file:///turned.jpg' },
      { ...b, uuid: 'server' },
    ]),
  ).toEqual(['4', 'server']);
  expect(sent).toHaveLength(4);
});

test('tells what could not be sent and tries only that again', async () => {
  const failing = ['file:///b.jpg'];
  const { uploader, sent, log } = createUploader(failing);
  const photos = [{ ...photo('a'), name: 'cover photo' }, photo('b')];
  expect(await uploader.upload(photos)).toEqual(['1', undefined]);
  failing.pop();
  expect(await uploader.upload(photos)).toEqual(['1', '3']);
  expect(sent).toEqual(['file:///a.jpg', 'file:///b.jpg', 'file:///b.jpg']);
  expect(log).toEqual([
    'cover photo uuid acquired 1',
    'photo upload failed No network',
    'retrying photo uploads',
    'photo uuid acquired 3',
    'all uuids acquired',
  ]);
});
