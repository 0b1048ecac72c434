import { useIntl } from 'react-intl';
import { Box } from '@/kit/core/Box';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { ChevronRightOutlined } from '@/kit/core/icons/ChevronRightOutlined';
import { SkeletonContainer, SkeletonImage, SkeletonText } from '@/kit/core/Skeleton';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useRentalsNavigation } from '@/navigation/useRentalsNavigation';
import { useRentalsAnalytics } from '../../useRentalsAnalytics';
import { UNIT_FACTS, useRentalUnitInfo } from '../../useRentalUnitInfo';
import { useRentText } from '../../useRentText';
import { type RentalDetail, useRentalDetailData } from '../RentalDetailContext';
import { CollapsibleList } from './CollapsibleList';
import { RentalDetailFloorPlanImage } from './RentalDetailFloorPlanImage';
import { RentalDetailLabel } from './RentalDetailLabel';
import { Section } from './Section';
import { sectionMessages as messages } from './sections.messages';

type Unit = NonNullable<RentalDetail['additionalUnits']>[number];

const SHOWN = 3;
const PLACEHOLDERS = [1, 2, 3];
const PLAN_SIZE = 72;

/** The open home and its neighbours that are for rent too. */
export function RentalDetailUnitsList() {
  const { formatMessage } = useIntl();
  const { rental, loading } = useRentalDetailData();
  if (!rental && !loading) return null;
  return (
    <Section title={formatMessage(messages.allUnits)} testId="RentalDetailUnitsList">
      {rental ? (
        <CollapsibleList
          data={[rental, ...(rental.additionalUnits ?? [])]}
          keyExtractor={({ id }) => id}
          renderItem={(unit) => <RentalDetailUnitRow unit={unit} />}
          maxLength={SHOWN}
        />
      ) : (
        <RentalDetailUnitsListLoader />
      )}
    </Section>
  );
}

function RentalDetailUnitRow({ unit }: { unit: Unit }) {
  const styles = useStyles();
  const { rental, searchSessionId, viewOrigin } = useRentalDetailData();
  const { trackRentalDetailFloorPlanClick } = useRentalsAnalytics();
  const { navigateToRentalDetailFloorPlan } = useRentalsNavigation();
  const rent = useRentText(unit);
  const info = useRentalUnitInfo({ keys: UNIT_FACTS, rental: unit });

  function open() {
    // The event tells on whose page people are, whichever home they look at next.
    if (rental) trackRentalDetailFloorPlanClick({ rental, searchSessionId });
    const title = rental?.property?.name;
    navigateToRentalDetailFloorPlan({ rental: unit, title, searchSessionId, viewOrigin });
  }

  return (
    <ButtonBase onClick={open} cx={styles.row} testId="RentalDetailUnitRow">
      <RentalDetailFloorPlanImage src={unit.floorPlan?.image?.thumbnail} size={PLAN_SIZE} />
      <Box cx={styles.texts}>
        <RentalDetailLabel available={unit.available} />
        {rent && <Text variant="primaryBody1">{rent}</Text>}
        {info && (
          <Text variant="secondaryBody2" noWrap>
            {info}
          </Text>
        )}
      </Box>
      <ChevronRightOutlined />
    </ButtonBase>
  );
}

function RentalDetailUnitsListLoader() {
  const styles = useStyles();
  return (
    <SkeletonContainer gap={8} testId="RentalDetailUnitsListLoader">
      {PLACEHOLDERS.map((place) => (
        <Box key={place} cx={styles.row}>
          <SkeletonImage variant="rectangular" width={PLAN_SIZE} height={PLAN_SIZE} />
          <Box cx={styles.texts}>
            <SkeletonText variant="tertiaryBody1" width={100} />
            <SkeletonText variant="primaryBody1" width={95} />
            <SkeletonText variant="secondaryBody2" width={220} />
          </Box>
        </Box>
      ))}
    </SkeletonContainer>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing(2), minHeight: PLAN_SIZE },
  texts: { flex: 1, minWidth: 0 },
}));
