import type { ReportReasonType } from '@/graphql/generated/schema';
import type { RequestContext } from '../../context';
import { forbidden, notFound, refusal } from '../../errors';
import type { BackendModule } from '../../module';
import { listings } from '../listings/listings';
import { isReason, NONE_OF_THESE, REASONS } from './reasons';
import { reports } from './reports';

/** What people tell the marketplace about others. */
export const reportsModule: BackendModule = {
  name: 'reports',
  resolvers: {
    Query: { getReportReasons: (_, { type }) => REASONS[type] },
    Mutation: {
      reportUserForReason: (_, { data }, context) => {
        const person = context.world.people.find(data.reportedUserId);
        if (!person) throw notFound('This person has no account any more.');
        if (person.id === context.requireUser().id) throw forbidden('This is you.');
        return report(['USER'], String(person.id), data.reasonId, data.additionalText, context);
      },
      reportListing: (_, { listingId, reasonId, notes }, context) => {
        const listing = listings(context.world).find(listingId);
        if (listing && listing.sellerId === context.requireUser().id) throw forbidden('This item is yours.');
        return report(['ITEM', 'ADS'], listing?.listingId ?? listingId, reasonId, notes, context);
      },
      reportJob: (_, { input }, context) =>
        report(['JOB'], input.reportedJobId, input.reasonId, input.additionalText, context),
    },
  },
};

function report(
  kinds: readonly [ReportReasonType, ...ReportReasonType[]],
  subjectId: string,
  reasonId: string,
  text: string | null | undefined,
  context: RequestContext,
) {
  const reporterId = context.requireUser().id;
  const note = text?.trim() ?? '';
  const kind = kinds.find((one) => isReason(reasonId, REASONS[one]));
  if (!kind && reasonId !== NONE_OF_THESE) throw notFound('This reason doesn’t exist.');
  if (!kind && !note) throw refusal(NO_NOTE);
  reports(context.world).add({ reporterId, kind: kind ?? kinds[0], subjectId, reasonId, note });
  return true;
}

const NO_NOTE = { code: 'NOTE_REQUIRED', title: 'Add a note', message: 'Please tell us what has happened.' };
