import { useIntl } from 'react-intl';
import { useProvideSimilarItemsAlert } from '@/domain/alerts/SimilarItemsAlertContext';
import { TEMP_ID } from '@/domain/alerts/searchAlertConstants';
import { useSimilarItemsAlertAnalytics } from '@/domain/alerts/useSimilarItemsAlertAnalytics';
import { AlertStates } from '@/domain/feed/analytics/feedEvents';
import { Button } from '@/kit/core/Button';
import { AddAlertFilled } from '@/kit/core/icons/AddAlertFilled';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { TrackedBox } from '@/kit/core/visibility/TrackedBox';
import type { VisibilitySettings } from '@/kit/core/visibility/watchVisibility';
import { useScreen } from '@/kit/native/LDScreenProvider';
import { itemActionsMessages as messages } from './itemActions.messages';
import type { SectionProps } from './SectionProps';

const { SET, UNSET, UNKNOWN } = AlertStates;

const IN_SIGHT = { inSight: { min: { threshold: 0.5 }, durationMS: 0 } } satisfies VisibilitySettings;

/** Offers notifications about items like this one, or to end them. */
export function ItemDetailSimilarItemsAlert({ listing }: SectionProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { screenName } = useScreen();
  const { similarItemsAlertId, saveSimilarItemsAlert, removeSimilarItemsAlert } =
    useProvideSimilarItemsAlert();
  const { trackSimilarItemsAlertButtonClick, trackSimilarItemsAlertButtonViewed } =
    useSimilarItemsAlertAnalytics(screenName, listing.listingId);
  const isSet = Boolean(similarItemsAlertId);

  function reportView() {
    const state = similarItemsAlertId === null ? UNSET : UNKNOWN;
    trackSimilarItemsAlertButtonViewed(isSet ? SET : state);
  }

  function press() {
    // The alert is still being set.
    if (similarItemsAlertId === TEMP_ID) return;
    trackSimilarItemsAlertButtonClick(isSet ? UNSET : SET);
    if (isSet) removeSimilarItemsAlert();
    else saveSimilarItemsAlert();
  }

  return (
    <TrackedBox
      visibilityKey="SimilarItemsAlert"
      visibilitySettings={IN_SIGHT}
      onVisibilityTriggered={reportView}
      cx={styles.root}
    >
      <Text component="h2" variant="h5" cx={styles.title}>
        {formatMessage(isSet ? messages.alertActive : messages.alertInactive)}
      </Text>
      <Button
        variant={isSet ? 'tertiary' : 'primary'}
        startIcon={isSet ? undefined : AddAlertFilled}
        onClick={press}
      >
        {formatMessage(isSet ? messages.removeAlert : messages.setAlert)}
      </Button>
    </TrackedBox>
  );
}

const useStyles = makeStyles(({ palette, spacing, shape }) => ({
  root: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(1),
    padding: spacing(2),
    borderWidth: 1,
    borderColor: palette.divider,
    borderRadius: shape.borderRadius,
  },
  title: { flex: 1 },
}));
