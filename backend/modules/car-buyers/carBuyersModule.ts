import type { BuyerProfileInput } from '@/graphql/generated/schema';
import type { RequestContext } from '../../context';
import { invalidInput } from '../../errors';
import type { BackendModule } from '../../module';
import { typedText } from '../../typedText';
import { worldState } from '../../world';
import { findListing } from '../chat/conversation';
import { discussions } from '../chat/discussions';
import { checkMayWrite, checkPace } from '../chat/rules';
import { notifications } from '../inbox/notifications';

type Profile = Record<'name' | 'email' | 'phoneNumber', string>;

interface Car {
  listingId?: string | null;
  itemId?: { itemId?: string | number | null } | null;
}

/** By person: how car dealers may reach them. */
const profiles = worldState(() => new Map<number, Profile>(), 'carBuyers');

/** What buyers of cars tell dealers of themselves. */
export const carBuyersModule: BackendModule = {
  name: 'car-buyers',
  resolvers: {
    Query: {
      autoBuyerProfile: (_, __, { world, requireUser }) => profiles(world).get(requireUser().id) ?? null,
    },
    Mutation: {
      saveCarBuyerProfile: (_, { buyerProfile }, context) => save(buyerProfile, context),
      saveAndSendCarBuyerProfile: (_, { buyerProfile, ...car }, context) =>
        save(buyerProfile, context) && send(car, context),
      sendExistingCarBuyerProfile: (_, car, context) => send(car, context),
      /** Reminds the buyer to tell how dealers may reach them; the dealer hears nothing. */
      nudgeForCarBuyerProfile: (_, car, context) => {
        const listing = findCar(car, context);
        notifications(context.world).tell({
          ownerId: context.requireUser().id,
          type: 'car-buyer-profile',
          text: `Dealers answer faster when they know how to reach you. Ask again about “${listing.title}”.`,
          picture: listing.pictures[0],
          listingId: listing.listingId,
          actionPath: `item/detail/${listing.listingId}`,
        });
        return true;
      },
    },
    ChatDiscussion: {
      buyerProfile: (_, __, { world, caller }) => (caller && profiles(world).get(caller.id)) ?? null,
    },
  },
};

const findCar = ({ listingId, itemId }: Car, context: RequestContext) =>
  findListing(String(listingId ?? itemId?.itemId ?? ''), context);

function save({ name, email, phoneNumber }: BuyerProfileInput, { world, requireUser }: RequestContext): true {
  const profile = {
    name: typedText(name, 100),
    email: typedText(email, 254),
    phoneNumber: typedText(phoneNumber, 30),
  };
  if (!profile.name || !(profile.email || profile.phoneNumber)) {
    throw invalidInput('Please enter your name, and a phone number or an email address.');
  }
  profiles(world).set(requireUser().id, profile);
  return true;
}

/** Sends the buyer's profile into the conversation with the dealer, where nobody else reads it. */
function send(car: Car, context: RequestContext): true {
  const { world } = context;
  const { id } = context.requireUser();
  const { sellerId, listingId } = findCar(car, context);
  const profile = profiles(world).get(id);
  if (!profile || sellerId === id) throw invalidInput('There is nothing to send.');
  const all = discussions(world);
  const discussion = all.between(id, sellerId, listingId) ?? all.prepare(id, sellerId, listingId);
  checkMayWrite(discussion, id, world);
  checkPace(id, world);
  const bodyText = [profile.name, profile.phoneNumber, profile.email].filter(Boolean).join('\n');
  // The same again, with nothing said in between, comes of a lost answer.
  if (discussion.messages.at(-1)?.notice?.bodyText === bodyText) return true;
  const notice = {
    titleText: 'Contact information',
    bodyText,
    icon: '/autos/chat_icons/car_buyer_profile_icon/car_buyer_profile_icon.png',
    actions: [],
  };
  all.postNotice(discussion, notice, [sellerId]);
  return true;
}
