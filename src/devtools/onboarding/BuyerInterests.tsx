import { useIntl } from 'react-intl';
import { useGetPossibleUserInterestsQuery } from '@/graphql/generated/interests';
import { Text } from '@/kit/core/Text';
import { BurnableText } from './BurnableText';
import { onboardingStateMessages as messages } from './onboardingState.messages';
import type { BurnState } from './useResetOnboarding';

export function BuyerInterests({ burnState }: { burnState: BurnState }) {
  const { formatMessage } = useIntl();
  const { data } = useGetPossibleUserInterestsQuery({ fetchPolicy: 'cache-and-network' });
  const chosen = (data?.possibleUserInterests?.interests ?? []).filter(({ isSelected }) => isSelected);
  if (chosen.length === 0) {
    return <Text variant="secondaryBody2">{formatMessage(messages.noBuyerInterests)}</Text>;
  }
  return chosen.map(({ id, name }) => (
    <BurnableText key={id} variant="secondaryBody2" burnState={burnState}>
      {name ?? id}
    </BurnableText>
  ));
}
