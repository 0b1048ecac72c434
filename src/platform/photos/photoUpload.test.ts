const mockUpload = jest.fn(async () => ({ status: 200 }));

jest.mock('expo-file-system', () => ({
  File: class {
    upload = mockUpload;
  },
}));

// The phone's own file; tests otherwise get the browser's.
const { NativeLDPhotoUpload } = jest.requireActual<typeof import('./photoUpload')>('./photoUpload.ts');

test('a photo counts as sent only if its slot has taken it', async () => {
  const send = () =>
    NativeLDPhotoUpload.upload({ s3PreSignedUrl: 'https://slots.test/1', filePath: 'file:///photo.jpg' });
  await send();
  expect(mockUpload).toHaveBeenCalledWith('https://slots.test/1', { httpMethod: 'PUT' });
  mockUpload.mockResolvedValueOnce({ status: 403 });
  await expect(send()).rejects.toThrow('403');
});
