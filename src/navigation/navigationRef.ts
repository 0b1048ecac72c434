import { createNavigationContainerRef, type ParamListBase } from '@react-navigation/native';

/** The one navigation container, for code outside of screens. */
export const navigationRef = createNavigationContainerRef<ParamListBase>();

export type NavigationContainerReference = typeof navigationRef;
