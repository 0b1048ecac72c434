import type { LocalMessage } from '@/state/slices/messages';
import type { Message } from '../discussion/transformDiscussion';
import { withoutDelivered } from '../sending/withoutDelivered';
import { buildChatRows } from './buildChatRows';

const OWN_ID = 101;

const message = (id: string, seconds: number, senderId = OWN_ID): Message => ({
  __typename: 'Message',
  id,
  sendId: `sent-${id}`,
  senderId,
  recipientId: 105,
  text: id,
  sendDateString: String(seconds),
  metadataType: 1,
  metadata: null,
  reaction: null,
  linkPreviews: null,
});

const copy = (text: string, seconds: number): LocalMessage => ({
  __typename: 'Message',
  id: `tmp-${text}`,
  sendId: `sent-${text}`,
  senderId: OWN_ID,
  recipientId: 105,
  text,
  sendDateString: String(seconds),
  metadataType: 1,
  metadata: null,
  reaction: null,
});

/** Newest first, as the server lists them. */
const messages = [message('c', 30), message('b', 20, 105), message('a', 10)];

function describeRows(
  unsent: { sending?: LocalMessage[]; failed?: LocalMessage[] },
  lastSeenDateString?: string,
) {
  const options = {
    currentUserId: String(OWN_ID),
    googleMapsApiKey: '',
    lastSeenDateString,
    actionPathHandler: () => {},
  };
  return buildChatRows(messages, { sending: [], failed: [], ...unsent }, options).map(({ item }) =>
    [item.id, 'status' in item && item.status].filter(Boolean).join(' '),
  );
}

test.each([
  ['is delivered', {}, undefined, ['a', 'b', 'c delivered']],
  ['is seen', {}, '30', ['a', 'b', 'c seen']],
  [
    'hands its mark to what is being sent, which comes last on a late clock too',
    { sending: [copy('d', 5), copy('e', 6)] },
    undefined,
    ['a', 'b', 'c', 'tmp-d sending', 'tmp-e sending'],
  ],
  [
    'keeps its mark beside a failed one, which keeps its place',
    { failed: [copy('d', 25)] },
    '40',
    ['a', 'b', 'tmp-d failed', 'c seen'],
  ],
])('the newest own message %s', (_, unsent, lastSeen, rows) => {
  expect(describeRows(unsent, lastSeen)).toEqual(rows);
});

test('a copy goes once the server lists its message, and no other one that says the same', () => {
  const copies = [copy('c', 29), { ...copy('c', 31), sendId: 'another' }];
  expect(withoutDelivered(copies, messages)).toEqual([copies[1]]);
});
