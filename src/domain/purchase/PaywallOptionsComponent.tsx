import { useIntl } from 'react-intl';
import { useWindowDimensions } from 'react-native';
import { Box } from '@/kit/core/Box';
import { VerticalPurchaseList } from '@/kit/core/form/VerticalPurchaseList';
import { VerticalPurchaseTile } from '@/kit/core/form/VerticalPurchaseTile';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { usePaywallUISubscriptionPricingPackages } from './PaywallProvider';
import { paywallMessages as messages } from './paywall.messages';
import type { PaywallTile } from './paywallTiles';
import { optionKey, type PurchaseOption } from './purchaseOptions';

interface PaywallOptionsComponentProps {
  onSelectOption: (key: string) => void;
  selectedPurchaseOption: PurchaseOption | undefined;
  verticalPurchaseTileOptions: readonly PaywallTile[];
  testId?: string;
}

const NARROW_WINDOW = 380;
const SHORT_TITLE = 16;

const shorten = (title: string) =>
  title.length > SHORT_TITLE ? `${title.slice(0, SHORT_TITLE).trim()}...` : title;

/** The ways to pay for a post. */
export function PaywallOptionsComponent({
  onSelectOption,
  selectedPurchaseOption,
  verticalPurchaseTileOptions,
  testId,
}: PaywallOptionsComponentProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { width } = useWindowDimensions();
  const isPostPriceFirst = usePaywallUISubscriptionPricingPackages();
  const selectedKey = selectedPurchaseOption && optionKey(selectedPurchaseOption);
  return (
    <VerticalPurchaseList
      aria-label={formatMessage(messages.options)}
      name="paywallOptions"
      value={selectedKey}
      onChange={(_, value) => onSelectOption(value)}
      cx={styles.list}
      testId={testId}
    >
      {verticalPurchaseTileOptions.map(({ value, title, adornment, price, postPrice }, index) => {
        const lines = isPostPriceFirst ? [postPrice, price] : [price, postPrice];
        const [first, second] = lines.filter(Boolean);
        const tileId = testId && `${testId}.Option.${index}`;
        return (
          <VerticalPurchaseTile
            key={value}
            title={width < NARROW_WINDOW ? shorten(title) : title}
            value={value}
            selected={value === selectedKey}
            adornment={adornment}
            testId={tileId}
          >
            {first ? (
              <Box cx={styles.prices}>
                <Text variant="secondaryBody1" testId={tileId && `${tileId}.Price`}>
                  {first}
                </Text>
                {second ? (
                  <Text variant="tertiaryBody2" color="secondary" testId={tileId && `${tileId}.PostPrice`}>
                    {second}
                  </Text>
                ) : null}
              </Box>
            ) : null}
          </VerticalPurchaseTile>
        );
      })}
    </VerticalPurchaseList>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  list: { gap: spacing(1) },
  prices: { justifyContent: 'center', minHeight: 40 },
}));
