import type { RequestContext } from '../../context';
import { forbidden, notFound, refusal } from '../../errors';
import type { Answered } from '../../graphql/resolvers';
import type { BackendModule } from '../../module';
import { isNear } from '../listings/isNear';
import { isForSale } from '../listings/listing';
import { describeImage } from '../listings/listingPhotos';
import { listings } from '../listings/listings';
import { listingTile } from '../listings/listingTile';
import { isHiddenFrom } from '../relations/relations';
import { searchAlerts } from '../search/searchAlerts';
import { isQuickSave, type SavedList, savedLists } from './savedLists';

const PAGE = 20;
const LONGEST_NAME = 100;
const NEAR_YOU = 24;

export const savesModule: BackendModule = {
  name: 'saves',
  resolvers: {
    Query: {
      savedLists: (_, __, context) => ownLists(context).map((list) => describe(list, context)),
      savedListsWithListingIdStatus: (_, { listingId }, context) => {
        const { id } = findListing(listingId, context);
        return ownLists(context).map((list) => ({
          savedList: describe(list, context),
          itemSaved: list.items.includes(id),
        }));
      },
      recentlySavedNearYou: (_, { input }, context) => {
        const saved = savedLists(context.world)
          .allItems()
          .flatMap((id) => listings(context.world).find(id) ?? [])
          .filter((listing) => isForSale(listing) && isNear(listing, input.zipcode))
          .filter(({ sellerId }) => !isHiddenFrom(context.caller, sellerId, context.world));
        return { listings: saved.slice(0, NEAR_YOU).map((listing) => listingTile(listing, context)) };
      },
      /** Sold and removed things stay in the list. */
      savedListItems: (_, { savedListId, page }, context) => {
        const { items } = findOwn(savedListId, context);
        const currentPage = Math.max(1, page);
        return {
          items: items
            .slice((currentPage - 1) * PAGE, currentPage * PAGE)
            .flatMap((id) => listings(context.world).find(id) ?? []),
          currentPage,
          totalItemCount: items.length,
        };
      },
    },
    Mutation: {
      addItemToSavedList: (_, { savedListId, listingId }, context) => add(savedListId, listingId, context),
      addListingToSavedList: (_, { savedListId, listingId }, context) => add(savedListId, listingId, context),
      deleteListingFromSavedList: (_, { savedListId, listingId }, context) => {
        const { id } = findListing(listingId, context);
        savedLists(context.world).remove(findOwn(savedListId, context), id);
        return true;
      },
      createSavedList: (_, { data }, context) => {
        savedLists(context.world).create(context.requireUser().id, readName(data.name));
        return true;
      },
      renameSavedList: (_, { savedListId, newName }, context) => {
        savedLists(context.world).rename(findOwn(savedListId, context), readName(newName));
        return true;
      },
      deleteSavedList: (_, { savedListId }, context) => {
        const list = findOwn(savedListId, context);
        if (isQuickSave(list)) throw forbidden('This list always stays.');
        const lists = savedLists(context.world);
        lists.delete(list);
        const alerts = searchAlerts(context.world);
        for (const itemId of list.items) {
          if (!lists.holds(list.ownerId, itemId)) alerts.deleteSetBySaving(list.ownerId, itemId);
        }
        return true;
      },
    },
    Listing: {
      saved: ({ id }, _, { world, caller }) => caller !== undefined && savedLists(world).holds(caller.id, id),
    },
  },
};

const ownLists = ({ world, requireUser }: RequestContext) => savedLists(world).of(requireUser().id);

const findOwn = (id: string, { world, requireUser }: RequestContext) =>
  savedLists(world).find(id, requireUser().id);

function findListing(id: string | number, { world }: RequestContext) {
  const listing = listings(world).find(id);
  if (!listing) throw notFound("This item doesn't exist.");
  return listing;
}

function add(savedListId: string, listingId: string | number, context: RequestContext) {
  savedLists(context.world).add(findOwn(savedListId, context), findListing(listingId, context).id);
  return true;
}

function readName(name: string) {
  const trimmed = name.trim();
  if (trimmed && trimmed.length <= LONGEST_NAME) return trimmed;
  throw refusal({
    code: 'INVALID_INPUT',
    title: 'Please choose another name',
    message: `A list needs a name of at most ${LONGEST_NAME} characters.`,
  });
}

function describe(list: SavedList, { world, origin }: RequestContext): Answered<'SavedList'> {
  const [main] = listings(world).find(list.items[0] ?? '')?.pictures ?? [];
  return {
    id: list.id,
    name: list.name,
    isQuickSave: isQuickSave(list),
    itemCount: list.items.length,
    photo: main ? describeImage(origin, main, 'list').url : '',
  };
}
