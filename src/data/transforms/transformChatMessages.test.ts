import type { ChatMessageFragment } from '@/graphql/generated/chat';
import { MessageMetadataType, transformChatMessages } from './transformChatMessages';

const ME = '1';
const OTHER = 9;

const message = (
  id: string,
  seconds: string,
  fields: Partial<ChatMessageFragment> = {},
): ChatMessageFragment => ({
  id,
  sendId: null,
  senderId: Number(ME),
  recipientId: OTHER,
  text: `Message ${id}`,
  sendDateString: seconds,
  metadataType: MessageMetadataType.Standard,
  metadata: null,
  reaction: null,
  linkPreviews: null,
  ...fields,
});

const actionPathHandler = jest.fn();

const transform = (messages: ChatMessageFragment[], lastSeenDateString?: string) =>
  transformChatMessages(messages, {
    currentUserId: ME,
    lastSeenDateString,
    googleMapsApiKey: 'key',
    actionPathHandler,
  });

test('rows stand in the order in which they were sent', () => {
  const newestFirst = [message('4', '1000'), message('3', '1000'), message('2', '999'), message('1', '0')];
  expect(transform(newestFirst).map(({ item }) => item.id)).toEqual(['1', '2', '3', '4']);
  expect(transformChatMessages(null, { currentUserId: ME, googleMapsApiKey: '', actionPathHandler })).toEqual(
    [],
  );
});

test.each([
  ['nothing read yet', undefined, ['delivered', undefined]],
  ['an older one read', '150', ['delivered', 'seen']],
  ['all read', '300', ['seen', undefined]],
])('with %s, only the newest say how far they got', (_, lastSeen, [newest, older]) => {
  const rows = transform(
    [message('4', '250', { senderId: OTHER }), message('3', '200'), message('2', '100'), message('1', '50')],
    lastSeen,
  );
  const statuses = rows.map(({ item }) => ('status' in item ? item.status : undefined));
  expect(statuses).toEqual([undefined, older, newest, undefined]);
});

test('a place to meet opens on the map with its whole address', () => {
  const place = { name: 'Cafe', formattedAddress: '1 Main St #2 & Co', latitude: '1.5', longitude: '-2' };
  const [row] = transform([
    message('1', '1', {
      metadataType: MessageMetadataType.Meetup,
      metadata: { photos: null, place, systemMessageContext: null },
    }),
  ]);
  if (row?.variant !== 'location') throw new Error('Not a place');
  expect(row.item.location).toEqual({ lat: 1.5, lng: -2, city: '', state: '' });
  row.item.onViewMap();
  expect(actionPathHandler).toHaveBeenLastCalledWith(
    'https://www.google.com/maps/search/?api=1&query=1%20Main%20St%20%232%20%26%20Co',
  );
});

test("a notice gets its icon's look and up to two buttons", () => {
  const action = { actionText: 'See offer', actionPath: '/offer', externalURL: null };
  const outside = { ...action, externalURL: 'https://lindora.test/offer' };
  const [row] = transform([
    message('1', '1', {
      metadataType: MessageMetadataType.System,
      metadata: {
        photos: null,
        place: null,
        systemMessageContext: {
          iconUrl: 'https://images.test/notifications/system_sender_profiles/300_by_300/Payments.png?v=2',
          titleText: 'An offer',
          bodyText: null,
          actions: [action, outside],
        },
      },
    }),
  ]);
  if (row?.variant !== 'system') throw new Error('Not a notice');
  expect(row.item).toMatchObject({ variant: 'shipping-refund-money', header: 'An offer', body: '' });
  row.item.primaryCTA?.onClick();
  expect(actionPathHandler).toHaveBeenLastCalledWith('/offer', action);
  row.item.secondaryCTA?.onClick();
  expect(actionPathHandler).toHaveBeenLastCalledWith('https://lindora.test/offer', outside);
});

test('a photo without its picture shows as text', () => {
  const metadata = { photos: [], place: null, systemMessageContext: null };
  expect(transform([message('1', '1', { metadataType: MessageMetadataType.Photo, metadata })])).toMatchObject(
    [{ variant: 'chat', item: { message: 'Message 1' } }],
  );
});
