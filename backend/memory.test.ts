import { mkdtempSync, rmSync, utimesSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { GetChatDiscussionDocument, PostFirstMessageDocument } from '@/graphql/generated/chat';
import { memoryFile } from './memoryFile';
import { mailLinks } from './session/mailLinks';
import { oneTimeCodes } from './session/oneTimeCodes';
import { TestBackend } from './testing/testBackend';

const folder = mkdtempSync(join(tmpdir(), 'lindora-'));
const file = join(folder, 'kept', 'world');
afterAll(() => rmSync(folder, { recursive: true }));

const start = () => new TestBackend(memoryFile(file));

/** What the buyer has written about the first item of somebody else; nothing before the first message. */
async function conversation(backend: TestBackend) {
  const { data } = await backend.ask(
    GetChatDiscussionDocument,
    { input: { listingId: LISTING } },
    { as: 'buyer2' },
  );
  return data?.chatDiscussion?.discussion?.messages?.map((message) => message?.text);
}

const LISTING = 'walnut-mantel-clock-with-1001';

it('goes on after a restart where it was, and forgets after a reset or a day', async () => {
  const first = start();
  await first.ask(
    PostFirstMessageDocument,
    { input: { listingId: LISTING, text: 'Does it tick loudly?' } },
    { as: 'buyer2' },
  );
  first.end();

  const second = start();
  second.end();
  const third = start();
  expect(await conversation(third)).toEqual(['Does it tick loudly?']);
  third.end();

  const yesterday = Date.now() / 1000 - 90_000;
  utimesSync(file, yesterday, yesterday);
  const fourth = start();
  expect(await conversation(fourth)).toBeUndefined();

  third.reset();
  third.end();
  expect(await conversation(start())).toBeUndefined();
});

it('takes codes and mailed links that were sent before a restart', () => {
  const first = start();
  const buyer = first.world.people.named('buyer');
  const { reference } = oneTimeCodes(first.world).send(buyer, 'log in', 'EMAIL');
  const code = first.world.outbox.list()[0]?.code ?? '';
  const link = mailLinks(first.world).create({ page: 'confirm-email', userId: buyer.id });
  first.end();

  const { world } = start();
  expect(oneTimeCodes(world).check(buyer.id, 'log in', reference, code)).toBe('right');
  expect(mailLinks(world).use('confirm-email', link.split('/').at(-1) ?? '').userId).toBe(buyer.id);
});
