import { useIsFocused } from '@react-navigation/native';
import { useRef } from 'react';
import type { ScrollViewInstance, TextInputInstance } from 'react-native';
import { PostFlowStep } from '@/analytics/post-flow/PostFlowStep';
import type { LDInputHandle } from '@/kit/native/LDInput';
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
import { scrollToField } from './scrollToField';

const testID = 'post-flow-screen.1';

/** Step of posting that asks for photos, title and description. */
export function PostFlowStep1() {
  const { postFlowReady } = useDraftLoadingState();
  const { isDeepLink } = usePostFlowDeepLinkingContext();
  const shouldRender = useShouldRenderChildren(useIsFocused(), isDeepLink);
  useDidFocusOnPostFlowStep(PostFlowStep.Photo);
  const scrollView = useRef<ScrollViewInstance>(null);
  const title = useRef<LDInputHandle>(null);
  const description = useRef<TextInputInstance>(null);

  if (!postFlowReady) return <LDPostFlowEditLoadingOrErrorState baseTestID={testID} />;
  return (
    <PostFlowScreenContainer
      baseTestID={testID}
      scrollViewRef={scrollView}
      keyboardDismissMode="interactive"
      keyboardShouldPersistTaps="handled"
    >
      {shouldRender && (
        <LDStack direction="column" childSeparationStep={8}>
          <ListingPhotoSelection baseTestID={testID} />
          <ListingTitleInput
            baseTestID={testID}
            inputRef={title}
            onFocus={() => scrollToField(scrollView.current, title.current, 200)}
            handleSubmitEditing={() => description.current?.focus()}
          />
          <ListingDescription
            inputRef={description}
            onFocus={() => scrollToField(scrollView.current, description.current, 150)}
          />
        </LDStack>
      )}
    </PostFlowScreenContainer>
  );
}
