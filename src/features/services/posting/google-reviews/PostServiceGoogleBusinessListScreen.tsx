import { useState } from 'react';
import { useIntl } from 'react-intl';
import { useLogOnce } from '@/analytics/useLogOnce';
import { ExplainedError } from '@/data/errors/ExplainedError';
import { Screen } from '@/frame/Screen';
import { useAction } from '@/frame/useAction';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { Button } from '@/kit/core/Button';
import { EmptyState } from '@/kit/core/EmptyState';
import { RadioBox } from '@/kit/core/form/RadioBox';
import { RadioGroup } from '@/kit/core/form/RadioGroup';
import { PupConfused } from '@/kit/core/icons/PupConfused';
import { SkeletonBox, SkeletonContainer, SkeletonText } from '@/kit/core/Skeleton';
import { CloseButton } from '@/kit/core/screen/CloseButton';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { ScreenFooter } from '@/kit/core/screen/ScreenFooter';
import { ScreenHeader } from '@/kit/core/screen/ScreenHeader';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { ServicePostingGoogleReviewsRoute } from '@/navigation/routes/services';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { postServiceGoogleBusinessListMessages as messages } from './googleReviews.messages';
import { useImportGoogleReviewsContext } from './ImportGoogleReviewsContext';
import { useServicePostingGoogleReviewsNavigation } from './useServicePostingGoogleReviewsNavigation';

const NAME = ServicePostingGoogleReviewsRoute.PostServiceGoogleBusinessList;
const TEST_ID = 'PostServiceGoogleBusinessListScreen';

/** Asks which business the Google reviews are to come from. */
export function PostServiceGoogleBusinessListScreen() {
  const { formatMessage } = useIntl();
  const navigation = useStackNavigation();
  const {
    businesses,
    businessSelected,
    fetchListOfBusinesses,
    fetchReviewsFromBusiness,
    clearGoogleReviews,
  } = useImportGoogleReviewsContext();
  const { navigateToGoogleAddReviews, leaveGoogleReviews } = useServicePostingGoogleReviewsNavigation();
  useScreenEvents(NAME);

  const [isSearching, setIsSearching] = useState(true);
  const { run: search } = useAction(async () => {
    try {
      await fetchListOfBusinesses();
    } catch {
      if (!navigation.isFocused()) return;
      throw new ExplainedError({ message: formatMessage(messages.fetchListOfBusinessesError) });
    } finally {
      setIsSearching(false);
    }
  });
  useLogOnce(() => {
    clearGoogleReviews();
    search();
  });

  const { run: goOn, loading } = useAction(async () => {
    if (!businessSelected) return leaveGoogleReviews();
    try {
      await fetchReviewsFromBusiness();
    } catch {
      if (!navigation.isFocused()) return;
      throw new ExplainedError({ message: formatMessage(messages.fetchReviewsFromBusinessError) });
    }
    if (navigation.isFocused()) navigateToGoogleAddReviews();
  });

  function close() {
    clearGoogleReviews();
    leaveGoogleReviews();
  }

  return (
    <Screen name={NAME} testId={TEST_ID}>
      <ScreenHeader
        gutter
        variant="secondary"
        align="center"
        title={formatMessage(messages.selectBusiness)}
        rightAction={<CloseButton onClick={close} />}
        testId={`${TEST_ID}Header`}
      />
      <ScreenContent gutter scrollable testId={`${TEST_ID}Content`}>
        {businesses ? <Businesses /> : isSearching ? <Skeleton /> : <NoBusinesses />}
      </ScreenContent>
      <ScreenFooter gutter topBorder testId={`${TEST_ID}Footer`}>
        <Button variant="primary" size="large" loading={isSearching || loading} onClick={goOn}>
          {formatMessage(businesses ? messages.next : messages.close)}
        </Button>
      </ScreenFooter>
    </Screen>
  );
}

function Businesses() {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { businesses = [], businessSelected, setBusinessSelected } = useImportGoogleReviewsContext();
  return (
    <>
      <Text cx={styles.description}>{formatMessage(messages.selectBusinessDescription)}</Text>
      <RadioGroup
        name="listOfBusinesses"
        aria-label={formatMessage(messages.selectBusiness)}
        value={businessSelected?.name}
        onChange={(_, value) => setBusinessSelected(businesses.find(({ name }) => name === value))}
        cx={styles.businesses}
        testId={`${TEST_ID}List`}
      >
        {businesses.map(({ name, title }) => (
          <RadioBox key={name} value={name} label={title} />
        ))}
      </RadioGroup>
    </>
  );
}

function NoBusinesses() {
  const { formatMessage } = useIntl();
  return (
    <EmptyState
      icon={<PupConfused cx={{ width: 120, height: 120 }} />}
      title={formatMessage(messages.emptyStateTitle)}
      description={formatMessage(messages.emptyStateDescription)}
      testId={`${TEST_ID}EmptyState`}
    />
  );
}

const Skeleton = () => (
  <SkeletonContainer gap={16} testId={`${TEST_ID}Loader`}>
    <SkeletonText numberOfLines={3} />
    <SkeletonBox height={56} />
    <SkeletonBox height={56} />
    <SkeletonBox height={56} />
  </SkeletonContainer>
);

const useStyles = makeStyles(({ spacing }) => ({
  description: { paddingVertical: spacing(2) },
  businesses: { gap: spacing(2) },
}));
