import { useState } from 'react';
import { useIntl } from 'react-intl';
import { Animated } from 'react-native';
import { sameId } from '@/data/ids';
import { useP2pChat } from '@/domain/chat/useP2pChat';
import { Screen } from '@/frame/Screen';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { ServicesRoute } from '@/navigation/routes/services';
import { useRequiredRouteParams } from '@/navigation/useRouteParams';
import { useAuthUserId } from '@/state/session/session';
import { useServicesAnalytics } from '../analytics/useServicesAnalytics';
import type { SuggestedServiceCategory } from '../home/useGetSuggestedCategories';
import { ServiceSource } from '../ServiceSource';
import type { Service } from '../tile/Service';
import { detailMessages as messages } from './detail.messages';
import { ServiceDetailAdditionalDetails } from './ServiceDetailAdditionalDetails';
import { ServiceDetailProvider } from './ServiceDetailContext';
import { ServiceDetailDescription } from './ServiceDetailDescription';
import { ServiceDetailInfo } from './ServiceDetailInfo';
import { ServiceDetailReview } from './ServiceDetailReview';
import { ServiceDetailScreenFooter } from './ServiceDetailScreenFooter';
import { ServiceDetailScreenHeader } from './ServiceDetailScreenHeader';
import { ServiceDetailWebView } from './ServiceDetailWebView';
import { useAnimatedServiceDetailHeader } from './useAnimatedServiceDetailHeader';

const TEST_ID = 'ServiceDetailScreen';

interface ServiceDetailParams {
  service: Service;
  source: ServiceSource;
  serviceCategory?: SuggestedServiceCategory;
  userSearchId?: string;
}

/** One provider in full. The page is opened with all that it shows. */
export function ServiceDetailScreen() {
  useScreenEvents(ServicesRoute.ServiceDetail);
  const params = useRequiredRouteParams<ServiceDetailParams>('service', 'source');
  return params ? <ServicePage {...params} /> : null;
}

function ServicePage({ service, source, serviceCategory, userSearchId }: ServiceDetailParams) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const [isPartnerPageOpen, setPartnerPageOpen] = useState(false);
  const { scrollHandler, ...scroll } = useAnimatedServiceDetailHeader();
  const { navigateToP2pChat } = useP2pChat();
  const { trackServicesOpenClick } = useServicesAnalytics();
  const isOwn = sameId(useAuthUserId(), service.ownerId);

  function contact() {
    if (source === ServiceSource.InHouse) {
      navigateToP2pChat({
        otherUserId: String(service.ownerId),
        associatedId: service.id,
        associatedIdType: 'services',
        firstMessagePlaceholder: formatMessage(messages.chatPlaceholder),
      });
    } else {
      setPartnerPageOpen(true);
    }
    trackServicesOpenClick({
      screenName: ServicesRoute.ServiceDetail,
      serviceId: service.id,
      serviceTitle: service.businessName ?? undefined,
      serviceCategory: serviceCategory?.name ?? undefined,
      provider: source,
      userSearchId,
    });
  }

  return (
    <ServiceDetailProvider service={service} source={source}>
      <Screen name={ServicesRoute.ServiceDetail} testId={TEST_ID}>
        <ServiceDetailScreenHeader {...scroll} />
        <Animated.ScrollView
          onScroll={scrollHandler}
          scrollEventThrottle={16}
          contentContainerStyle={styles.content}
        >
          <ServiceDetailInfo />
          <ServiceDetailDescription />
          <ServiceDetailAdditionalDetails />
          <ServiceDetailReview />
        </Animated.ScrollView>
        {!isOwn && <ServiceDetailScreenFooter onOpen={contact} />}
      </Screen>
      <ServiceDetailWebView
        open={isPartnerPageOpen}
        onClose={() => setPartnerPageOpen(false)}
        testId={`${TEST_ID}WebView`}
      />
    </ServiceDetailProvider>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  content: { gap: spacing(2), paddingHorizontal: spacing(2), paddingVertical: spacing(2) },
}));
