import type { PropsWithChildren } from 'react';
import { PostFlowCoordinatorContext } from './PostFlowCoordinatorContext';
import { usePostFlowController } from './usePostFlowController';

export const PostFlowCoordinatorProvider = ({ children }: PropsWithChildren) => (
  <PostFlowCoordinatorContext value={usePostFlowController()}>{children}</PostFlowCoordinatorContext>
);
