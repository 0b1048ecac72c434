import type { PropsWithChildren } from 'react';
import { PaywallProvider } from '@/domain/purchase/PaywallProvider';
import { PurchasePostProvider } from '@/domain/purchase/PurchasePostProvider';
import type { PostingKind } from '@/domain/selling/draft/ListingFlowStateContext';
import { BottomSheetModalProvider } from '@/kit/core/sheet/BottomSheetModalProvider';
import { PostFlowDraftLoadingProvider } from '../loading/PostFlowDraftLoadingProvider';
import { PostFlowListingDraftProvider } from '../loading/PostFlowListingDraftProvider';
import { PostFlowListingFlowStateProvider } from '../loading/PostFlowListingFlowStateProvider';
import type { ListingSource } from '../loading/useLoadDraft';
import { PhotoSelectionProvider } from '../photos/PhotoSelectionProvider';
import { PostFlowInputValidationProvider } from '../validation/PostFlowInputValidationProvider';
import { AutosDataProvider } from '../vehicle/AutosDataProvider';
import { PostFlowCoordinatorProvider } from './PostFlowCoordinatorProvider';
import { PostFlowDeepLinkingProvider } from './PostFlowDeepLinkingProvider';
import { PostFlowNavigationProvider } from './PostFlowNavigationProvider';

const PostFees = ({ children }: PropsWithChildren) => (
  <PaywallProvider>
    <PurchasePostProvider>{children}</PurchasePostProvider>
  </PaywallProvider>
);

/** All that one posting holds. Sheets see only what encloses their provider: the draft, its state and its errors. */
export const PostFlowCoordinator = ({
  kind,
  children,
  ...source
}: PropsWithChildren<ListingSource & { kind: PostingKind }>) => (
  <PostFlowListingDraftProvider>
    <PostFlowListingFlowStateProvider kind={kind}>
      <PostFlowDraftLoadingProvider {...source}>
        <PostFees>
          <PostFlowInputValidationProvider>
            <BottomSheetModalProvider portal={false}>
              <PostFlowNavigationProvider>
                <AutosDataProvider>
                  <PostFlowCoordinatorProvider>
                    <PostFlowDeepLinkingProvider isDeepLink={Boolean(source.editAtStep)}>
                      <PhotoSelectionProvider>{children}</PhotoSelectionProvider>
                    </PostFlowDeepLinkingProvider>
                  </PostFlowCoordinatorProvider>
                </AutosDataProvider>
              </PostFlowNavigationProvider>
            </BottomSheetModalProvider>
          </PostFlowInputValidationProvider>
        </PostFees>
      </PostFlowDraftLoadingProvider>
    </PostFlowListingFlowStateProvider>
  </PostFlowListingDraftProvider>
);
