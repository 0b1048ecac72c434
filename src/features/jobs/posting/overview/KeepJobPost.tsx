import { useFormikContext } from 'formik';
import { useUnfinishedForm } from '@/frame/useUnfinishedForm';
import { JOB_FORM, type JobPost } from '../JobPost';

/** Keeps a job that is being written; its logo has to be picked again, as phones delete what the picker hands over. */
export function KeepJobPost() {
  const { image: _, ...values } = useFormikContext<JobPost>().values;
  const isBegun = Boolean(values.title || values.description || values.employer);
  useUnfinishedForm(JOB_FORM, isBegun ? values : undefined);
  return null;
}
