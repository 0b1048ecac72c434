import type { PropsWithChildren } from 'react';
import { PostFlowCoordinatorContext } from './PostFlowCoordinatorContext';
import { usePostFlowController } from './usePostFlowController';

interface PostFlowCoordinatorProviderProps {
  /** Opens the flow anew for another post. */
  onRestart: () => void;
}

export const PostFlowCoordinatorProvider = ({
  onRestart,
  children,
}: PropsWithChildren<PostFlowCoordinatorProviderProps>) => (
  <PostFlowCoordinatorContext value={usePostFlowController(onRestart)}>{children}</PostFlowCoordinatorContext>
);
