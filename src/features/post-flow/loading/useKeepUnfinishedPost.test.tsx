import { act, screen, waitFor } from '@testing-library/react-native';
import { useListingDraft } from '@/domain/selling/draft/ListingDraftContext';
import { useListingFlowState } from '@/domain/selling/draft/ListingFlowStateContext';
import { openScreen } from '@/domain/testing/openScreen';
import { PostFlowListingDraftProvider } from './PostFlowListingDraftProvider';
import { PostFlowListingFlowStateProvider } from './PostFlowListingFlowStateProvider';
import { readStoredDraft } from './storedDraft';
import { useKeepUnfinishedPost } from './useKeepUnfinishedPost';

let flow: ReturnType<typeof useListingDraft> & ReturnType<typeof useListingFlowState>;

function Writer() {
  flow = { ...useListingDraft(), ...useListingFlowState() };
  useKeepUnfinishedPost();
  return null;
}

const Post = () => (
  <PostFlowListingDraftProvider>
    <PostFlowListingFlowStateProvider kind="new">
      <Writer />
    </PostFlowListingFlowStateProvider>
  </PostFlowListingDraftProvider>
);

test.each([
  ['keeps a post that is left half-written', false, 'Brass lamp'],
  ['keeps nothing of one that is posted: posted again, it would overwrite the listing', true, undefined],
])('%s', async (_, isPostComplete, title) => {
  await openScreen(Post, { user: { id: isPostComplete ? 8 : 9 } });
  act(() => {
    flow.updateDraft({ title: 'Brass lamp' });
    flow.updateFlowState({ isPostComplete });
  });
  screen.unmount();
  expect((await readStoredDraft())?.title).toBe(title);
});

test('keeps a description that was written first, and brings nothing back that was taken out', async () => {
  await openScreen(Post, { user: { id: 10 } });
  act(() => flow.updateDraft({ postDescription: 'Without its shade' }));
  screen.unmount();
  expect((await readStoredDraft())?.postDescription).toBe('Without its shade');

  await openScreen(Post, { user: { id: 10 } });
  act(() => flow.updateDraft({ title: 'Brass lamp' }));
  await waitFor(async () => expect((await readStoredDraft())?.title).toBe('Brass lamp'));
  act(() => flow.updateDraft({ title: '' }));
  screen.unmount();
  expect((await readStoredDraft())?.title).toBe('');
});
