import { useFormikContext } from 'formik';
import { useUnfinishedForm } from '@/frame/useUnfinishedForm';
import { useWhenLeft } from '@/navigation/useWhenLeft';
import { JOB_FORM, type JobPost } from '../JobPost';

/**
 * Keeps a job that is being written, unless its form is closed. Its logo has to be picked again, as phones delete what
 * the picker hands over.
 */
export function KeepJobPost() {
  const { image: _, ...values } = useFormikContext<JobPost>().values;
  const isBegun = Boolean(values.title || values.description || values.employer);
  const { forget } = useUnfinishedForm(JOB_FORM, isBegun ? values : undefined);
  useWhenLeft(forget);
  return null;
}
