import { useIntl } from 'react-intl';
import { useItemDetailNavigation } from '@/domain/listing/useItemDetailNavigation';
import { Box } from '@/kit/core/Box';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { Image } from '@/kit/core/Image';
import { SkeletonBox } from '@/kit/core/Skeleton';
import { BackButton } from '@/kit/core/screen/BackButton';
import { ScreenHeader } from '@/kit/core/screen/ScreenHeader';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useScreen } from '@/kit/native/LDScreenProvider';
import { feedsMessages as messages } from './feeds.messages';
import { SimilarItemsAlertButton } from './SimilarItemsAlertButton';
import type { SourceListing } from './SourceListing';

interface SimilarItemsHeaderProps {
  source: SourceListing;
  error?: unknown;
  loading: boolean;
  handleGoBack: () => void;
  withSimilarItemsAlertButton?: boolean;
  testId: string;
}

/** Header with the item to which those below are similar. A press leads to it. */
export function SimilarItemsHeader({
  source,
  error,
  loading,
  handleGoBack,
  withSimilarItemsAlertButton = false,
  testId,
}: SimilarItemsHeaderProps) {
  const { formatMessage } = useIntl();
  const isUnknown = Boolean(error) || source.isRemoved;
  return (
    <ScreenHeader
      align="center"
      gutter
      estimatedActionSize={48}
      testId={testId}
      leftAction={<BackButton onClick={handleGoBack} testId={`${testId}.GoBack`} />}
      title={
        isUnknown ? (
          formatMessage(messages.titleError)
        ) : loading ? (
          <SkeletonBox width={180} height={24} testId={`${testId}.TitleSkeletonWrapper`} />
        ) : (
          <SourceItem source={source} testId={testId} />
        )
      }
      TitleProps={{ variant: 'h5' }}
      rightAction={
        withSimilarItemsAlertButton &&
        !isUnknown &&
        !loading && <SimilarItemsAlertButton listingId={source.listingId} testId={testId} />
      }
    />
  );
}

function SourceItem({ source, testId }: Pick<SimilarItemsHeaderProps, 'source' | 'testId'>) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { screenName } = useScreen();
  const { navigateToItemDetail } = useItemDetailNavigation();
  const { listingId, title = '', imageUrl } = source;
  return (
    <Box cx={styles.source}>
      <Box cx={styles.title}>
        <Text component="h1" variant="h5" noWrap cx={styles.text}>
          {`${formatMessage(messages.titlePrefix)} “${title.trim()}`}
        </Text>
        {/* Stays in sight where a long title is cut off. */}
        <Text variant="h5">”</Text>
      </Box>
      {imageUrl && (
        <ButtonBase
          aria-label={formatMessage(title ? messages.sourceImage : messages.sourceItem, { title })}
          onClick={() => listingId && navigateToItemDetail({ listingId, originScreenName: screenName })}
          testId={`${testId}.SourceItemButton`}
        >
          <Image src={imageUrl} cx={styles.image} />
        </ButtonBase>
      )}
    </Box>
  );
}

const useStyles = makeStyles(({ spacing, shape }) => ({
  source: { flexDirection: 'row', alignItems: 'center', gap: spacing(1) },
  title: { flexDirection: 'row', flexShrink: 1 },
  text: { flexShrink: 1 },
  image: { width: 40, height: 40, borderRadius: shape.borderRadiusSmall },
}));
