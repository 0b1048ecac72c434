import { randomUUID } from 'node:crypto';
import type { Answered } from '../../graphql/resolvers';
import type { World } from '../../world';

type Kind = 'TITLE' | 'DESCRIPTION' | 'CATEGORY' | 'PRICE';

/** The trace that the app sends back with what the seller has made of an advice. */
export const traceAdvice = (
  kind: Kind,
  recommendedContent: string | undefined,
  { clock }: World,
): Answered<'ContentRecommendation'> | null =>
  recommendedContent === undefined
    ? null
    : {
        recommendationId: randomUUID(),
        recommendationRequestId: randomUUID(),
        recommendationType: kind,
        recommendationTimestamp: new Date(clock.now()).toISOString(),
        recommendationMetadata: '{}',
        recommendedContent,
        recommendationServerRenderTimeMS: 1,
        recommendationSignature: '',
      };
