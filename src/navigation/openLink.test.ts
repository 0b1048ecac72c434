import { LDNavigation } from './LDNavigation';
import { OpenURL } from './OpenURL';
import { openLink } from './openLink';

jest.mock('@/platform/bundle/buildConfig', () => ({ Config: { WEBSITE: 'https://www.lindora.test' } }));

const inApp = jest.spyOn(LDNavigation, 'navigateToActionPath').mockResolvedValue();
const outside = jest.spyOn(LDNavigation, 'openExternalUrl').mockResolvedValue();
const contact = jest.spyOn(OpenURL, 'openContact').mockResolvedValue(true);
beforeEach(() => jest.clearAllMocks());

it.each([
  ['https://lindora.test/jobs', 'browser', inApp, 'https://lindora.test/jobs'],
  ['https://shop.test/jobs', 'webView', inApp, 'https://shop.test/jobs'],
  ['http://shop.test', 'browser', outside, 'https://shop.test'],
  ['shop.test/sale?x=1', 'browser', outside, 'https://shop.test/sale?x=1'],
  ['https://lindora.test.shop.test', 'browser', outside, 'https://lindora.test.shop.test'],
  ['https://notlindora.test/jobs', 'browser', outside, 'https://notlindora.test/jobs'],
  ['https://lindora.test@shop.test/jobs', 'browser', outside, 'https://lindora.test@shop.test/jobs'],
  ['mailto:a@b.test', 'webView', contact, 'mailto:a@b.test'],
  ['TEL:555', 'webView', contact, 'TEL:555'],
] as const)('opens %s (%s)', (address, otherSites, opener, opened) => {
  expect(openLink(address, { otherSites })).toBe(true);
  expect(opener.mock.calls.map(([url]) => url)).toEqual([opened]);
  expect([inApp, outside, contact].flatMap(({ mock }) => mock.calls)).toHaveLength(1);
});

it.each([
  'javascript:alert(1)',
  'javascript://shop.test/%0aalert(1)',
  'file:///etc',
  'ldapp://close',
  'data:text/html,x',
  '',
])('leaves %s alone', (address) => {
  expect(openLink(address)).toBe(false);
  expect(inApp).not.toHaveBeenCalled();
  expect(outside).not.toHaveBeenCalled();
});
