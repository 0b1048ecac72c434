import { LDNavigation } from '@/navigation/LDNavigation';

/** Closes all screens of a return at once. */
export const dismiss = () => LDNavigation.popRootNavigator();
