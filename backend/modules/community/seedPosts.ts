import type { World } from '../../world';
import { listings } from '../listings/listings';
import type { PostSeed } from './posts';
import { BREAKFAST_PLACES } from './seeds/breakfastPlaces';
import { QUESTIONS, type QuestionSeed, type ReplySeed } from './seeds/questions';

const DAY = 86_400_000;

export function seedPosts(world: World): PostSeed[] {
  const idOf = (account: string) => world.people.named(account).id;
  const neighbors = world.people
    .all()
    .filter(({ passwordHash, account }) => !passwordHash && account !== 'system')
    .map(({ id }) => id);

  /** Voters for a post: neighbors other than its author, and different ones each turn. */
  const votersFor = (authorId: number, votes: number, turn: number) =>
    [...neighbors.slice(turn % neighbors.length), ...neighbors, ...neighbors]
      .filter((id, index, all) => id !== authorId && all.indexOf(id) === index)
      .slice(0, votes);

  /** Replies to a question. The seller's is about breakfast, and everybody answers it. */
  const answersTo = ({ by, replies }: QuestionSeed): readonly ReplySeed[] =>
    replies ?? (by === 'seller' ? BREAKFAST_PLACES.map(toReply) : []);
  const toReply = (text: string, index: number): ReplySeed => {
    const author = world.people.get(neighbors[(index * 7) % neighbors.length] ?? 0);
    return [author.account, text, (index * 5) % 9];
  };

  return QUESTIONS.map((question, turn) => {
    const { by, title, description, about, days, votes, savedBy = [] } = question;
    const listing =
      about &&
      listings(world)
        .all()
        .find((one) => one.title === about);
    const address = listing && `https://www.lindora.test/item/detail/${listing.listingId}/`;
    const replies = answersTo(question);
    const posted = world.clock.ago({ days });
    return {
      authorId: idOf(by),
      title,
      description: [description, address].filter(Boolean).join(' ') || undefined,
      posted,
      votes: votersFor(idOf(by), votes, turn),
      savedBy: savedBy.map(idOf),
      replies: replies.map(([author, text, replyVotes = 0], index) => ({
        authorId: idOf(author),
        description: text,
        // Replies mostly come on the first day.
        posted: posted + (Math.min(days, 1) * DAY * (index + 1)) / (replies.length + 1),
        votes: votersFor(idOf(author), replyVotes, turn + index),
        savedBy: [],
      })),
    };
  });
}
