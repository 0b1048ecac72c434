import type { Person } from '../../people/person';
import { type World, worldState } from '../../world';
import { isHiddenFrom } from '../relations/relations';
import { type Job, LIFETIME } from './job';
import { seedJobs } from './seedJobs';

type NewJob = Omit<Job, 'posted' | 'expires' | 'isReviewed'>;

/** All jobs of the town, those that nobody may see yet included. */
class Jobs {
  private list: Job[];

  constructor(private readonly world: World) {
    this.list = seedJobs(world);
  }

  /** Open jobs, always in the same order, new ones last. */
  open(viewer: Person | undefined): Job[] {
    return this.list.filter((job) => this.isOpen(job, viewer));
  }

  /** A job as people other than its owner can find it. */
  findOpen(id: string, viewer: Person | undefined): Job | undefined {
    const job = this.find(id);
    return job && this.isOpen(job, viewer) ? job : undefined;
  }

  find(id: string): Job | undefined {
    return this.list.find((job) => job.id === id);
  }

  of(ownerId: number): Job[] {
    return this.list.filter((job) => job.ownerId === ownerId);
  }

  post(job: NewJob) {
    this.list = [...this.list, { ...job, ...this.livesFromNow(), isReviewed: false }];
  }

  /** Publishes jobs that wait for review. Their days begin when others can see them. */
  publishWaiting(): Job[] {
    const waiting = this.list.filter(({ isReviewed }) => !isReviewed);
    this.list = this.list.map((job) =>
      waiting.includes(job) ? { ...job, ...this.livesFromNow(), isReviewed: true } : job,
    );
    return waiting;
  }

  private isOpen({ isReviewed, expires, ownerId }: Job, viewer: Person | undefined) {
    const isHidden = ownerId !== undefined && isHiddenFrom(viewer, ownerId, this.world);
    return isReviewed && expires > this.world.clock.now() && !isHidden;
  }

  private livesFromNow() {
    const { clock } = this.world;
    return { posted: clock.now(), expires: clock.fromNow({ days: LIFETIME }) };
  }
}

export const jobs = worldState((world) => new Jobs(world), 'jobs');
