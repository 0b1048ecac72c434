import type { NavigationContainerReference } from '../navigationRef';
import type { LDUrl } from '../url/LDUrlUtilities';

export type NavigationMethod = 'navigate' | 'push' | 'replace';

export type WebPage = { source: { uri: string }; title?: string };

export type NavigationOptions = {
  /** A lock token held by the caller: lets this move follow the one that holds the lock. */
  lockContext?: string;
  /** The page to show when no screen takes the move. An action path has one by itself. */
  webViewFallbackProps?: Partial<WebPage>;
  navMethodOverride?: NavigationMethod;
  /** Gets the lock token as soon as the move has been handed over, before the screen has appeared. */
  navigationCompletionCallback?: (lockContext: string) => void;
  /** The navigation container has handled this link already. */
  isDeepLink?: boolean;
  /** The move that a guard refused; it is resumed after signing in. */
  redirectedFrom?: { route: string; payload: NavigationPayload };
};

export type RouteProps = Record<string, unknown>;

/** What a screen opened by the router finds in its route parameters. */
export type NavigationPayload = {
  details: {
    url: LDUrl;
    matchDetails: { path: string; scheme: string };
    metaData: NavigationOptions;
  };
  props: RouteProps;
};

/** Answers whether it has taken the move. */
export type PathHandler = (
  container: NavigationContainerReference,
  payload: NavigationPayload,
) => Promise<boolean>;

export type Breadcrumb = { route: string; handler: PathHandler };
