import { useIntl } from 'react-intl';
import { Box } from '@/kit/core/Box';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useRentalDetailData } from '../RentalDetailContext';
import { CollapsibleList } from './CollapsibleList';
import { Section } from './Section';
import { sectionMessages as messages } from './sections.messages';

const SHOWN = 5;

/** Costs besides the rent, and what else people ask about a building. */
export function RentalDetailPropertyDetails() {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const details = usePropertyDetails();
  if (details.length === 0) return null;
  return (
    <Section title={formatMessage(messages.propertyDetails)} testId="RentalDetailPropertyDetails">
      <CollapsibleList
        data={details}
        keyExtractor={({ label }, index) => `${index}:${label}`}
        renderItem={({ label, value }) => (
          <Box cx={styles.row}>
            <Text cx={styles.label}>{`${label}:`}</Text>
            <Text cx={styles.value}>{value}</Text>
          </Box>
        )}
        maxLength={SHOWN}
      />
    </Section>
  );
}

function usePropertyDetails() {
  const { formatMessage } = useIntl();
  const { property } = useRentalDetailData().rental ?? {};
  if (!property) return [];
  const { fees, petPolicy, parking, yearBuilt, unitCount } = property;
  const pets = petPolicy && formatMessage(petPolicy.allowed ? messages.yes : messages.no);
  const facts = [
    { label: messages.petsAllowed, value: pets },
    { label: messages.parking, value: parking?.details[0] || parking?.comment },
    { label: messages.yearBuilt, value: yearBuilt },
    { label: messages.unitCount, value: unitCount },
  ];
  return [
    ...fees,
    ...facts.flatMap(({ label, value }) =>
      value ? [{ label: formatMessage(label), value: String(value) }] : [],
    ),
  ];
}

const useStyles = makeStyles(({ spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: spacing(1) },
  label: { flex: 45 },
  value: { flex: 55 },
}));
