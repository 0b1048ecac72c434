import { useIsFocused } from '@react-navigation/native';
import { useFormikContext } from 'formik';
import { useEffect, useEffectEvent } from 'react';
import { useOnFocus } from '@/navigation/useOnFocus';
import { selectSessionUserId } from '@/state/session/sessionUserId';
import {
  selectHasDraftStarted,
  setHasDraftStarted,
  setServicePostDraft,
} from '@/state/slices/servicePosting';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { useServicePostingAnalytics } from '../entry/useServicePostingAnalytics';
import { usePostServiceContext } from '../PostServiceContext';
import { emptyServicePost, type ServicePostFormValues } from '../ServicePostFormValues';

const TYPING_PAUSE = 500;

/** The photo doesn't count as a start: it is filled in by itself. */
const isStarted = ({ profilePhoto: _, ...values }: ServicePostFormValues) => {
  const empty = new Map<string, unknown>(Object.entries(emptyServicePost));
  return Object.entries(values).some(([name, value]) => (value ?? '') !== (empty.get(name) ?? ''));
};

/**
 * Keeps a new service on the device while its form is on show, and reports once that there is one. Below the success
 * page the form is still filled in, though it is posted.
 */
export function useKeepServiceDraft() {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const { isEditing } = usePostServiceContext();
  const { values } = useFormikContext<ServicePostFormValues>();
  const hasDraftStarted = useAppSelector(selectHasDraftStarted);
  const userId = useAppSelector(selectSessionUserId);
  const { trackServicePostDraftCreated } = useServicePostingAnalytics();

  const store = useEffectEvent(() => {
    if (isEditing) return;
    const isDraft = isStarted(values);
    dispatch(setServicePostDraft(isDraft ? { ...values } : undefined, userId));
    if (!isDraft || hasDraftStarted) return;
    dispatch(setHasDraftStarted(true));
    trackServicePostDraftCreated();
  });

  const content = JSON.stringify(values);
  useEffect(() => {
    if (!isFocused || !content) return;
    const timer = setTimeout(() => store(), TYPING_PAUSE);
    return () => clearTimeout(timer);
  }, [isFocused, content]);
  useOnFocus(undefined, () => store());
}
