import type { ReactNode } from 'react';
import type { AuthScreen } from '@/analytics/auth/authNames';
import { getLDNavigationCloseButton } from '@/frame/headerButtons';
import { IllustratedPage } from '@/frame/IllustratedPage';
import type { SvgIconComponent } from '@/kit/core/icons/createSvgIcon';
import { useInlineChallengeCoordination } from './InlineChallengeCoordinatorContext';

interface ChallengePageProps {
  screenName: AuthScreen;
  illustration?: SvgIconComponent;
  header: string;
  text: string;
  onClose: () => void;
  /** True keeps the phone's back key from leaving the screen. */
  onBackPressed?: () => boolean;
  /** The main button. */
  footer?: ReactNode;
  baseTestID?: string;
  children?: ReactNode;
}

const ILLUSTRATION = { width: 120, height: 120 };

/** What the screens of a challenge have in common. Closing one closes them all. */
export function ChallengePage({ illustration: Illustration, onClose, ...page }: ChallengePageProps) {
  const challenge = useInlineChallengeCoordination();

  function close() {
    onClose();
    challenge.close();
  }

  return (
    <IllustratedPage
      {...page}
      leftItem={{ ...getLDNavigationCloseButton(), pressHandler: close }}
      illustration={Illustration && <Illustration cx={ILLUSTRATION} />}
    />
  );
}
