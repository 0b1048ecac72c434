import { Box } from '@/kit/core/Box';
import { SkeletonContainer, SkeletonText } from '@/kit/core/Skeleton';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { Address } from '@/kit/features/place/Address';
import { UNIT_FACTS, useRentalUnitInfo } from '../../useRentalUnitInfo';
import { useRentText } from '../../useRentText';
import { useRentalDetailData } from '../RentalDetailContext';
import { RentalDetailLabel } from './RentalDetailLabel';

/** Rent, size and address of a home: what people want to know first. */
export function RentalDetailSummary() {
  const styles = useStyles();
  const { rental, loading } = useRentalDetailData();
  const rent = useRentText(rental);
  const info = useRentalUnitInfo({ keys: UNIT_FACTS, rental });
  if (loading && !rental) return <RentalDetailSummaryLoader />;
  const { name, address } = rental?.property ?? {};
  return (
    <Box cx={styles.root} testId="RentalDetailSummary">
      <RentalDetailLabel available={rental?.available} />
      {rent && (
        <Text component="h1" variant="h5">
          {rent}
        </Text>
      )}
      {info && <Text>{info}</Text>}
      {name && <Text>{name}</Text>}
      {address && <Address address={address} color="secondary" />}
    </Box>
  );
}

const RentalDetailSummaryLoader = () => (
  <SkeletonContainer testId="RentalDetailSummaryLoader">
    <SkeletonText variant="tertiaryBody1" width={100} />
    <SkeletonText variant="h5" width={95} />
    <SkeletonText variant="primaryBody1" width={300} />
    <SkeletonText variant="primaryBody1" width={150} />
    <SkeletonText variant="primaryBody1" width={280} />
  </SkeletonContainer>
);

const useStyles = makeStyles(({ spacing }) => ({ root: { gap: spacing(0.5) } }));
