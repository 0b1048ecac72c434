import type { PostServiceContextValue } from '../PostServiceContext';

export interface InputAccessoryViewProps extends Pick<PostServiceContextValue, 'focusField'> {
  /** Id of the bar, which its field names too. */
  nativeID: string;
  testId?: string;
}

/** The bar above the keyboard is for iPhones: Android's keyboards have their own keys for it. */
export const InputAccessoryView = (_: InputAccessoryViewProps) => null;
