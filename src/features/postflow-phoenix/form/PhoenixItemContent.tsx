import { useBottomSheet } from '@gorhom/bottom-sheet';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { PhoenixPostFlowElementNames } from '@/domain/ai-posting/phoenixNames';
import { phoenixTrackers } from '@/domain/ai-posting/phoenixTrackers';
import { usePhoenixPostflowExperiment } from '@/domain/ai-posting/usePhoenixPostflowExperiment';
import { PreviewList } from '@/domain/photos/full-screen-camera/PreviewList';
import { Box } from '@/kit/core/Box';
import { SPINNER_SIZE_LARGE, Spinner } from '@/kit/core/Spinner';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { usePhoenixPostFlow } from '../PhoenixPostFlowContext';
import { ItemTextField } from './ItemTextField';
import { PhoenixAiLegalText } from './PhoenixAiLegalText';
import { PhoenixCategorySelection } from './PhoenixCategorySelection';
import { PhoenixConditionSelection } from './PhoenixConditionSelection';
import { PhoenixLocationSelection } from './PhoenixLocationSelection';

/** The whole listing. In the low sheet only the summary above it is seen. */
export function PhoenixItemContent() {
  const styles = useStyles();
  const { animatedIndex } = useBottomSheet();
  const { item, loadingItem, bottomSheetIndex, sortImages } = usePhoenixPostFlow();
  const { maxPhotos } = usePhoenixPostflowExperiment();
  const appearing = useAnimatedStyle(() => ({ opacity: animatedIndex.get() / 0.5 }));
  return (
    <Animated.View aria-hidden={bottomSheetIndex < 1} style={appearing}>
      {loadingItem ? (
        <Spinner size={SPINNER_SIZE_LARGE} cx={styles.loading} />
      ) : (
        <Box cx={styles.form}>
          <PreviewList
            images={item.images}
            limit={maxPhotos}
            initialDisplayCount={item.images.length}
            autoCalculateHorizontalPadding={false}
            onChange={sortImages}
            onPreviewPress={() =>
              phoenixTrackers.trackPhoenixUIPreviewEvent(PhoenixPostFlowElementNames.ImageThumbnail)
            }
          />
          <ItemTextField name="title" />
          <ItemTextField name="description" />
          <PhoenixAiLegalText />
          <PhoenixConditionSelection />
          <PhoenixCategorySelection />
          <PhoenixLocationSelection />
        </Box>
      )}
    </Animated.View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  form: { gap: spacing(1), paddingHorizontal: spacing(2) },
  loading: { paddingVertical: spacing(8) },
}));
