import { createContext, type RefObject, useContext } from 'react';
import type { LocalEventFragment, LocalEventPostOptionsQuery } from '@/graphql/generated/events';
import type { useFormFieldHelper } from '@/kit/core/form/useFormFieldHelper';
import type { useOpenOnTop } from '@/navigation/useOpenOnTop';
import type { LocalEventPostFormValues } from './form/eventPost';

type FieldHelper = ReturnType<typeof useFormFieldHelper<LocalEventPostFormValues>>;

/** Options to choose from in the event form. */
export type PostOptions = NonNullable<LocalEventPostOptionsQuery['localEventPostOptions']>;

interface LocalEventPostFlow
  extends Pick<FieldHelper, 'assignRef' | 'scrollViewRef' | 'scrollToFirstInvalidField'> {
  /** How the form's screen goes on once people are back there: what is typed on another one isn't in the form yet. */
  onFormRef: RefObject<ReturnType<typeof useOpenOnTop> | null>;
  /** Id that joins the analytics events of one attempt to post. */
  draftId: string;
  /** Choices of the form; absent until they are loaded. */
  options?: PostOptions;
  optionsError?: Error;
  reloadOptions: () => Promise<unknown>;
  /** Posted event, as the server has answered it. */
  postedEvent?: LocalEventFragment;
}

export const LocalEventPostFlowContext = createContext<LocalEventPostFlow | null>(null);

export function useLocalEventPostFlow(): LocalEventPostFlow {
  const flow = useContext(LocalEventPostFlowContext);
  if (!flow) throw new Error('useLocalEventPostFlow needs a LocalEventPostFlowProvider above it');
  return flow;
}
