import { useIntl } from 'react-intl';
import { Avatar } from '@/kit/core/avatar/Avatar';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { LDNavigation } from '@/navigation/LDNavigation';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { detailMessages as messages } from './detail.messages';
import { useServiceDetailContext } from './ServiceDetailContext';

const SIZE = 72;

/** The picture of a provider, which opens large. */
export function ServiceDetailImage({ testId = 'ServiceDetailImage' }: { testId?: string }) {
  const { formatMessage } = useIntl();
  const { imageUrl, businessName } = useServiceDetailContext().service;
  const avatar = <Avatar size={SIZE} variant="userSmall" src={imageUrl} alt={businessName ?? undefined} />;
  if (!imageUrl) return avatar;
  const alt = businessName ?? undefined;
  return (
    <ButtonBase
      aria-label={formatMessage(messages.viewPhoto)}
      onClick={() => LDNavigation.navigateToRoute(LDNavigableRoute.PhotoPreview, { photoUri: imageUrl, alt })}
      testId={testId}
    >
      {avatar}
    </ButtonBase>
  );
}
