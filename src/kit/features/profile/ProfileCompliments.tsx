import { type Ref, useState } from 'react';
import { useIntl } from 'react-intl';
import type { ViewInstance } from 'react-native';
import { Box } from '@/kit/core/Box';
import { CollapsibleButton } from '@/kit/core/content/CollapsibleButton';
import { Hidden } from '@/kit/core/Hidden';
import { useIsMobile } from '@/kit/core/hooks/useMediaQuery';
import { Text, type TextProps } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { ProfileCompliment } from './ProfileCompliment';
import { complimentMessages as messages } from './profileSections.messages';

interface Compliment {
  /** Text of the compliment, unique in a list. */
  text: string;
  count: number;
}

export interface ProfileComplimentsProps {
  compliments: readonly Compliment[];
  headingComponent?: TextProps['component'];
  testId?: string;
  ref?: Ref<ViewInstance>;
}

const SHOWN_ON_PHONES = 4;

/** Number of compliments that fit side by side, with room to spare. */
function countFitting(widths: readonly number[], room: number) {
  let left = room;
  const firstTooWide = widths.findIndex((width) => {
    left -= width;
    return left <= 0;
  });
  return firstTooWide < 0 ? widths.length : firstTooWide;
}

/** What others have praised: as much as one line holds, and on request all of it. Screen readers always read all. */
export function ProfileCompliments({
  compliments,
  headingComponent = 'h3',
  testId,
  ref,
}: ProfileComplimentsProps) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const isMobile = useIsMobile();
  const [isExpanded, setIsExpanded] = useState(false);
  const [room, setRoom] = useState(0);
  // Widths of the compliments. Unmeasured ones count as 0, so that they are shown and measured.
  const [widths, setWidths] = useState<Readonly<Record<string, number>>>({});

  const total = compliments.length;
  const fitting = countFitting(
    compliments.map(({ text }) => widths[text] ?? 0),
    room,
  );
  if (isExpanded && !isMobile && room > 0 && fitting === total) setIsExpanded(false);
  const shown = isExpanded || room === 0 ? total : isMobile ? SHOWN_ON_PHONES : fitting;

  return (
    <Box ref={ref} testId={testId} cx={styles.root}>
      <Text component={headingComponent} variant="h3">
        {formatMessage(messages.header)}
      </Text>
      <Box role="list" cx={styles.list} onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.width)}>
        {compliments.map(({ text, count }, index) => (
          <Box key={text} role="listitem" testId={testId && `${testId}-container`}>
            <Hidden>
              <Text>
                {count} {text} {formatMessage(count > 1 ? messages.compliments : messages.compliment)}
              </Text>
            </Hidden>
            {index < shown && (
              <Box
                cx={styles.compliment}
                onLayout={({ nativeEvent }) =>
                  setWidths((known) => ({ ...known, [text]: nativeEvent.layout.width }))
                }
              >
                <ProfileCompliment text={text} count={count} testId={testId} />
              </Box>
            )}
          </Box>
        ))}
      </Box>
      {(shown < total || isExpanded) && (
        <Box aria-hidden>
          <CollapsibleButton
            expanded={isExpanded}
            onClick={() => setIsExpanded(!isExpanded)}
            testId={testId && `${testId}-SeeMoreLess`}
          />
        </Box>
      )}
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { gap: spacing(1) },
  list: { flexDirection: 'row', flexWrap: 'wrap', rowGap: spacing(1) },
  /** Padding between compliments counts as part of the width of the first. */
  compliment: { paddingRight: spacing(3) },
}));
