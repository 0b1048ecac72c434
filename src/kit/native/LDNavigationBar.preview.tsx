import { BackArrowOutlined } from '@/kit/core/icons/BackArrowOutlined';
import { FlipCamera } from '@/kit/core/icons/FlipCamera';
import { ShareOutlined } from '@/kit/core/icons/ShareOutlined';
import { createLDIcon } from './icons/createLDIcon';
import { LDNavigationBar, type NavigationBarItem } from './LDNavigationBar';

const pressHandler = () => undefined;
const back: NavigationBarItem = {
  icon: createLDIcon(BackArrowOutlined),
  accessibilityLabel: 'Back',
  pressHandler,
  suffixTestID: '.back',
};
const share: NavigationBarItem = {
  icon: createLDIcon(ShareOutlined),
  accessibilityLabel: 'Share',
  pressHandler,
  suffixTestID: '.share',
};
const flip: NavigationBarItem = {
  icon: createLDIcon(FlipCamera),
  accessibilityLabel: 'Other camera',
  pressHandler,
  suffixTestID: '.flip',
};
const save: NavigationBarItem = { title: 'Save', pressHandler, suffixTestID: '.save' };

export const preview = {
  title: 'LDNavigationBar',
  isFullWidth: true,
  Component: () => (
    <>
      <LDNavigationBar isRootNavBar title="Selling" rightItems={[share]} />
      <LDNavigationBar title="Your orders" leftItems={[back]} />
      <LDNavigationBar title="Edit" leftItems={[back]} rightItems={[share, save]} />
      <LDNavigationBar
        title="A title that is too long for the room between the items"
        leftItems={[back]}
        rightItems={[save]}
      />
      <LDNavigationBar
        title="Photo"
        leftItems={[back]}
        rightItems={[flip]}
        barBackgroundTint="alwaysDark"
        titleTint="alwaysLight"
        barItemsTint="alwaysLight"
      />
    </>
  ),
};
