import { useIntl } from 'react-intl';
import { ContentBlock } from '@/kit/core/content/ContentBlock';
import { Text } from '@/kit/core/Text';
import { ServiceSource } from '../ServiceSource';
import { detailMessages as messages } from './detail.messages';
import { useServiceDetailContext } from './ServiceDetailContext';
import { ServiceDetailDivider } from './ServiceDetailDivider';

/** Heights of the description in points, until somebody wants to read it all. */
const heights: Record<ServiceSource, number> = {
  [ServiceSource.Thumbtack]: 120,
  [ServiceSource.InHouse]: 230,
};

export function ServiceDetailDescription() {
  const { formatMessage } = useIntl();
  const { service, source } = useServiceDetailContext();
  return (
    <>
      <ServiceDetailDivider />
      <ContentBlock
        title={formatMessage(messages.introduction)}
        headingComponent="h2"
        collapsible
        maxHeight={heights[source]}
        testId="ServiceDetailDescription"
      >
        <Text>{service.description}</Text>
      </ContentBlock>
    </>
  );
}
