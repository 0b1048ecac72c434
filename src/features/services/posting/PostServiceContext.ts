import { createContext, type RefObject, useContext } from 'react';
import type { useFormFieldHelper } from '@/kit/core/form/useFormFieldHelper';
import type { useOpenOnTop } from '@/navigation/useOpenOnTop';
import type { ServicePhotoUpload } from './photo/useServicePhotoUpload';
import type { ServicePostFormValues } from './ServicePostFormValues';

type FieldHelper = ReturnType<typeof useFormFieldHelper<ServicePostFormValues>>;

export interface PostServiceContextValue extends Omit<FieldHelper, 'formRef'>, ServicePhotoUpload {
  /** The form changes a service that exists, or posts it again. */
  isEditing: boolean;
  /** How the form's screen opens what follows: it knows whether people are still there. */
  openNextRef: RefObject<ReturnType<typeof useOpenOnTop> | null>;
}

export const PostServiceContext = createContext<PostServiceContextValue | null>(null);

export function usePostServiceContext(): PostServiceContextValue {
  const context = useContext(PostServiceContext);
  if (!context) throw new Error('usePostServiceContext needs a PostServiceProvider above it');
  return context;
}
