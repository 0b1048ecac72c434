import { useIntl } from 'react-intl';
import { ItemDetailElementName as Element } from '@/analytics/item-detail/itemDetailNames';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import type { PhotoGalleryParams } from '@/navigation/routes/LDNavigableRoute';
import { itemDetailMessages as messages } from '../itemDetail.messages';

/** Buttons in the order of the item's page: what leads furthest comes last. */
const actions = [
  { callback: 'dismissedWithAsk', label: messages.ask, element: Element.Ask },
  { callback: 'dismissedWithChat', label: messages.chat, element: Element.Chat },
  { callback: 'dismissedWithMakeOffer', label: messages.makeOffer, element: Element.MakeOffer },
  { callback: 'dismissedWithBuyNow', label: messages.buyNow, element: Element.BuyNow },
  { callback: 'dismissedWithCall', label: messages.callForInfo, element: Element.Call },
] as const;

interface PhotoGalleryActionsProps {
  params: PhotoGalleryParams;
  /** Leaves the gallery for what the callback does. */
  onAction: (element: string, callback: () => void) => void;
}

export function PhotoGalleryActions({ params, onAction }: PhotoGalleryActionsProps) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const offered = actions.filter(({ callback }) => params[callback]);
  if (offered.length === 0) return null;
  return (
    <Box cx={styles.root}>
      {offered.map(({ callback, label, element }, index) => (
        <Button
          key={callback}
          size="large"
          variant={index === offered.length - 1 ? 'primary' : 'tertiary'}
          onClick={() => onAction(element, () => params[callback]?.())}
          cx={styles.button}
        >
          {formatMessage(label)}
        </Button>
      ))}
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { flexDirection: 'row', gap: spacing(1.5), paddingHorizontal: spacing(2) },
  button: { flex: 1 },
}));
