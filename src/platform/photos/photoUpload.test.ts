const mockUpload = jest.fn(async () => ({ status: 200 }));
const mockFiles = new Set<string>(['file:///photo.jpg']);

jest.mock('expo-file-system', () => ({
  File: class {
    exists: boolean;
    upload = mockUpload;
    constructor(uri: string) {
      this.exists = mockFiles.has(uri);
    }
  },
}));

// The phone's own file; tests otherwise get the browser's.
const { NativeLDPhotoUpload } = jest.requireActual<typeof import('./photoUpload')>('./photoUpload.ts');

test('a phone is never asked to send a photo that is gone', async () => {
  const send = (filePath: string) =>
    NativeLDPhotoUpload.upload({ s3PreSignedUrl: 'https://slots.test/1', filePath });
  await send('file:///photo.jpg');
  await expect(send('file:///removed.jpg')).rejects.toThrow('gone');
  expect(mockUpload).toHaveBeenCalledTimes(1);
});
