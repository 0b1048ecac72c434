import { useIntl } from 'react-intl';
import { useCommunityNavigation } from '@/domain/community/useCommunityNavigation';
import { Text, type TextProps } from '@/kit/core/Text';
import { communityGuidelinesMessage } from './details/details.messages';
import { linkTo } from './linkTo';

/** Link to the guidelines that people agree to by writing. */
export function CommunityGuidelinesAgreementLink(props: Pick<TextProps, 'cx' | 'testId' | 'align'>) {
  const { formatMessage } = useIntl();
  const { navigateToCommunityGuidelines } = useCommunityNavigation();
  return (
    <Text {...props} variant="tertiaryBody2">
      {formatMessage(communityGuidelinesMessage, { Link: linkTo(navigateToCommunityGuidelines) })}
    </Text>
  );
}
