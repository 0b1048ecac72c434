import type { Setting } from '../../dev/setting';
import type { World } from '../../world';
import { type Discussion, otherMember } from './discussion';
import type { Discussions } from './discussions';

/** Sellers who answer by themselves let one window show a live conversation. */
export const sellerAnswers: Setting = {
  id: 'seller-answers',
  label: 'Sellers answer after two seconds',
  options: ['off', 'on'],
};

const ANSWERS = [
  'Hi! Yes, it’s still here.',
  'I’m home after five most days. Would that suit you?',
  'Sure, that works for me.',
  'Good question. I’ll have a look and write back tonight.',
];

export function answerLater(discussion: Discussion, writerId: number, world: World, all: Discussions) {
  const answerer = otherMember(discussion, writerId).userId;
  if (world.setting(sellerAnswers) === 'off' || discussion.seller.userId !== answerer) return;
  const earlier = discussion.messages.filter(({ senderId }) => senderId === answerer).length;
  world.later(2000, () => {
    all.markSeen(discussion, discussion.seller, world.clock.now());
    all.post(discussion, answerer, { text: ANSWERS[earlier % ANSWERS.length] ?? '' });
  });
}
