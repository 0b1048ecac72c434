import { type ReactNode, useImperativeHandle } from 'react';
import { useIntl } from 'react-intl';
import { Screen } from '@/frame/Screen';
import { TitledHeader } from '@/frame/TitledHeader';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { Box } from '@/kit/core/Box';
import { Form } from '@/kit/core/form/Form';
import { ModalFormFieldSelection } from '@/kit/core/form/ModalFormFieldSelection';
import { Link } from '@/kit/core/Link';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { ScreenFooter } from '@/kit/core/screen/ScreenFooter';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { ServicePostingRoute } from '@/navigation/routes/services';
import { useOpenOnTop } from '@/navigation/useOpenOnTop';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { useServicePostingNavigation } from '../entry/useServicePostingNavigation';
import { ImportGoogleReviewsSection } from '../google-reviews/ImportGoogleReviewsSection';
import { usePostServiceContext } from '../PostServiceContext';
import { ServiceProfilePhoto } from '../photo/ServiceProfilePhoto';
import { ServicePostKeys } from '../ServicePostKeys';
import { muted } from './muted';
import { postServiceOverviewMessages as messages } from './overview.messages';
import { PostServiceOverviewNextButton } from './PostServiceOverviewNextButton';
import { PostServiceOverviewPriceDetails } from './PostServiceOverviewPriceDetails';
import { ServiceTextField } from './ServiceTextField';
import { useGetServicesFormData } from './useGetServicesFormData';
import { useKeepServiceDraft } from './useKeepServiceDraft';
import {
  MAX_BUSINESS_NAME_LENGTH,
  MAX_INTRODUCTION_LENGTH,
  POST_CODE_LENGTH,
} from './usePostServiceOverviewValidationSchema';

const TEST_ID = 'PostServiceOverviewScreen';

/** The form in which a business says what it offers. */
export function PostServiceOverviewScreen() {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { goBack } = useStackNavigation();
  const { isEditing, scrollViewRef, openNextRef } = usePostServiceContext();
  const openOnTop = useOpenOnTop();
  useImperativeHandle(openNextRef, () => openOnTop);
  useScreenEvents(ServicePostingRoute.PostServiceOverview);
  useKeepServiceDraft();
  return (
    <Screen name={ServicePostingRoute.PostServiceOverview} testId={TEST_ID}>
      <TitledHeader
        title={formatMessage(isEditing ? messages.editFormTitle : messages.postFormTitle)}
        goBack={goBack}
        BackButtonProps={{ 'aria-label': formatMessage(messages.backLabel) }}
      />
      <ScreenContent gutter scrollable ref={scrollViewRef}>
        <Form cx={styles.form}>
          <BusinessFields />
          <DetailFields />
          <PostServiceOverviewPriceDetails />
          <ServiceProfilePhoto />
          <ImportGoogleReviewsSection testId={`${TEST_ID}ImportGoogleReviews`} />
        </Form>
      </ScreenContent>
      <ScreenFooter gutter topBorder>
        <PostServiceOverviewNextButton />
      </ScreenFooter>
    </Screen>
  );
}

const linkTo = (open: () => void) => (parts: ReactNode) => (
  <Link key="link" variant="inherit" onClick={open}>
    {parts}
  </Link>
);

function BusinessFields() {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { navigateToServicesPostingPolicy } = useServicePostingNavigation();
  return (
    <Box cx={styles.group}>
      <ServiceTextField
        name={ServicePostKeys.BusinessName}
        label={formatMessage(messages.serviceBusinessName)}
        tooltip={formatMessage(messages.serviceBusinessNameTooltip, {
          LDLink: linkTo(navigateToServicesPostingPolicy),
        })}
        showCharCounter
        maxLength={MAX_BUSINESS_NAME_LENGTH}
      />
      <ServiceTextField
        name={ServicePostKeys.Introduction}
        label={formatMessage(messages.serviceIntroduction)}
        helpText={formatMessage(messages.serviceIntroductionHelpText)}
        showCharCounter
        maxLength={MAX_INTRODUCTION_LENGTH}
        InputProps={{
          multiline: true,
          rows: 4,
          rowsMax: 12,
          placeholder: formatMessage(messages.serviceIntroductionPlaceholder),
        }}
      />
      <ServiceTextField
        name={ServicePostKeys.YearFounded}
        label={formatMessage(messages.serviceYearFounded, { Muted: muted }) ?? ''}
        aria-label={formatMessage(messages.serviceYearFounded, { Muted: (parts) => parts.join('') })}
        InputProps={{ inputMode: 'numeric' }}
      />
    </Box>
  );
}

function DetailFields() {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { assignRef } = usePostServiceContext();
  const { serviceCategoryOptions, error, refetch } = useGetServicesFormData();
  const { navigateToServicePostingRequest } = useServicePostingNavigation();
  return (
    <Box cx={styles.group}>
      <Box cx={styles.heading}>
        <Text component="h2" variant="primaryBody1">
          {formatMessage(messages.serviceDetails)}
        </Text>
        <Text variant="secondaryBody2" color="secondary">
          {formatMessage(messages.serviceDetailsDescription)}
        </Text>
      </Box>
      <ModalFormFieldSelection
        ref={assignRef(ServicePostKeys.CategoryId)}
        fieldName={ServicePostKeys.CategoryId}
        title={formatMessage(messages.serviceCategory)}
        tooltip={formatMessage(messages.serviceCategoryTooltip, {
          LDLink: linkTo(navigateToServicePostingRequest),
        })}
        options={serviceCategoryOptions}
        error={error}
        onRetry={refetch}
        searchable
        testId={`${TEST_ID}Category`}
      />
      <ServiceTextField
        name={ServicePostKeys.Location}
        label={formatMessage(messages.serviceLocation)}
        helpText={formatMessage(messages.serviceLocationHelp, { postCodeLength: POST_CODE_LENGTH })}
        tooltip={formatMessage(messages.serviceLocationTooltip)}
        maxLength={POST_CODE_LENGTH}
        InputProps={{ inputMode: 'numeric', autoComplete: 'postal-code' }}
      />
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  form: { gap: spacing(4), paddingVertical: spacing(2) },
  group: { gap: spacing(2) },
  heading: { gap: spacing(0.5) },
}));
