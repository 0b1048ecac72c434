import type { BackendModule } from '../module';
import { picturesModule } from '../pictures/picturesModule';

/** A module may use what the ones above it have seeded. */
export const modules: readonly BackendModule[] = [picturesModule];
