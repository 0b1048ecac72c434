import { type World, worldState } from '../../world';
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
  open(): Job[] {
    return this.list.filter((job) => this.isOpen(job));
  }

  /** A job as people other than its owner can find it. */
  findOpen(id: string): Job | undefined {
    const job = this.find(id);
    return job && this.isOpen(job) ? job : undefined;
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

  private isOpen({ isReviewed, expires }: Job) {
    return isReviewed && expires > this.world.clock.now();
  }

  private livesFromNow() {
    const { clock } = this.world;
    return { posted: clock.now(), expires: clock.fromNow({ days: LIFETIME }) };
  }
}

export const jobs = worldState((world) => new Jobs(world), 'jobs');
