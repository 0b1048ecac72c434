import { useAndroidBackButton } from '@/frame/useAndroidBackButton';
import { useScreenEvents } from '@/frame/useScreenEvents';

const stay = () => true;

/** What all of the first steps do: they are logged, and the back key doesn't leave them. */
export function useOnboardingStep(route: string) {
  useScreenEvents(route);
  useAndroidBackButton(stay);
}
