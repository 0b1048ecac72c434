import type { FeedModule } from '../tiles';
import { ModuleFooter } from './ModuleFooter';
import { useOpenModule } from './useOpenModule';

export function FeedModuleFooter({ module }: { module: FeedModule }) {
  const open = useOpenModule(module, 'See more');
  return open && <ModuleFooter onClick={open} />;
}
