import { useIntl } from 'react-intl';
import { useLegalPages } from '@/domain/purchase/useLegalPages';
import { Button } from '@/kit/core/Button';
import { ScreenFooter } from '@/kit/core/screen/ScreenFooter';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { PostServicePurchaseScreenVariant } from '../ServicePostKeys';
import { postServicePurchaseMessages as messages } from './review.messages';

interface PostServicePurchaseFooterProps {
  variant: PostServicePurchaseScreenVariant;
  isFreePost: boolean;
  /** False until the terms are known. */
  isReady: boolean;
  loading: boolean;
  onConfirm: () => void;
}

export function PostServicePurchaseFooter({
  variant,
  isFreePost,
  isReady,
  loading,
  onConfirm,
}: PostServicePurchaseFooterProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { links } = useLegalPages();
  const postLabel = isFreePost ? messages.confirmAndPost : messages.confirmPurchase;
  const isRepost = variant === PostServicePurchaseScreenVariant.Repost;
  const cta = formatMessage(isRepost ? messages.confirmAndRepost : postLabel);

  return (
    <ScreenFooter gutter topBorder cx={styles.root}>
      <Button
        variant="primary"
        size="large"
        disabled={!isReady}
        loading={loading}
        isFinal
        onClick={onConfirm}
      >
        {cta}
      </Button>
      <Text variant="tertiaryBody2" align="center">
        {formatMessage(messages.terms, { cta, ...links })}
      </Text>
    </ScreenFooter>
  );
}

const useStyles = makeStyles(({ spacing }) => ({ root: { gap: spacing(1) } }));
