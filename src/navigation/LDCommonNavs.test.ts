import type { NavigationState } from '@react-navigation/native';
import { UnfinishedChallengeError } from '@/data/errors/UnfinishedChallengeError';
import { LDCommonNavs } from './LDCommonNavs';
import { LDNavigation } from './LDNavigation';
import { navigationRef } from './navigationRef';
import { LDNavigableRoute } from './routes/LDNavigableRoute';

const navigate = jest.spyOn(LDNavigation, 'navigateToRoute').mockResolvedValue();
const whenAvailable = jest
  .spyOn(LDNavigation, 'performWhenAvailable')
  .mockImplementation((action) => action());
beforeEach(() => jest.clearAllMocks());

it('shows an error as plain data, as soon as the router is free', () => {
  const onDismiss = jest.fn();
  LDCommonNavs.presentError({ ldException: { title: 'Sorry', retry: () => {} }, onDismiss });
  expect(whenAvailable).toHaveBeenCalled();
  expect(navigate).toHaveBeenCalledWith(LDNavigableRoute.ErrorDialog, {
    ldException: { title: 'Sorry' },
    onDismiss,
  });
});

it('shows even what can’t be copied, and nothing to whoever left a question themselves', () => {
  const circle: { self?: object } = {};
  circle.self = circle;
  LDCommonNavs.presentError({ error: circle });
  expect(navigate).toHaveBeenCalledTimes(1);
  for (const reason of ['unsolved', 'declined', 'emailSent'] as const) {
    LDCommonNavs.presentError({ error: new UnfinishedChallengeError(reason) });
  }
  expect(navigate).toHaveBeenCalledTimes(1);
});

it('says nothing of a refused session where "Please log in again" stands', () => {
  const routes = [{ name: LDNavigableRoute.JwtTokenRefreshFailed, key: 'a' }];
  jest.spyOn(navigationRef, 'getRootState').mockReturnValue({ routes } as NavigationState);
  LDCommonNavs.presentError({ error: { graphQLErrors: [{ extensions: { code: 'UNAUTHENTICATED' } }] } });
  expect(navigate).not.toHaveBeenCalled();
  LDCommonNavs.presentError({ error: new Error('Offline') });
  expect(navigate).toHaveBeenCalledTimes(1);
});

it.each([
  ['12345', 12345],
  ['12.7', 12],
  ['-3.9', -3],
  [undefined, 0],
  ['a-b', 0],
])('reads the item id %s as %s', (id, itemId) => {
  expect(LDCommonNavs.postFlowPropsForEditingListing({ listingId: 'a-1', id })).toEqual({
    listingId: 'a-1',
    itemId,
  });
});

it('opens no post flow without a listing', () => {
  LDCommonNavs.editListing(undefined);
  LDCommonNavs.sellAnotherListing(null);
  expect(navigate).not.toHaveBeenCalled();
});
