import { useState } from 'react';
import { useIntl } from 'react-intl';
import { useWindowDimensions } from 'react-native';
import { prettyNumberFormatter } from '@/config/format/numbers';
import { Box } from '@/kit/core/Box';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { contentMessages } from '@/kit/core/content/content.messages';
import { BAR_TEXT_GROWTH } from '@/kit/core/screen/barTextGrowth';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import type { PublicProfile } from '../PublicProfile';
import { profileMessages } from '../profile.messages';

const SHOWN_AT_FIRST = 4;

/** Least width of a compliment. In large letters each has a line of its own. */
const LEAST_WIDTH = 130;

/** Compliments from others, with the number of each. */
export function Compliments({
  compliments,
}: {
  compliments: NonNullable<PublicProfile['ratingAttributes']>;
}) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const { fontScale } = useWindowDimensions();
  const [isExpanded, setIsExpanded] = useState(false);
  return (
    <Box cx={styles.root}>
      <Text component="h2" variant="h5">
        {formatMessage(profileMessages.compliments)}
      </Text>
      <Box cx={styles.list}>
        {compliments.slice(0, isExpanded ? undefined : SHOWN_AT_FIRST).map(({ value, count }) => (
          <Box key={value} accessible cx={[styles.compliment, { minWidth: fontScale * LEAST_WIDTH }]}>
            <Box cx={styles.pill}>
              <Text variant="secondaryBody1" maxFontSizeMultiplier={BAR_TEXT_GROWTH}>
                {prettyNumberFormatter(count ?? 0)}
              </Text>
            </Box>
            <Text variant="secondaryBody2" numberOfLines={2} cx={styles.label}>
              {value}
            </Text>
          </Box>
        ))}
      </Box>
      {compliments.length > SHOWN_AT_FIRST && (
        <ButtonBase
          aria-expanded={isExpanded}
          hitSlop={8}
          cx={styles.toggle}
          onClick={() => setIsExpanded(!isExpanded)}
        >
          <Text variant="secondaryBody1" color="link">
            {formatMessage(isExpanded ? contentMessages.less : contentMessages.more)}
          </Text>
        </ButtonBase>
      )}
    </Box>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  root: { gap: spacing(1.5), paddingHorizontal: spacing(2) },
  list: { flexDirection: 'row', flexWrap: 'wrap', rowGap: spacing(1) },
  compliment: { width: '50%', minHeight: 36, flexDirection: 'row', alignItems: 'center', gap: spacing(1) },
  pill: {
    width: 40,
    height: 32,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: palette.divider,
    alignItems: 'center',
    justifyContent: 'center',
  },
  label: { flex: 1 },
  toggle: { alignSelf: 'flex-start' },
}));
