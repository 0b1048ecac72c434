import { createSvgIcon } from '@/kit/core/icons/createSvgIcon';
import { Path } from '@/kit/core/svg/elements';

const OUTLINE =
  'M12 12H60A6 6 0 0 1 66 18V46A6 6 0 0 1 60 52H36L22 64V52H12A6 6 0 0 1 6 46V18A6 6 0 0 1 12 12Z';

export const OnboardingMessageBubble = createSvgIcon(
  <>
    <Path d={OUTLINE} opacity={0.2} />
    <Path d={OUTLINE} fill="none" stroke="currentColor" strokeWidth={4} strokeLinejoin="round" />
  </>,
  'OnboardingMessageBubble',
  '0 0 72 72',
);
