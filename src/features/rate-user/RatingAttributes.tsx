import { useIntl } from 'react-intl';
import { useLogOnce } from '@/analytics/useLogOnce';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { Star } from '@/kit/core/icons/Star';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { PersonRow } from './PersonRow';
import { rateUserMessages as messages, starsMessage } from './rateUser.messages';
import type { RatedPerson } from './useRateUserData';

interface RatingAttributesProps {
  user: RatedPerson;
  /** Words to choose from for each number of stars. */
  attributes: ReadonlyMap<number, readonly string[]>;
  selectedRating: number;
  selectedAttributes: readonly string[];
  onRatingChange: (stars: number) => void;
  onAttributeChange: (attribute: string) => void;
  onShow: () => void;
}

/** The stars for somebody, and a few words that go with them. */
export function RatingAttributes({
  user,
  attributes,
  selectedRating,
  selectedAttributes,
  onRatingChange,
  onAttributeChange,
  onShow,
}: RatingAttributesProps) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  useLogOnce(onShow);
  const offered = attributes.get(selectedRating) ?? [];
  const question = formatMessage(messages.howWasIt);
  return (
    <Box cx={styles.root}>
      <Box cx={styles.person}>
        <PersonRow {...user} />
      </Box>
      <Text component="h2" variant="h4" align="center">
        {question}
      </Text>
      <Box role="radiogroup" aria-label={question} cx={styles.stars}>
        {[...attributes.keys()].sort().map((stars) => (
          <ButtonBase
            key={stars}
            role="radio"
            aria-checked={stars === selectedRating}
            aria-label={formatMessage(starsMessage, { stars })}
            onClick={() => onRatingChange(stars)}
          >
            <Star cx={[styles.star, stars <= selectedRating && styles.full]} />
          </ButtonBase>
        ))}
      </Box>
      {offered.length > 0 && (
        <>
          <Text component="h2" variant="h5" align="center">
            {formatMessage(messages.whatStoodOut)}
          </Text>
          <Box cx={styles.attributes}>
            {offered.map((attribute) => {
              const isSelected = selectedAttributes.includes(attribute);
              return (
                <Button
                  key={attribute}
                  size="small"
                  variant={isSelected ? 'primary' : 'tertiary'}
                  aria-pressed={isSelected}
                  onClick={() => onAttributeChange(attribute)}
                >
                  {attribute}
                </Button>
              );
            })}
          </Box>
        </>
      )}
    </Box>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  root: { gap: spacing(3), padding: spacing(2) },
  person: { flexDirection: 'row', alignItems: 'center', gap: spacing(2) },
  stars: { flexDirection: 'row', justifyContent: 'center' },
  star: { width: 48, height: 48, color: palette.common.limestone },
  full: { color: palette.warning.main },
  attributes: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: spacing(1) },
}));
