import * as sheet from '@/platform/other-apps/share';
import { links } from '@/platform/services/links';
import { LDShare } from './LDShare';

const mockPresentError = jest.fn();
jest.mock('./LDCommonNavs', () => ({
  LDCommonNavs: { presentError: (details: unknown) => mockPresentError(details) },
}));

const url = '/item/detail/1-2/';
const shorten = jest.spyOn(links, 'createShortLink');
const open = jest.spyOn(sheet, 'openShareSheet');

beforeEach(() => {
  jest.clearAllMocks();
  shorten.mockResolvedValue('https://link.test/x');
  open.mockResolvedValue({ success: true });
});

test.each([
  ['an address', { url }, {}, 'https://link.test/x'],
  ['a message and an address', { message: 'Look', url }, {}, 'Look https://link.test/x'],
  ['a message', { message: 'Look' }, {}, 'Look '],
  ['an address as it is', { message: 'Look', url }, { skipUrlMutation: true }, `Look ${url}`],
])('shares %s', async (_, content, options, text) => {
  await expect(LDShare.share(content, options)).resolves.toBe(true);
  expect(open).toHaveBeenCalledWith(expect.objectContaining({ text }));
  expect(shorten).toHaveBeenCalledTimes(text.includes('link.test') ? 1 : 0);
});

test('a closed sheet is neither a success nor an error', async () => {
  open.mockResolvedValue({ success: false });
  await expect(LDShare.share({ url })).resolves.toBe(false);
  expect(mockPresentError).not.toHaveBeenCalled();
});

test('shows what failed, and opens no sheet without a link', async () => {
  const error = new Error('no connection');
  shorten.mockRejectedValue(error);
  await expect(LDShare.share({ url })).resolves.toBe(false);
  expect(mockPresentError).toHaveBeenCalledWith({ error });
  expect(open).not.toHaveBeenCalled();
});

test('refuses to share nothing', async () => {
  await expect(LDShare.share({ title: 'A bike' })).rejects.toThrow(
    'Share content must include either a message or a url',
  );
  expect(mockPresentError).not.toHaveBeenCalled();
});
