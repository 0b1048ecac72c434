import { OnboardingRoute } from '@/navigation/routes/onboarding';
import { findNextRouteNeedingCompletion } from './findNextRouteNeedingCompletion';

const {
  OnboardingSearchLocation: place,
  OnboardingPushNotification: push,
  OnboardingPushNotificationOptedOut: primer,
  OnboardingBuyerInterestSelection: interests,
} = OnboardingRoute;

const done = (...names: string[]) => Object.fromEntries(names.map((name) => [name, { completed: true }]));

test.each([
  ['the next open step', place, [place, push, interests], done('searchLocation'), push],
  ['not one that is done', place, [place, push, interests], done('notificationPermissions'), interests],
  [
    'the primer, also when people were asked before',
    place,
    [place, primer],
    done('notificationPermissions'),
    primer,
  ],
  ['nothing behind the last one', interests, [place, interests], {}, undefined],
  ['nothing from a screen outside', 'Home', [place, interests], {}, undefined],
  ['no screen that asks nothing', place, [place, 'Welcome', interests], {}, interests],
])('finds %s', (_case, current, order, steps, next) => {
  expect(findNextRouteNeedingCompletion(current, order, steps)).toBe(next);
});
