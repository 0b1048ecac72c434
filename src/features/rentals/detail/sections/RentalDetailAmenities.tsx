import { useIntl } from 'react-intl';
import { Box } from '@/kit/core/Box';
import { CheckOutlined } from '@/kit/core/icons/CheckOutlined';
import { SkeletonContainer, SkeletonText } from '@/kit/core/Skeleton';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useRentalDetailData } from '../RentalDetailContext';
import { CollapsibleList } from './CollapsibleList';
import { Section } from './Section';
import { sectionMessages as messages } from './sections.messages';

const SHOWN = 6;

interface Entry {
  type: 'header' | 'item';
  value: string;
}

const withHeader = (header: string, amenities: readonly string[] | null | undefined): Entry[] =>
  amenities?.length
    ? [{ type: 'header', value: header }, ...amenities.map((value): Entry => ({ type: 'item', value }))]
    : [];

/** Amenities of the building, and then those of this home. */
export function RentalDetailAmenities() {
  const { formatMessage } = useIntl();
  const { rental, loading } = useRentalDetailData();
  const entries = [
    ...withHeader(formatMessage(messages.buildingAmenities), rental?.property?.amenities),
    ...withHeader(formatMessage(messages.unitAmenities), rental?.amenities),
  ];
  if (entries.length === 0 && !loading) return null;
  return (
    <Section title={formatMessage(messages.amenities)} testId="RentalDetailAmenities">
      {entries.length > 0 ? (
        <CollapsibleList
          data={entries}
          keyExtractor={({ value }, index) => `${index}:${value}`}
          renderItem={(entry, index) => <RentalDetailAmenityRow {...entry} isFirst={index === 0} />}
          maxLength={SHOWN}
        />
      ) : (
        <SkeletonContainer>
          <SkeletonText numberOfLines={SHOWN} width={150} />
        </SkeletonContainer>
      )}
    </Section>
  );
}

function RentalDetailAmenityRow({ type, value, isFirst }: Entry & { isFirst: boolean }) {
  const styles = useStyles();
  if (type === 'header') {
    return (
      <Text component="h3" variant="primaryBody1" cx={!isFirst && styles.laterHeader}>
        {value}
      </Text>
    );
  }
  return (
    <Box cx={styles.amenity}>
      <CheckOutlined fontSize="small" />
      <Text cx={styles.text}>{value}</Text>
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  laterHeader: { marginTop: spacing(1) },
  amenity: { flexDirection: 'row', alignItems: 'center', gap: spacing(0.5) },
  text: { flex: 1 },
}));
