import { PhoenixPostFlowElementNames } from '@/domain/ai-posting/phoenixNames';
import { phoenixTrackers } from '@/domain/ai-posting/phoenixTrackers';
import { PreviewList } from '@/domain/photos/full-screen-camera/PreviewList';
import { Box } from '@/kit/core/Box';
import { SPINNER_SIZE_LARGE, Spinner } from '@/kit/core/Spinner';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { usePhoenixPostFlow } from '../PhoenixPostFlowContext';
import { OpenSheetOnly } from '../sheet/OpenSheetOnly';
import { ItemTextField } from './ItemTextField';
import { PhoenixAiLegalText } from './PhoenixAiLegalText';
import { PhoenixCategorySelection } from './PhoenixCategorySelection';
import { PhoenixConditionSelection } from './PhoenixConditionSelection';
import { PhoenixLocationSelection } from './PhoenixLocationSelection';

/** The whole listing. In the low sheet only the summary above it is seen. */
export function PhoenixItemContent() {
  const styles = useStyles();
  const { item, loadingItem, sortImages } = usePhoenixPostFlow();
  return (
    <OpenSheetOnly>
      {loadingItem ? (
        <Spinner size={SPINNER_SIZE_LARGE} cx={styles.loading} />
      ) : (
        <Box cx={styles.form}>
          <PreviewList
            images={item.images}
            // More of them are added with the camera.
            limit={item.images.length}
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
    </OpenSheetOnly>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  form: { gap: spacing(1), paddingHorizontal: spacing(2) },
  loading: { paddingVertical: spacing(8) },
}));
