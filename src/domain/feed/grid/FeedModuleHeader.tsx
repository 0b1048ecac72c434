import type { FeedModule } from '../tiles';
import { ModuleHeader } from './ModuleHeader';
import { useOpenModule } from './useOpenModule';

export const FeedModuleHeader = ({ module }: { module: FeedModule }) => (
  <ModuleHeader
    title={module.title ?? ''}
    subTitle={module.subTitle}
    onClick={useOpenModule(module, 'name_of_module')}
  />
);
