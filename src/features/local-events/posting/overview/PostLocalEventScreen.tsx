import { PortalHost } from '@gorhom/portal';
import { useFormikContext } from 'formik';
import { useImperativeHandle } from 'react';
import { useIntl } from 'react-intl';
import { Screen } from '@/frame/Screen';
import { useAndroidBackButton } from '@/frame/useAndroidBackButton';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { useUnfinishedForm } from '@/frame/useUnfinishedForm';
import { Button } from '@/kit/core/Button';
import { Divider } from '@/kit/core/Divider';
import { useConfirmationDialogIfNeeded } from '@/kit/core/dialog/useConfirmationDialogIfNeeded';
import { ErrorState } from '@/kit/core/error/ErrorState';
import { Form } from '@/kit/core/form/Form';
import { useSubmit } from '@/kit/core/form/useSubmit';
import { CloseButton } from '@/kit/core/screen/CloseButton';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { ScreenFooter } from '@/kit/core/screen/ScreenFooter';
import { ScreenHeader } from '@/kit/core/screen/ScreenHeader';
import { ScreenBelowSheets } from '@/kit/core/sheet/ScreenBelowSheets';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LocalEventPostingRoute } from '@/navigation/routes/localEvents';
import { useOpenOnTop } from '@/navigation/useOpenOnTop';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { LocalEventPostingAnalyticsElementName as Element } from '../analytics/localEventPostingNames';
import { useLocalEventPostingAnalytics } from '../analytics/useLocalEventPostingAnalytics';
import { EVENT_FORM, type LocalEventPostFormValues, newEventPost } from '../form/eventPost';
import { useEventToEdit } from '../LocalEventEditProvider';
import { useLocalEventPostFlow } from '../LocalEventPostFlowContext';
import { EventPhotoSelector, IMAGE_PICKER_MODAL_PORTAL_HOST } from '../photo/EventPhotoSelector';
import { useEventPhotos } from '../photo/LocalEventPhotoProvider';
import { postingMessages as messages } from '../posting.messages';
import { LocalEventAudienceField } from './LocalEventAudienceField';
import { LocalEventCategoriesField } from './LocalEventCategoriesField';
import { LocalEventPriceField } from './LocalEventPriceField';
import { LocalEventTicketUrlField } from './LocalEventTicketUrlField';
import { EventAddressOverview, EventDateTimeOverview, EventTitleDescriptionOverview } from './OverviewRows';

const NAME = LocalEventPostingRoute.PostLocalEvent;

/** All that makes an event, with ways to the screens on which it is filled in. */
export function PostLocalEventScreen() {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const isEditing = useEventToEdit() !== undefined;
  const { scrollViewRef, scrollToFirstInvalidField, optionsError, reloadOptions, onFormRef } =
    useLocalEventPostFlow();
  const openOnTop = useOpenOnTop();
  useImperativeHandle(onFormRef, () => openOnTop);
  const { trackButtonClick } = useLocalEventPostingAnalytics();
  const { isSubmitting } = useFormikContext();
  const submit = useSubmit();
  const leave = useLeaveForm();
  useScreenEvents(NAME);

  function post() {
    trackButtonClick(Element.PostMyEvent);
    submit();
    scrollToFirstInvalidField();
  }

  const retry = { label: formatMessage(messages.retry), isRetry: true, onPress: reloadOptions };
  return (
    <>
      <ScreenBelowSheets>
        <Screen name={NAME} testId={NAME}>
          <ScreenHeader
            gutter
            variant="secondary"
            align="center"
            title={formatMessage(isEditing ? messages.editTitle : messages.postTitle)}
            rightAction={<CloseButton onClick={leave} />}
          />
          {optionsError ? (
            <ScreenContent cx={{ justifyContent: 'center' }}>
              <ErrorState error={optionsError} actions={[retry]} />
            </ScreenContent>
          ) : (
            <>
              <ScreenContent gutter scrollable ref={scrollViewRef}>
                <Form cx={styles.form}>
                  <EventPhotoSelector />
                  <EventTitleDescriptionOverview />
                  <Divider />
                  <EventDateTimeOverview />
                  <Divider />
                  <EventAddressOverview />
                  <Divider />
                  <LocalEventCategoriesField />
                  <LocalEventPriceField />
                  <LocalEventTicketUrlField />
                  <LocalEventAudienceField />
                </Form>
              </ScreenContent>
              <ScreenFooter gutter topBorder>
                <Button variant="primary" size="large" loading={isSubmitting} onClick={post}>
                  {formatMessage(isEditing ? messages.update : messages.post)}
                </Button>
              </ScreenFooter>
            </>
          )}
        </Screen>
      </ScreenBelowSheets>
      <PortalHost name={IMAGE_PICKER_MODAL_PORTAL_HOST} />
    </>
  );
}

/** Leaving the form asks first once something was filled in. */
function useLeaveForm() {
  const { formatMessage } = useIntl();
  const { goBack } = useStackNavigation();
  const isNew = useEventToEdit() === undefined;
  const { postedEvent } = useLocalEventPostFlow();
  const { values, initialValues } = useFormikContext<LocalEventPostFormValues>();
  // A new event can begin with what was left unfinished.
  const beginning = isNew ? newEventPost : initialValues;
  const { hasChanged: hasPhotoChanged } = useEventPhotos();
  const { openConfirmationDialogIfNeeded } = useConfirmationDialogIfNeeded();
  // The audience of a new form is no change: the form chooses the usual one by itself.
  const audiences = beginning.audiences ? values.audiences : '';
  const isChanged = JSON.stringify({ ...values, audiences }) !== JSON.stringify(beginning);
  useUnfinishedForm(isNew ? EVENT_FORM : undefined, isChanged && !postedEvent ? values : undefined);
  const leave = () =>
    openConfirmationDialogIfNeeded({
      description: formatMessage(messages.discardDescription),
      hasChanged: hasPhotoChanged || isChanged,
      onConfirm: () => goBack(),
    });
  useAndroidBackButton(() => {
    leave();
    return true;
  });
  return leave;
}

const useStyles = makeStyles(({ spacing }) => ({
  form: { gap: spacing(2), paddingTop: spacing(1), paddingBottom: spacing(4) },
}));
