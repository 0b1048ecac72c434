import type { ReportReasonType } from '@/graphql/generated/schema';
import type { Answered } from '../../graphql/resolvers';

type Reason = Answered<'ReportReason'>;

const reason = (id: string, name: string, ...children: Reason[]): Reason => ({ id, name, children });

const IDENTITY = reason('scam.identity', 'Pretends to be somebody else');

const SCAM = reason(
  'scam',
  'Scam or fraud',
  reason('scam.payment', 'Asks for payment outside the app'),
  reason('scam.fake', 'Sells what doesn’t exist'),
  IDENTITY,
);

const OFFENSIVE = reason('offensive', 'Offensive or hateful');

/** Why something can be reported. The app adds "None of the above", whose id is "0". */
export const REASONS: Readonly<Record<ReportReasonType, readonly Reason[]>> = {
  USER: [
    SCAM,
    reason(
      'behavior',
      'Bad behavior',
      reason('behavior.rude', 'Rude messages'),
      reason('behavior.threats', 'Threats'),
      reason('behavior.spam', 'Sends the same message again and again'),
    ),
    reason(
      'deal',
      'A deal went wrong',
      reason('deal.no-show', 'Didn’t show up'),
      reason(
        'deal.item',
        'The item wasn’t as described',
        reason('deal.item.broken', 'It was broken'),
        reason('deal.item.other', 'It was something else'),
      ),
    ),
    reason('underage', 'Under 18 years old'),
  ],
  ITEM: [
    SCAM,
    reason(
      'prohibited',
      'Prohibited item',
      reason('prohibited.weapon', 'Weapons'),
      reason('prohibited.animal', 'Animals'),
      reason('prohibited.drugs', 'Alcohol, tobacco or drugs'),
    ),
    reason('counterfeit', 'Counterfeit'),
    reason('stolen', 'Stolen'),
    reason('category', 'Wrong category'),
    OFFENSIVE,
  ],
  JOB: [
    reason('scam', 'Scam or fraud', reason('scam.fake-job', 'The job doesn’t exist'), IDENTITY),
    reason('job.filled', 'No longer open'),
    reason('job.fee', 'Asks for money'),
    OFFENSIVE,
  ],
  ADS: [
    reason('ad.misleading', 'Misleading'),
    reason('ad.irrelevant', 'Not relevant to me'),
    reason('ad.covers', 'Covers what I want to see'),
    OFFENSIVE,
  ],
};

export const NONE_OF_THESE = '0';

export const isReason = (id: string, among: readonly Reason[]): boolean =>
  among.some((one) => one.id === id || isReason(id, one.children ?? []));
