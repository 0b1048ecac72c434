import type { PostServiceContextValue } from '../PostServiceContext';

export interface InputAccessoryViewProps extends Pick<PostServiceContextValue, 'focusField'> {
  /** The fields name the same one. */
  nativeID: string;
  testId?: string;
}

/** Android's keyboards have their own keys for it. */
export const InputAccessoryView = (_: InputAccessoryViewProps) => null;
