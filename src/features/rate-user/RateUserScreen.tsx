import { useIntl } from 'react-intl';
import { usePerformanceView } from '@/analytics/performance/PerformanceView';
import { useLogOnce } from '@/analytics/useLogOnce';
import { Screen } from '@/frame/Screen';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { ErrorState } from '@/kit/core/error/ErrorState';
import { SPINNER_SIZE_LARGE, Spinner } from '@/kit/core/Spinner';
import { ActionText } from '@/kit/core/screen/ActionText';
import { BackButton } from '@/kit/core/screen/BackButton';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { ScreenFooter } from '@/kit/core/screen/ScreenFooter';
import { ScreenHeader } from '@/kit/core/screen/ScreenHeader';
import { RateUserRoute } from '@/navigation/routes/people';
import { useScreenParams } from '@/navigation/useScreenParams';
import { AlreadyRated } from './AlreadyRated';
import { BuyerList } from './BuyerList';
import { ListingHeader } from './ListingHeader';
import { RatingAttributes } from './RatingAttributes';
import { rateUserMessages as messages } from './rateUser.messages';
import { SELECT_BUYER } from './rateUserState';
import { useRateUserScreenState } from './useRateUserScreenState';

const SCREEN_NAME = 'RateUserScreen';

/** After a sale the two sides rate each other, each once. */
export function RateUserScreen() {
  useScreenEvents(SCREEN_NAME);
  const params = useScreenParams(RateUserRoute.RateUser, 'listingId');
  return <Screen name={SCREEN_NAME}>{params && <Rating listingId={params.listingId} />}</Screen>;
}

function Rating({ listingId }: { listingId: string }) {
  const { formatMessage } = useIntl();
  const state = useRateUserScreenState(listingId);
  const { listing, isRatingBuyer, handleCancelClick, logShown } = state;
  usePerformanceView({ interactive: !state.loading });
  const isAsking = !state.loading && !state.error && !state.alreadyRated;
  useLogOnce(() => logShown('Cancel'), isAsking);
  useLogOnce(() => logShown('Back'), isAsking && state.canGoBack);
  const cancel = formatMessage(messages.cancel);
  const roleTitle = isRatingBuyer ? messages.rateBuyer : messages.rateSeller;

  if (state.error) {
    return (
      <ErrorState
        error={state.error}
        mayBeGone
        actions={[
          { isRetry: true, onPress: state.reload },
          { label: cancel, variant: 'secondary', onPress: handleCancelClick },
        ]}
        testId="rate-user.vesskin"
        cx={{ flexGrow: 1, justifyContent: 'center' }}
      />
    );
  }
  if (state.alreadyRated) return <AlreadyRated user={state.user} onClose={handleCancelClick} />;
  return (
    <>
      <ScreenHeader
        gutter
        variant="secondary"
        align="center"
        title={formatMessage(state.loading ? messages.rateUser : roleTitle)}
        leftAction={state.canGoBack && <BackButton onClick={state.handleBackButtonClick} />}
        rightAction={<ActionText onClick={handleCancelClick}>{cancel}</ActionText>}
        estimatedActionSize={80}
      />
      {state.loading ? (
        <Box cx={{ flex: 1, justifyContent: 'center' }}>
          <Spinner size={SPINNER_SIZE_LARGE} testId="Spinner" />
        </Box>
      ) : (
        <>
          {listing && (
            <ListingHeader
              title={listing.title}
              imageUrl={listing.photos?.[0]?.list?.url}
              onDidNotBuyItem={isRatingBuyer ? undefined : state.handleDidNotBuyItem}
            />
          )}
          <Step {...state} />
        </>
      )}
    </>
  );
}

function Step(state: ReturnType<typeof useRateUserScreenState>) {
  const { formatMessage } = useIntl();
  const { user, submitting, logShown } = state;
  useLogOnce(
    () => logShown(state.currentStep === SELECT_BUYER ? 'Confirm' : 'SubmitRating'),
    state.currentStep,
  );
  if (state.currentStep === SELECT_BUYER) {
    return (
      <>
        <ScreenContent scrollable>
          <BuyerList
            buyers={state.buyers}
            selectedBuyer={state.selectedBuyer}
            onSelection={state.handleSelectBuyer}
            onShow={() => logShown('UserList')}
          />
        </ScreenContent>
        <ScreenFooter gutter>
          <Button
            variant="primary"
            size="large"
            loading={submitting}
            disabled={!state.selectedBuyer}
            onClick={state.handleConfirmClick}
          >
            {formatMessage(messages.confirm)}
          </Button>
        </ScreenFooter>
      </>
    );
  }
  return (
    <>
      <ScreenContent scrollable>
        {user && (
          <RatingAttributes
            user={user}
            attributes={state.attributes}
            selectedRating={state.selectedRating}
            selectedAttributes={state.selectedAttributes}
            onRatingChange={state.handleRatingChange}
            onAttributeChange={state.handleAttributeChange}
            onShow={() => logShown('Stars')}
          />
        )}
      </ScreenContent>
      <ScreenFooter gutter>
        <Button
          variant="primary"
          size="large"
          loading={submitting}
          disabled={state.selectedRating === 0}
          onClick={() => state.handleSubmitRating()}
        >
          {formatMessage(messages.submitRating)}
        </Button>
      </ScreenFooter>
    </>
  );
}
