import { type World, worldState } from '../../world';
import { seedPosts } from './seedPosts';

/** A question, or a reply to one. */
export interface Post {
  id: string;
  /** The question that a reply belongs to. */
  questionId?: string;
  authorId: number;
  title?: string;
  description?: string;
  /** Milliseconds. */
  posted: number;
  /** Who finds it useful. */
  votes: readonly number[];
  /** Who has put the question aside. */
  savedBy: readonly number[];
  /** Deleted by its author, or hidden by whoever asked. It keeps its place in the order, which pages begin by. */
  isGone?: true;
}

export type PostSeed = Omit<Post, 'id' | 'questionId'> & { replies?: readonly Omit<Post, 'id'>[] };

type NewPost = Pick<Post, 'questionId' | 'authorId' | 'title' | 'description'>;

/** Repeated posts within this time are one, sent again because the answer got lost. */
const REPEATED_WITHIN = 2 * 60_000;

export class CommunityPosts {
  private readonly byId = new Map<string, Post>();
  private lastId = 0;

  constructor(
    private readonly world: World,
    seeds: readonly PostSeed[],
  ) {
    for (const { replies = [], ...question } of seeds) {
      const { id } = this.add(question);
      for (const reply of replies) this.add({ ...reply, questionId: id });
    }
  }

  find(id: string): Post | undefined {
    const post = this.byId.get(id);
    return post?.isGone ? undefined : post;
  }

  /** When a post was written, also one that is gone: a page may begin behind it. */
  timeOf(id: string): number | undefined {
    return this.byId.get(id)?.posted;
  }

  /** The latest first. */
  questions(): Post[] {
    return this.all()
      .filter(({ questionId }) => !questionId)
      .sort((a, b) => b.posted - a.posted);
  }

  /** The oldest first, as people read them. */
  repliesTo(id: string): Post[] {
    return this.all()
      .filter(({ questionId }) => questionId === id)
      .sort((a, b) => a.posted - b.posted);
  }

  /** Creates a post; the same twice within minutes is one. */
  create(post: NewPost): Post {
    const posted = this.world.clock.now();
    const repeated = this.all().find(
      (known) =>
        known.authorId === post.authorId &&
        known.questionId === post.questionId &&
        known.title === post.title &&
        known.description === post.description &&
        posted - known.posted < REPEATED_WITHIN,
    );
    return repeated ?? this.add({ ...post, posted, votes: [], savedBy: [] });
  }

  change(post: Post, change: Partial<Pick<Post, 'votes' | 'savedBy' | 'isGone'>>) {
    this.byId.set(post.id, { ...post, ...change });
  }

  private all(): Post[] {
    return [...this.byId.values()].filter(({ isGone }) => !isGone);
  }

  private add(post: Omit<Post, 'id'>): Post {
    this.lastId += 1;
    const added = { ...post, id: String(this.lastId) };
    this.byId.set(added.id, added);
    return added;
  }
}

export const communityPosts = worldState(
  (world) => new CommunityPosts(world, seedPosts(world)),
  'communityPosts',
);
