import { Formik } from 'formik';
import { type PropsWithChildren, useRef, useState } from 'react';
import { readUnfinishedForm } from '@/frame/useUnfinishedForm';
import { useLocalEventPostOptionsQuery } from '@/graphql/generated/events';
import { useFormFieldHelper } from '@/kit/core/form/useFormFieldHelper';
import type { useOpenOnTop } from '@/navigation/useOpenOnTop';
import { randomUUID } from '@/platform/device/random';
import { buildLocalEventFormData } from './form/buildLocalEventFormData';
import { EVENT_FORM, FIELD_ORDER, type LocalEventPostFormValues, newEventPost } from './form/eventPost';
import { useLocalEventPostFlowValidationSchema } from './form/useLocalEventPostFlowValidationSchema';
import { usePostLocalEvent } from './form/usePostLocalEvent';
import { useEventToEdit } from './LocalEventEditProvider';
import { LocalEventPostFlowContext } from './LocalEventPostFlowContext';

/** The one form that all screens of the posting flow fill in and read. */
export function LocalEventPostFlowProvider({ children }: PropsWithChildren) {
  const event = useEventToEdit();
  // Initial values are taken once: whatever arrives later may not overwrite what somebody types.
  const [initialValues] = useState(() =>
    event
      ? buildLocalEventFormData(event)
      : { ...newEventPost, ...readUnfinishedForm<LocalEventPostFormValues>(EVENT_FORM) },
  );
  const [draftId] = useState(randomUUID);
  const { formRef, assignRef, scrollViewRef, scrollToFirstInvalidField } =
    useFormFieldHelper<LocalEventPostFormValues>({ fieldOrder: FIELD_ORDER });
  const validationSchema = useLocalEventPostFlowValidationSchema();
  const { data, error, refetch } = useLocalEventPostOptionsQuery();
  const onFormRef = useRef<ReturnType<typeof useOpenOnTop>>(null);
  const { submitNewLocalEvent, postedEvent } = usePostLocalEvent(draftId, formRef, onFormRef);
  const options = data?.localEventPostOptions ?? undefined;

  return (
    <LocalEventPostFlowContext
      value={{
        assignRef,
        scrollViewRef,
        scrollToFirstInvalidField,
        onFormRef,
        draftId,
        options,
        optionsError: options ? undefined : error,
        reloadOptions: () => refetch().catch(() => undefined),
        postedEvent,
      }}
    >
      <Formik
        innerRef={formRef}
        initialValues={initialValues}
        validationSchema={validationSchema}
        onSubmit={submitNewLocalEvent}
      >
        {children}
      </Formik>
    </LocalEventPostFlowContext>
  );
}
