import { useState } from 'react';
import { useIntl } from 'react-intl';
import type { LocalEventTileFragment } from '@/graphql/generated/events';
import { Box } from '@/kit/core/Box';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { Image } from '@/kit/core/Image';
import { PinOutlined } from '@/kit/core/icons/PinOutlined';
import { Pill } from '@/kit/core/Pill';
import { SkeletonImage } from '@/kit/core/Skeleton';
import { Text } from '@/kit/core/Text';
import type { Cx } from '@/kit/core/theme/cx';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useLocalEventsNavigation } from '../useLocalEventsNavigation';
import { getDateText } from './getDateText';
import { tileMessages as messages } from './tile.messages';

/** Height of the picture in a feed. */
export const IMAGE_HEIGHT = 201;

export interface LocalEventTileProps {
  tile: Pick<LocalEventTileFragment, 'localEvent'>;
  /** Called before the event's page opens. */
  onClick?: () => void;
  testId?: string;
}

interface LocalEventFeedTileV2Props extends LocalEventTileProps {
  /** Width over height of the picture, for a tile that stands alone and brings no margins. */
  aspectRatioOverride?: number;
}

/** An event with its picture. */
export function LocalEventFeedTileV2({
  tile: { localEvent },
  onClick,
  aspectRatioOverride,
  testId = 'LocalEventFeedTileV2',
}: LocalEventFeedTileV2Props) {
  const styles = useStyles();
  const { navigateToLocalEventDetail } = useLocalEventsNavigation();
  // Loaded pictures are known by address: a recycled row shows another event's picture.
  const [loadedUrl, setLoadedUrl] = useState<string>();
  const [failedUrl, setFailedUrl] = useState<string>();
  if (!localEvent) return null;
  const { id, title, neighborhood, feedImageUrl, categories, pills } = localEvent;
  const isNew = pills?.includes('New');
  const picture = feedImageUrl && feedImageUrl !== failedUrl ? feedImageUrl : undefined;

  function open() {
    onClick?.();
    navigateToLocalEventDetail({ id });
  }

  return (
    <ButtonBase onClick={open} cx={[styles.card, !aspectRatioOverride && styles.inFeed]} testId={testId}>
      {picture && (
        <Box cx={aspectRatioOverride ? { aspectRatio: aspectRatioOverride } : { height: IMAGE_HEIGHT }}>
          <Image
            src={picture}
            onLoad={() => setLoadedUrl(picture)}
            onError={() => setFailedUrl(picture)}
            cx={styles.picture}
          />
          {picture !== loadedUrl && <SkeletonImage variant="rectangular" cx={styles.picture} />}
          {isNew && <NewPill cx={styles.pillOnPicture} />}
        </Box>
      )}
      <Box cx={styles.details}>
        <Box cx={styles.texts}>
          {categories?.[0] && <Pill size="small" variant="tertiary" label={categories[0]} />}
          <Text component="h2" variant="h6" numberOfLines={2}>
            {title}
          </Text>
          <Text variant="secondaryBody2">{getDateText(localEvent)}</Text>
          <Box cx={styles.place}>
            <PinOutlined fontSize="small" color="secondary" />
            <Text variant="secondaryBody2" color="secondary" noWrap cx={styles.town}>
              {neighborhood}
            </Text>
          </Box>
        </Box>
        {isNew && !picture && <NewPill />}
      </Box>
    </ButtonBase>
  );
}

export function NewPill({ cx }: { cx?: Cx }) {
  const { formatMessage } = useIntl();
  return <Pill size="small" label={formatMessage(messages.newEvent)} cx={cx} />;
}

const useStyles = makeStyles(({ palette, spacing, shape }) => ({
  card: {
    borderWidth: 1,
    borderColor: palette.divider,
    borderRadius: shape.borderRadiusMedium,
    backgroundColor: palette.background.paper,
    overflow: 'hidden',
  },
  inFeed: { margin: spacing(0, 1, 1) },
  picture: { position: 'absolute', inset: 0, width: '100%', height: '100%' },
  pillOnPicture: { position: 'absolute', top: spacing(1), right: spacing(1) },
  details: { flexDirection: 'row', alignItems: 'flex-start', gap: spacing(1), padding: spacing(1.5, 2) },
  texts: { flex: 1, alignItems: 'flex-start', gap: spacing(0.5) },
  place: { flexDirection: 'row', alignItems: 'center', gap: spacing(0.5) },
  town: { flexShrink: 1 },
}));
