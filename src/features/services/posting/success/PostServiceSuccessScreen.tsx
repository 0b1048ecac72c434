import { useEffect } from 'react';
import { useIntl } from 'react-intl';
import { PushPermissionRunnerKeys } from '@/domain/permissions/push/pushPromptOccasions';
import { SERVICE_POST_PROMPT_TEXT } from '@/domain/permissions/push/pushPrompts.messages';
import { usePushPromptWithCustomRunner } from '@/domain/permissions/push/usePushPromptWithCustomRunner';
import { useRequestPushNotificationPermission } from '@/domain/permissions/push/useRequestPushNotificationPermission';
import { Screen } from '@/frame/Screen';
import { useAndroidBackButton } from '@/frame/useAndroidBackButton';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { Button } from '@/kit/core/Button';
import { CloseOutlined } from '@/kit/core/icons/CloseOutlined';
import { HappyGroupHero } from '@/kit/core/icons/HappyGroupHero';
import { ActionIcon } from '@/kit/core/screen/ActionIcon';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { ScreenFooter } from '@/kit/core/screen/ScreenFooter';
import { ScreenHeader } from '@/kit/core/screen/ScreenHeader';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { ServicePostingRoute } from '@/navigation/routes/services';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useServicesNavigation } from '@/navigation/useServicesNavigation';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { setHasDraftStarted, setServicePostDraft } from '@/state/slices/servicePosting';
import { useAppDispatch } from '@/state/store';
import { PostServiceSuccessScreenVariant } from '../ServicePostKeys';
import { postServiceSuccessMessages as messages } from './success.messages';

const TEST_ID = 'PostServiceSuccessScreen';

const { Post, Update, Repost } = PostServiceSuccessScreenVariant;
const titles = { [Post]: messages.postTitle, [Update]: messages.updateTitle, [Repost]: messages.repostTitle };

/** Success page of a posted service. Nothing leads back into the flow from here. */
export function PostServiceSuccessScreen() {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { variant = Post } = useRouteParams<{ variant: PostServiceSuccessScreenVariant }>();
  const navigation = useStackNavigation();
  const { navigateToMyServices } = useServicesNavigation();
  useScreenEvents(ServicePostingRoute.PostServiceSuccess);
  useForgetDraft(variant === Post);

  const close = () => navigation.getParent()?.goBack();
  useAndroidBackButton(() => {
    close();
    return true;
  });

  return (
    <Screen name={ServicePostingRoute.PostServiceSuccess} testId={TEST_ID}>
      <ScreenHeader
        gutter
        variant="secondary"
        align="center"
        title={formatMessage(titles[variant])}
        rightAction={
          <ActionIcon align="right" aria-label={formatMessage(messages.closeLabel)} onClick={close}>
            <CloseOutlined />
          </ActionIcon>
        }
        testId={`${TEST_ID}Header`}
      />
      <ScreenContent
        gutter
        scrollable
        ScrollViewProps={{ contentContainerStyle: styles.content }}
        testId={`${TEST_ID}Content`}
      >
        <HappyGroupHero cx={styles.hero} />
        <Text component="h2" variant="h3" align="center">
          {formatMessage(messages.title)}
        </Text>
        {variant !== Repost && <Text align="center">{formatMessage(messages.description1)}</Text>}
        <NotificationsOffer />
      </ScreenContent>
      <ScreenFooter gutter topBorder testId={`${TEST_ID}Footer`}>
        <Button
          variant="primary"
          size="large"
          onClick={() => navigateToMyServices()}
          testId={`${TEST_ID}ManageButton`}
        >
          {formatMessage(messages.manageButtonTitle)}
        </Button>
      </ScreenFooter>
    </Screen>
  );
}

/** The next service begins with an empty form. */
function useForgetDraft(isPosted: boolean) {
  const dispatch = useAppDispatch();
  useEffect(() => {
    if (!isPosted) return;
    dispatch(setServicePostDraft(undefined));
    dispatch(setHasDraftStarted(false));
  }, [isPosted, dispatch]);
}

function NotificationsOffer() {
  const { formatMessage } = useIntl();
  const { isOptedOut } = useRequestPushNotificationPermission();
  const { showPromptIfPossible } = usePushPromptWithCustomRunner();
  if (!isOptedOut) return null;

  const ask = () =>
    showPromptIfPossible({
      runnerKey: PushPermissionRunnerKeys.ServicePost,
      // Whoever presses the button wants to be asked.
      runnerConditions: {},
      iconVariant: 'BellOutlined',
      cancelable: true,
      dialogText: SERVICE_POST_PROMPT_TEXT,
    });

  return (
    <>
      <Text align="center">{formatMessage(messages.description2)}</Text>
      <Button variant="flat" onClick={() => void ask()} testId={`${TEST_ID}NotificationsButton`}>
        {formatMessage(messages.notificationsCta)}
      </Button>
    </>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  content: { alignItems: 'center', gap: spacing(2), paddingVertical: spacing(4) },
  hero: { width: 200, height: 160 },
}));
