import { useBottomSheet } from '@gorhom/bottom-sheet';
import { useIntl } from 'react-intl';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { AnalyticsElementType } from '@/analytics/uiEvent';
import { unformatNumber } from '@/config/format/numbers';
import { PhoenixPostFlowElementNames, PhoenixPostFlowScreenNames } from '@/domain/ai-posting/phoenixNames';
import { phoenixTrackers } from '@/domain/ai-posting/phoenixTrackers';
import { Box } from '@/kit/core/Box';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { PriceField } from '@/kit/core/form/PriceField';
import { Image } from '@/kit/core/Image';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useTheme } from '@/kit/core/theme/useTheme';
import { useItemForm } from '../form/useItemForm';
import { usePhoenixPostFlow } from '../PhoenixPostFlowContext';
import { formLabels } from '../phoenixPostFlow.messages';
import { OpenSheetOnly } from '../sheet/OpenSheetOnly';
import { ItemSummary } from './ItemSummary';
import { PostFlowPriceRecommendation } from './PostFlowPriceRecommendation';
import { itemPreviewMessages as messages } from './preview.messages';

/** The cover beside a summary while the sheet is low, and beside the price once it is open. */
export function PhoenixItemPreview() {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { typography } = useTheme();
  const { animatedIndex, snapToIndex } = useBottomSheet();
  const { item, bottomSheetIndex, noItemRecommendation } = usePhoenixPostFlow();
  const { values, save } = useItemForm();
  const isLow = bottomSheetIndex < 1;
  const leaving = useAnimatedStyle(() => ({ opacity: 1 - (animatedIndex.get() - 0.25) / 0.5 }));

  function leavePrice() {
    save({ price: values.price });
    phoenixTrackers.trackPhoenixUIClickEvent(PhoenixPostFlowElementNames.PostItemPriceField, {
      screen_name: PhoenixPostFlowScreenNames.PostFlowItemForm,
      element_type: AnalyticsElementType.TextField,
      value: values.price,
    });
  }

  return (
    <Box cx={styles.root}>
      <Image src={item.images[0]?.square.path} cx={styles.cover} />
      <Box cx={styles.column}>
        <OpenSheetOnly from={0.25} style={styles.price}>
          <PriceField
            id="price"
            name="price"
            variant="small"
            aria-label={formatMessage(formLabels.price)}
            format={unformatNumber}
            validateOnChange
            InputProps={{ placeholder: '$', fullWidth: true, textCx: typography.h4, onBlur: leavePrice }}
          />
          <PostFlowPriceRecommendation
            advice={noItemRecommendation ? { validPriceRecommendation: false } : item.priceRecommendation}
            userPrice={values.price}
          />
        </OpenSheetOnly>
        <Animated.View aria-hidden={!isLow} pointerEvents="none" style={[styles.summary, leaving]}>
          <ItemSummary price={values.price} />
        </Animated.View>
      </Box>
      {isLow && (
        <ButtonBase
          aria-label={formatMessage(messages.open)}
          onClick={() => snapToIndex(1)}
          cx={styles.opener}
          testId="PhoenixItemPreview"
        />
      )}
    </Box>
  );
}

const COVER = 96;

const useStyles = makeStyles(({ spacing }) => ({
  root: { flexDirection: 'row', gap: spacing(2), paddingHorizontal: spacing(2) },
  cover: { width: COVER, height: COVER, borderRadius: 4 },
  column: { flex: 1, minHeight: COVER },
  price: { gap: spacing(1) },
  summary: { position: 'absolute', inset: 0 },
  /** The button covers the whole preview: a press anywhere opens the low sheet. */
  opener: { position: 'absolute', inset: 0 },
}));
