import { createContext, type PropsWithChildren, useContext, useState } from 'react';
import { createJobPost, type JobPost } from './JobPost';

interface PostJobContextValue {
  jobPost: JobPost;
  saveJobPost: (jobPost: JobPost) => void;
}

const PostJobContext = createContext<PostJobContextValue | undefined>(undefined);

/** The one job that the screens of the flow write, check and buy. */
export function useProvidePostJobContext(): PostJobContextValue {
  const context = useContext(PostJobContext);
  if (!context) throw new Error('`useProvidePostJobContext` must be used within a `PostJobProvider`');
  return context;
}

export function PostJobProvider({ children }: PropsWithChildren) {
  const [jobPost, saveJobPost] = useState(createJobPost);
  return <PostJobContext value={{ jobPost, saveJobPost }}>{children}</PostJobContext>;
}
