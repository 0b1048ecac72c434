import { useIntl } from 'react-intl';
import { useMyListingsNavigation } from '@/domain/selling/useMyListingsNavigation';
import { Screen } from '@/frame/Screen';
import { useAndroidBackButton } from '@/frame/useAndroidBackButton';
import { useScreenEvents } from '@/frame/useScreenEvents';
import type { EvaluatePurchasePostQuery } from '@/graphql/generated/paid-posting';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { JoinLindoraPro } from '@/kit/core/icons/JoinLindoraPro';
import { MarkdownBoldText } from '@/kit/core/MarkdownBoldText';
import { BackButton } from '@/kit/core/screen/BackButton';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { ScreenFooter } from '@/kit/core/screen/ScreenFooter';
import { ScreenHeader } from '@/kit/core/screen/ScreenHeader';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { PaywallRoute } from '@/navigation/routes/premium';
import { useCloseWhen } from '@/navigation/useCloseWhen';
import { useRouteParams } from '@/navigation/useRouteParams';
import { CheckList } from './CheckList';
import { GetMorePostsCta } from './GetMorePostsCta';

type Overview = NonNullable<NonNullable<EvaluatePurchasePostQuery['evaluatePurchasePost']>['overview']>;
type ForceUpsell = NonNullable<Overview['forceUpsell']>;

const NAME = PaywallRoute.ForceUpsell;
export const FORCE_UPSELL_TEST_ID = 'ForceUpsell';

/** Offer of another account for sellers who can't post more as private people. */
export function ForceUpsellScreen() {
  const { forceUpsell } = useRouteParams<{ forceUpsell: ForceUpsell }>();
  const { title, link } = forceUpsell ?? {};
  const isComplete = Boolean(title && link?.href && link.text);
  useCloseWhen(!isComplete);
  return forceUpsell && isComplete ? <Upsell {...forceUpsell} /> : null;
}

function Upsell({ title, description, link, valueProps }: ForceUpsell) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { navigateToMyListings } = useMyListingsNavigation();
  useScreenEvents(NAME);
  // The post below it can't be sent: back leaves it as well.
  useAndroidBackButton(() => {
    navigateToMyListings();
    return true;
  });
  return (
    <Screen name={NAME}>
      <ScreenHeader
        gutter
        align="center"
        rightAction={
          <BackButton
            align="close"
            aria-label={formatMessage(commonActions.close)}
            onClick={() => navigateToMyListings()}
            testId={`${FORCE_UPSELL_TEST_ID}CloseButton`}
          />
        }
      />
      <ScreenContent gutter scrollable ScrollViewProps={{ contentContainerStyle: styles.content }}>
        <Text component="h1" variant="h4" align="center" testId={`${FORCE_UPSELL_TEST_ID}Title`}>
          {title}
        </Text>
        {description ? (
          <MarkdownBoldText copy={description} regularVariant="secondaryBody2" align="center" />
        ) : null}
        <JoinLindoraPro cx={styles.picture} />
        {valueProps?.length ? <CheckList messagesList={valueProps} testId="CheckList" /> : null}
      </ScreenContent>
      <ScreenFooter gutter>
        <GetMorePostsCta ctaTitle={link?.text ?? ''} upsellUrl={link?.href ?? ''} screenName={NAME} />
      </ScreenFooter>
    </Screen>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  content: { alignItems: 'center', gap: spacing(3), paddingBottom: spacing(2) },
  picture: { width: 200, height: 160 },
}));
