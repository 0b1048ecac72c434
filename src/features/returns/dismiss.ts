import { LDNavigation } from '@/navigation/LDNavigation';

/** Closes the whole flow. */
export const dismiss = () => LDNavigation.popRootNavigator();
