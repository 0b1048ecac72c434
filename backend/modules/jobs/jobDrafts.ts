import type { ProcessJobPostSectionInput } from '@/graphql/generated/schema';
import { forbidden } from '../../errors';
import { worldState } from '../../world';

type JobPostFormValues = ProcessJobPostSectionInput['formValues'];

interface JobDraft {
  ownerId: number;
  values: JobPostFormValues;
}

/** Posts that have passed the check and wait to be paid for, by the id of the job. */
class JobDrafts {
  private readonly drafts = new Map<string, JobDraft>();

  save(jobId: string, draft: JobDraft) {
    this.find(jobId, draft.ownerId);
    this.drafts.set(jobId, draft);
  }

  /** The app makes the ids, so somebody else may have taken one. */
  find(jobId: string, ownerId: number): JobDraft | undefined {
    const draft = this.drafts.get(jobId);
    if (draft && draft.ownerId !== ownerId) throw forbidden();
    return draft;
  }
}

export const jobDrafts = worldState(() => new JobDrafts(), 'jobDrafts');
