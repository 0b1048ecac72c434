import { useState } from 'react';
import type { FeedGridCellProps } from '@/domain/feed/FeedGrid';
import { useLocalNewsAnalytics } from '@/domain/local-news/useLocalNewsAnalytics';
import type { LocalNewsFragment } from '@/graphql/generated/news';
import { Box } from '@/kit/core/Box';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { Image } from '@/kit/core/Image';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LocalNewsVoting } from './LocalNewsVoting';
import { useLocalNewsNavigation } from './useLocalNewsNavigation';

export const IMAGE_HEIGHT = 201;

export const LocalNewsCell = ({ tile, onClick }: FeedGridCellProps) =>
  'localNews' in tile && tile.localNews ? (
    <LocalNewsFeedTile localNews={tile.localNews} onClick={onClick} />
  ) : null;

interface LocalNewsFeedTileProps {
  localNews: LocalNewsFragment;
  onClick: () => void;
  testId?: string;
}

/** An article in the feed, which opens the page of its newspaper. */
function LocalNewsFeedTile({ localNews, onClick, testId = 'LocalNewsFeedTile' }: LocalNewsFeedTileProps) {
  const styles = useStyles();
  const { navigateToLocalNewsWebView } = useLocalNewsNavigation();
  const { logArticleClick } = useLocalNewsAnalytics();
  const { title, summary, source, formattedDate, imageURL } = localNews;
  // Kept by address: a recycled row shows another article's picture, which hasn't failed.
  const [failedURL, setFailedURL] = useState<string | null>();

  function open() {
    onClick();
    navigateToLocalNewsWebView({ localNews });
    logArticleClick(localNews);
  }

  return (
    <Box cx={styles.card} testId={testId}>
      <ButtonBase onClick={open}>
        {imageURL && imageURL !== failedURL && (
          <Image src={imageURL} onError={() => setFailedURL(imageURL)} cx={styles.image} />
        )}
        <Box cx={styles.texts}>
          <Text component="h2" variant="h6">
            {title}
          </Text>
          <Text variant="tertiaryBody2" numberOfLines={2}>
            {summary}
          </Text>
        </Box>
      </ButtonBase>
      <Box cx={styles.details}>
        <Text variant="tertiaryBody1" color="secondary" noWrap cx={styles.source}>
          {[source, formattedDate].filter(Boolean).join('   •   ')}
        </Text>
        <LocalNewsVoting localNews={localNews} />
      </Box>
    </Box>
  );
}

const useStyles = makeStyles(({ palette, spacing, shape, shadows }) => ({
  card: {
    marginHorizontal: spacing(2),
    marginBottom: spacing(2),
    borderRadius: shape.borderRadiusMedium,
    backgroundColor: palette.background.paper,
    boxShadow: shadows[1],
  },
  image: {
    width: '100%',
    height: IMAGE_HEIGHT,
    borderTopLeftRadius: shape.borderRadiusMedium,
    borderTopRightRadius: shape.borderRadiusMedium,
  },
  texts: { gap: spacing(0.5), padding: spacing(1.5, 2, 0) },
  details: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: spacing(2),
    paddingRight: spacing(0.5),
  },
  source: { flex: 1 },
}));
