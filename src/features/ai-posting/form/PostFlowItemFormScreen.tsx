import { BottomSheetScrollView, type BottomSheetScrollViewMethods } from '@gorhom/bottom-sheet';
import { Formik } from 'formik';
import { useEffect, useRef } from 'react';
import { Keyboard } from 'react-native';
import { PhoenixPostFlowElementNames, PhoenixPostFlowScreenNames } from '@/domain/ai-posting/phoenixNames';
import { phoenixTrackers } from '@/domain/ai-posting/phoenixTrackers';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { Form } from '@/kit/core/form/Form';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { PostflowPhoenixRoute } from '@/navigation/routes/selling';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import type { EditedFields } from '../item/changeItem';
import { usePhoenixPostFlow } from '../PhoenixPostFlowContext';
import { useIsPostFeeDue } from '../paywall/useIsPostFeeDue';
import { usePostAndReport } from '../posting/usePostAndReport';
import { PhoenixItemPreview } from '../preview/PhoenixItemPreview';
import { OpenSheetOnly } from '../sheet/OpenSheetOnly';
import { PhoenixItemContent } from './PhoenixItemContent';
import { PhoenixPostFlowFormFooter } from './PhoenixPostFlowFormFooter';
import { editedFieldsOf, useFollowItem } from './useItemForm';
import { usePhoenixPostFlowValidationSchema } from './usePhoenixPostFlowValidationSchema';

const screen_name = PhoenixPostFlowScreenNames.PostFlowItemForm;
const { PostItemBottomSheet, PostItemConfirmButton, PostItemPaymentButton } = PhoenixPostFlowElementNames;

/** The listing on one page, filled in from its photos. */
export function PostFlowItemFormScreen() {
  useScreenEvents(screen_name);
  const { item, setItem } = usePhoenixPostFlow();
  const { postSchema } = usePhoenixPostFlowValidationSchema();
  const { navigate } = useStackNavigation();
  const postAndReport = usePostAndReport(screen_name);
  const requiresPaywall = useIsPostFeeDue();

  async function submit(values: EditedFields) {
    Keyboard.dismiss();
    // The field that is being left may not have told yet.
    setItem(values);
    phoenixTrackers.trackPhoenixUIClickEvent(
      requiresPaywall ? PostItemPaymentButton : PostItemConfirmButton,
      {
        screen_name,
      },
    );
    if (requiresPaywall) navigate(PostflowPhoenixRoute.PostFlowPaywall);
    else await postAndReport({ ...item, ...values });
  }

  return (
    <Formik initialValues={editedFieldsOf(item)} validationSchema={postSchema} onSubmit={submit}>
      <ItemForm requiresPaywall={requiresPaywall} />
    </Formik>
  );
}

function ItemForm({ requiresPaywall }: { requiresPaywall: boolean }) {
  const styles = useStyles();
  useFollowItem();
  const { bottomSheetIndex, loadingItem } = usePhoenixPostFlow();
  const isLow = bottomSheetIndex === 0;
  const page = useRef<BottomSheetScrollViewMethods>(null);
  useEffect(() => {
    if (isLow) page.current?.scrollTo({ y: 0, animated: false });
  }, [isLow]);
  useEffect(() => {
    if (!loadingItem) phoenixTrackers.trackPhoenixUIFinishedLoadingEvent(PostItemBottomSheet);
  }, [loadingItem]);
  return (
    <Form cx={styles.form}>
      <BottomSheetScrollView
        ref={page}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
      >
        <PhoenixItemPreview />
        <PhoenixItemContent />
      </BottomSheetScrollView>
      <OpenSheetOnly>
        <PhoenixPostFlowFormFooter requiresPaywall={requiresPaywall} />
      </OpenSheetOnly>
    </Form>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  form: { flex: 1, gap: 0 },
  /** The price at the top has a frame that reaches beyond it while it is in use. */
  content: { gap: spacing(1), paddingTop: 1, paddingBottom: spacing(2) },
}));
