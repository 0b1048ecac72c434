import { useFormikContext } from 'formik';
import { useIntl } from 'react-intl';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { Box } from '@/kit/core/Box';
import { PriceField } from '@/kit/core/form/PriceField';
import { ToggleButton } from '@/kit/core/form/ToggleButton';
import { ToggleButtonField } from '@/kit/core/form/ToggleButtonGroup';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LocalEventPostingAnalyticsElementName as Element } from '../analytics/localEventPostingNames';
import { useLocalEventPostingAnalytics } from '../analytics/useLocalEventPostingAnalytics';
import { LocalEventPostKeys as Keys, type LocalEventPostFormValues, PriceType } from '../form/eventPost';
import { useLocalEventPostFlow } from '../LocalEventPostFlowContext';
import { overviewMessages as messages } from './overview.messages';

export function LocalEventPriceField() {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { values, setFieldValue } = useFormikContext<LocalEventPostFormValues>();
  const { assignRef } = useLocalEventPostFlow();
  const { trackButtonClick } = useLocalEventPostingAnalytics();

  function change(priceType: string) {
    if (priceType === PriceType.Free) setFieldValue(Keys.Price, '');
    trackButtonClick(priceType === PriceType.Free ? Element.PriceFree : Element.PricePaid);
  }

  return (
    <Box cx={styles.root}>
      <ToggleButtonField
        ref={assignRef(Keys.PriceType)}
        id={Keys.PriceType}
        label={formatMessage(messages.eventPrice)}
        onChange={(_, priceType) => change(priceType)}
      >
        <ToggleButton value={PriceType.Free}>{formatMessage(messages.free)}</ToggleButton>
        <ToggleButton value={PriceType.Paid}>{formatMessage(messages.paid)}</ToggleButton>
      </ToggleButtonField>
      {values.priceType === PriceType.Paid && (
        <Animated.View entering={FadeIn} exiting={FadeOut}>
          <PriceField
            ref={assignRef(Keys.Price)}
            name={Keys.Price}
            label={formatMessage(messages.ticketPrice)}
            variant="small"
            InputProps={{ placeholder: '$' }}
          />
        </Animated.View>
      )}
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({ root: { gap: spacing(2) } }));
