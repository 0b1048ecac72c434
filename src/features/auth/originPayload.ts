import type { Route } from '@react-navigation/native';
import type { NavigationPayload } from '@/navigation/router/types';

/** What led to the sign-in, and so what follows it: a screen to return to, or a move to be made again. */
export interface OriginPayload {
  props: { redirect?: Route<string, object | undefined>; [name: string]: unknown };
  details?: NavigationPayload['details'];
}

/** Parameters that every screen of the sign-in hands on to the next. */
export interface AuthFlowParams {
  originPayload?: OriginPayload;
  onSuccessfulAuth?: () => void;
  /** Address that has been typed on the form before. */
  email?: string;
}
