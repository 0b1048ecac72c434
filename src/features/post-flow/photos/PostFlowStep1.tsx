import { useIsFocused } from '@react-navigation/native';
import { useRef } from 'react';
import type { TextInput } from 'react-native';
import { PostFlowStep } from '@/analytics/post-flow/PostFlowStep';
import { LDStack } from '@/kit/native/LDStack';
import { usePostFlowDeepLinkingContext } from '../flow/PostFlowDeepLinkingProvider';
import { useDraftLoadingState } from '../flow/PostFlowDraftLoadingContext';
import { useDidFocusOnPostFlowStep } from '../flow/useDidFocusOnPostFlowStep';
import { useShouldRenderChildren } from '../flow/useShouldRenderChildren';
import { LDPostFlowEditLoadingOrErrorState } from '../frame/LDPostFlowEditLoadingOrErrorState';
import { PostFlowScreenContainer } from '../frame/PostFlowScreenContainer';
import { ListingDescription } from './ListingDescription';
import { ListingPhotoSelection } from './ListingPhotoSelection';
import { ListingTitleInput } from './ListingTitleInput';

const testID = 'post-flow-screen.1';

/** Photos, title and description. */
export function PostFlowStep1() {
  const { postFlowReady } = useDraftLoadingState();
  const { isDeepLink } = usePostFlowDeepLinkingContext();
  const shouldRender = useShouldRenderChildren(useIsFocused(), isDeepLink);
  useDidFocusOnPostFlowStep(PostFlowStep.Photo);
  const description = useRef<TextInput>(null);

  if (!postFlowReady) return <LDPostFlowEditLoadingOrErrorState baseTestID={testID} />;
  return (
    <PostFlowScreenContainer
      baseTestID={testID}
      keyboardDismissMode="interactive"
      keyboardShouldPersistTaps="handled"
    >
      {shouldRender && (
        <LDStack direction="column" childSeparationStep={8}>
          <ListingPhotoSelection baseTestID={testID} />
          <ListingTitleInput baseTestID={testID} handleSubmitEditing={() => description.current?.focus()} />
          <ListingDescription inputRef={description} />
        </LDStack>
      )}
    </PostFlowScreenContainer>
  );
}
