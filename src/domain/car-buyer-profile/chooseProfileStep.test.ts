import { chooseProfileStep } from './chooseProfileStep';

const complete = {
  hasProfile: true,
  isSufficientlyFilledOut: true,
  hasSeenScreen: true,
  hasSeenScreenLongAgo: false,
  isShared: true,
};
const none = { hasProfile: false, isSufficientlyFilledOut: false };

test.each([
  ['a complete profile', {}, 'send'],
  ['one that is kept back', { isShared: false }, 'nudge'],
  ['one without a way to answer', { isSufficientlyFilledOut: false }, 'nudge'],
  ['one that was last looked at long ago', { hasSeenScreenLongAgo: true, isShared: false }, 'edit'],
  ['none, by somebody new', { ...none, hasSeenScreen: false, isShared: false }, 'edit'],
  ['none, by somebody who wants to share', none, 'edit'],
  ['none, by somebody who has declined', { ...none, isShared: false }, 'nudge'],
])('%s', (_case, circumstances, step) => {
  expect(chooseProfileStep({ ...complete, ...circumstances })).toBe(step);
});
