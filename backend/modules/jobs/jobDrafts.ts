import type { ProcessJobPostSectionInput } from '@/graphql/generated/schema';
import { forbidden } from '../../errors';
import { type World, worldState } from '../../world';

type JobPostFormValues = ProcessJobPostSectionInput['formValues'];

export interface JobDraft {
  ownerId: number;
  values: JobPostFormValues;
}

interface SavedDraft extends JobDraft {
  /** Milliseconds. */
  saved: number;
  /** The id of the first post with this text: who writes it again after a reload means the same job. */
  jobId: string;
}

const REWRITTEN_WITHIN = { hours: 1 };

const textOf = ({ overviewSection: { jobTitle, companyName, zipcode, jobDescription } }: JobPostFormValues) =>
  [jobTitle, companyName, zipcode, jobDescription].join('\n');

/** Posts that have passed the check and wait to be paid for, by the id of the job. */
class JobDrafts {
  private readonly drafts = new Map<string, SavedDraft>();

  constructor(private readonly world: World) {}

  /** Saves a post that goes out as the job `jobId`, unless its text has gone out as another one. */
  save(id: string, draft: JobDraft, jobId = id) {
    this.find(id, draft.ownerId);
    const first = [...this.drafts.values()].find(
      (earlier) =>
        earlier.ownerId === draft.ownerId &&
        earlier.saved > this.world.clock.ago(REWRITTEN_WITHIN) &&
        textOf(earlier.values) === textOf(draft.values),
    );
    this.drafts.set(id, { ...draft, saved: this.world.clock.now(), jobId: first?.jobId ?? jobId });
  }

  /** Job ids are made by the app, so somebody else may have taken one. */
  find(id: string, ownerId: number): SavedDraft | undefined {
    const draft = this.drafts.get(id);
    if (draft && draft.ownerId !== ownerId) throw forbidden();
    return draft;
  }
}

export const jobDrafts = worldState((world) => new JobDrafts(world), 'jobDrafts');
