import { linking } from '@/platform/other-apps/linking';
import { LDNavigation } from './LDNavigation';
import { OpenURL } from './OpenURL';

const canOpen = jest.spyOn(linking, 'canOpen').mockResolvedValue(true);
const open = jest.spyOn(linking, 'open').mockResolvedValue();
const show = jest.spyOn(LDNavigation, 'navigateToRoute').mockResolvedValue();
jest.spyOn(LDNavigation, 'performWhenAvailable').mockImplementation((action) => action());
beforeEach(() => jest.clearAllMocks());

it.each<[string, () => Promise<unknown>]>([
  ['geo:0,0?q=47.6,-122.3(Store)', () => OpenURL.openLocationInMaps(47.6, -122.3, 'Store')],
  [
    'geo:0,0?q=12%20Main%20St%20%234(Tom%20%26%20Co)',
    () => OpenURL.openLocationInMaps(Number.NaN, Number.NaN, 'Tom & Co', '12 Main St #4'),
  ],
  ['tel:+15551234', () => OpenURL.openDialerForNumer('+15551234')],
  ['mailto:a@b.test', () => OpenURL.openEmail('a@b.test')],
  ['mailto:a@b.test%3Fbody%3DPay%20me', () => OpenURL.openEmail('a@b.test?body=Pay me')],
  [
    'mailto:a@b.test?subject=Cook%20%26%20baker&body=Hi%2C%0Ame',
    () => OpenURL.openEmail('a@b.test', { subject: 'Cook & baker', body: 'Hi,\nme' }),
  ],
])('opens %s', async (link, openIt) => {
  await openIt();
  expect(open).toHaveBeenCalledWith(link);
});

it.each<[string, string, () => Promise<unknown>]>([
  ['Phone Number', '(447) 555-0105', () => OpenURL.openDialerForNumer('+14475550105')],
  ['Phone Number', '555', () => OpenURL.openContact('TEL:555')],
  ['Email address', 'a+b@c.test', () => OpenURL.openEmail('a+b@c.test', { subject: 'Hi', body: '' })],
])('on a device without an app for it, shows the %s %s to be copied', async (title, body, openIt) => {
  canOpen.mockResolvedValueOnce(false);
  await openIt();
  expect(open).not.toHaveBeenCalled();
  expect(show.mock.lastCall?.slice(1)).toEqual([expect.objectContaining({ title, body })]);
});

it('never rejects', async () => {
  canOpen.mockRejectedValueOnce(new Error('No answer'));
  await OpenURL.openInExternalBrowser('https://else.where');
  expect(open).not.toHaveBeenCalled();
});
