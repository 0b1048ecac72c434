import { randomUUID } from 'node:crypto';
import { forbidden } from '../../errors';
import type { BackendModule } from '../../module';
import { uploads } from '../../pictures/uploads';
import { checkJobPost } from './checkJobPost';
import { describeJob } from './describeJob';
import { findSimilarJobs } from './findJobs';
import { EMPLOYMENT_TYPES } from './job';
import { jobDrafts } from './jobDrafts';
import { jobInterests } from './jobInterests';
import { jobPages } from './jobPages';
import { jobs } from './jobs';
import { evaluateJobPost, purchaseJobPost } from './postJob';

/** Work in the town: who looks for somebody, and who posts a job. The feed shows the jobs themselves. */
export const jobsModule: BackendModule = {
  name: 'jobs',
  routes: jobPages,
  actions: [
    {
      id: 'publish-jobs',
      label: 'Publish the jobs that wait for review',
      run: (world) => {
        const titles = jobs(world)
          .publishWaiting()
          .map(({ title }) => title);
        return titles.length > 0 ? `Published: ${titles.join(', ')}.` : 'No job is waiting.';
      },
    },
  ],
  resolvers: {
    Query: {
      job: (_, { input }, context) => {
        const job = jobs(context.world).findOpen(input.jobId, context.caller);
        return job ? describeJob(job, context) : null;
      },
      jobProperties: () => ({
        jobTypes: Object.entries(EMPLOYMENT_TYPES).map(([value, label]) => ({ value, label })),
      }),
      myJobs: (_, __, context) =>
        jobs(context.world)
          .of(context.requireUser().id)
          .map((job) => describeJob(job, context)),
      employerImageUrl: (_, __, { world, origin, requireUser }) => {
        const { uuid, ticket } = uploads(world).reserve(requireUser().id);
        return { id: uuid, url: `${origin}/uploads/${uuid}?ticket=${ticket}` };
      },
      evaluateJobPost: (_, { jobId }, context) => evaluateJobPost(jobId, context),
    },
    Job: {
      jobOwner: ({ jobOwnerId }, _, { world }) => (jobOwnerId ? world.people.find(jobOwnerId) : null),
      relatedJobs: ({ jobId }, _, context) => {
        const job = jobs(context.world).find(jobId);
        const related = job ? findSimilarJobs(job, jobs(context.world).open(context.caller)) : [];
        return related.map((one) => describeJob(one, context));
      },
    },
    Mutation: {
      selectUserJobInterests: (_, { input }, { world, requireUser }) => {
        jobInterests(world).set(requireUser().id, input.selections);
        return { success: true };
      },
      processJobPostSection: (_, { input: { jobId, formValues } }, { world, requireUser }) => {
        const owner = requireUser();
        // Job ids are made by the app, so anybody can name a job of others.
        const known = jobs(world).find(jobId);
        if (known && known.ownerId !== owner.id) throw forbidden();
        const errors = checkJobPost(formValues, owner, world);
        if (Object.values(errors).flat().length > 0) return errors;
        const { companyLogo } = formValues.overviewSection;
        // The logo must be kept: the payment can be approved days later, and the job is posted with it.
        if (companyLogo) uploads(world).use(companyLogo.id, owner.id);
        // The app may not have heard that the job is posted, and have the next one written over it.
        const { jobTitle, jobDescription } = formValues.overviewSection;
        const isAnother =
          known !== undefined && (known.title !== jobTitle?.trim() || known.description !== jobDescription);
        jobDrafts(world).save(
          jobId,
          { ownerId: owner.id, values: formValues },
          isAnother ? randomUUID() : jobId,
        );
        return errors;
      },
      purchaseJobPost: (_, { jobId }, context) => {
        purchaseJobPost(jobId, context);
        return { success: true };
      },
    },
  },
};
