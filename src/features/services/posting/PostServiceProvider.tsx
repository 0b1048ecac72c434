import { Formik } from 'formik';
import { type PropsWithChildren, useEffect, useRef, useState } from 'react';
import { useFormFieldHelper } from '@/kit/core/form/useFormFieldHelper';
import { photoFiles } from '@/platform/photos/photoFiles';
import { selectSessionUserId } from '@/state/session/sessionUserId';
import { selectServicePostDraft } from '@/state/slices/servicePosting';
import { useAppSelector } from '@/state/store';
import { usePostServiceOverviewValidationSchema } from './form/usePostServiceOverviewValidationSchema';
import { useSubmitService } from './form/useSubmitService';
import { PostServiceContext, type PostServiceContextValue } from './PostServiceContext';
import { SERVICE_PHOTO_PATH, useServicePhotoUpload } from './photo/useServicePhotoUpload';
import { emptyServicePost, type ServicePostFormValues } from './ServicePostFormValues';
import { ServicePostKeys, servicePostingFieldOrder } from './ServicePostKeys';

const { BusinessName, Introduction, YearFounded, CategoryId, Location } = ServicePostKeys;
const { QuoteMinCents, QuoteMaxCents, QuoteRate } = ServicePostKeys;

/** Fields in their order on the screen; the keyboard passes over the two that are chosen. */
const scrollOrder = [
  BusinessName,
  Introduction,
  YearFounded,
  CategoryId,
  Location,
  QuoteMinCents,
  QuoteMaxCents,
  QuoteRate,
];

interface PostServiceProviderProps extends PropsWithChildren {
  /** The service to change or to post again. */
  service?: ServicePostFormValues;
}

/** The one form that all screens of the posting flow fill in and read. */
export function PostServiceProvider({ service, children }: PostServiceProviderProps) {
  const draft = useAppSelector((state) => selectServicePostDraft(state, selectSessionUserId(state)));
  // Initial values are taken once: no later draft or parameters may overwrite what somebody types.
  const [{ isEditing, initialValues }] = useState(() => {
    const isExisting = service?.id !== undefined;
    const base = isExisting ? emptyServicePost : { ...emptyServicePost, ...draft };
    return { isEditing: isExisting, initialValues: { ...base, ...service } };
  });
  const { postServiceOverviewSchema } = usePostServiceOverviewValidationSchema();
  const { formRef, ...fields } = useFormFieldHelper<ServicePostFormValues>({
    fieldOrder: servicePostingFieldOrder,
    scrollOrder,
  });
  const photo = useServicePhotoUpload();
  const openNextRef: PostServiceContextValue['openNextRef'] = useRef(null);
  const { validateService, updateService } = useSubmitService({
    ...photo,
    initialValues,
    openOnTop: (open) => openNextRef.current?.(open),
  });

  useEffect(
    () => () => {
      photoFiles.removeAll(SERVICE_PHOTO_PATH).catch(() => undefined);
    },
    [],
  );

  return (
    <PostServiceContext value={{ ...fields, ...photo, isEditing, openNextRef }}>
      <Formik
        innerRef={formRef}
        initialValues={initialValues}
        validationSchema={postServiceOverviewSchema}
        onSubmit={isEditing ? updateService : validateService}
      >
        {children}
      </Formik>
    </PostServiceContext>
  );
}
