import type { DocumentNode } from '@apollo/client';
import { useFragment } from '@apollo/client/react';
import { useIntl } from 'react-intl';
import { useWindowDimensions } from 'react-native';
import { Screen } from '@/frame/Screen';
import { TitledHeader } from '@/frame/TitledHeader';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { withProvider } from '@/frame/withProvider';
import { type AdditionalUnitFragment, AdditionalUnitFragmentDoc } from '@/graphql/generated/rentals';
import { Box } from '@/kit/core/Box';
import { DialogProvider } from '@/kit/core/dialog/DialogProvider';
import { IconButton } from '@/kit/core/IconButton';
import { ShareIcon } from '@/kit/core/icons/ShareIcon';
import { actionIconOverhang } from '@/kit/core/screen/ActionIcon';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { RentalsRoute } from '@/navigation/routes/rentals';
import { useRequiredRouteParams } from '@/navigation/useRouteParams';
import { CheckAvailabilityBottomSheet } from '../availability/CheckAvailabilityBottomSheet';
import { useCheckAvailabilityFormBottomSheet } from '../availability/useCheckAvailabilityFormBottomSheet';
import { RentalsScreenNames } from '../rentalsNames';
import { SaveButton } from '../save/SaveButton';
import { useRentalsAnalytics } from '../useRentalsAnalytics';
import { UNIT_FACTS, useRentalUnitInfo } from '../useRentalUnitInfo';
import { useRentText } from '../useRentText';
import { fullScreenMessages as messages } from './fullScreen.messages';
import { RentalDetailScreenFooter } from './RentalDetailScreenFooter';
import { RentalDetailFloorPlanImage } from './sections/RentalDetailFloorPlanImage';
import { RentalDetailLabel } from './sections/RentalDetailLabel';
import { useShareRental } from './useShareRental';

interface FloorPlanParams {
  /** Home as its page has shown it. */
  rental: AdditionalUnitFragment;
  /** Name of the building. */
  title?: string;
  searchSessionId?: string;
  viewOrigin?: string;
}

const TEST_ID = 'RentalDetailFloorPlanScreen';
const screenName = RentalsScreenNames.FloorPlan;
const fragment: DocumentNode = AdditionalUnitFragmentDoc;

export const RentalDetailFloorPlanScreen = withProvider(() => {
  const params = useRequiredRouteParams<FloorPlanParams>('rental');
  useScreenEvents(RentalsRoute.RentalDetailFloorPlan);
  return params ? <FloorPlan {...params} /> : null;
}, DialogProvider);

/** One home of a building, seen from above. */
function FloorPlan({ rental: opened, title, searchSessionId, viewOrigin }: FloorPlanParams) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { width } = useWindowDimensions();
  // Whether it is saved changes while the screen is open.
  const known = useFragment<AdditionalUnitFragment>({ fragment, from: `RentalUnit:${opened.id}` });
  const rental = known.complete ? known.data : opened;
  const { shareRental } = useShareRental({ rental, propertyName: title });
  const { trackContactAgentButtonClick, trackRentalShareButtonClick } = useRentalsAnalytics();
  const { open, onOpen, onClose } = useCheckAvailabilityFormBottomSheet();

  function share() {
    trackRentalShareButtonClick({ rental, screenName, searchSessionId });
    shareRental().catch(() => undefined);
  }

  function contactAgent() {
    trackContactAgentButtonClick({ rental, screenName, searchSessionId });
    onOpen();
  }

  return (
    <Screen name={RentalsRoute.RentalDetailFloorPlan} disableKeyboardAvoidance testId={TEST_ID}>
      <TitledHeader
        title={title}
        estimatedActionSize={96}
        rightAction={
          <Box cx={[styles.actions, actionIconOverhang.right]}>
            <IconButton
              aria-label={formatMessage(messages.share)}
              onClick={share}
              testId={`${TEST_ID}ShareButton`}
            >
              <ShareIcon />
            </IconButton>
            <SaveButton
              rental={rental}
              screenName={screenName}
              searchSessionId={searchSessionId}
              testId={`${TEST_ID}SaveButton`}
            />
          </Box>
        }
        BackButtonProps={{ testId: `${TEST_ID}.BackButton` }}
      />
      <ScreenContent gutter scrollable>
        <RentalDetailFloorPlanInfoRow rental={rental} />
        <Box cx={styles.plan}>
          <RentalDetailFloorPlanImage
            src={rental.floorPlan?.image?.detail}
            alt={formatMessage(messages.floorPlan)}
            size={Math.min(width, WIDEST) - 32}
          />
        </Box>
      </ScreenContent>
      <RentalDetailScreenFooter onOpen={contactAgent} />
      {open && (
        <CheckAvailabilityBottomSheet
          rental={rental}
          searchSessionId={searchSessionId}
          screenName={RentalsRoute.RentalDetailFloorPlan}
          viewOrigin={viewOrigin}
          onClose={onClose}
        />
      )}
    </Screen>
  );
}

const WIDEST = 600;

function RentalDetailFloorPlanInfoRow({ rental }: { rental: AdditionalUnitFragment }) {
  const styles = useStyles();
  const rent = useRentText(rental);
  const info = useRentalUnitInfo({ keys: UNIT_FACTS, rental });
  return (
    <Box cx={styles.info} testId="RentalDetailFloorPlanInfoRow">
      <RentalDetailLabel available={rental.available} />
      {rent && <Text variant="h5">{rent}</Text>}
      {info && <Text>{info}</Text>}
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  info: { gap: spacing(0.5), paddingVertical: spacing(2) },
  actions: { flexDirection: 'row' },
  plan: { alignItems: 'center', paddingBottom: spacing(2) },
}));
