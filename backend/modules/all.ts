import type { BackendModule } from '../module';
import { picturesModule } from '../pictures/picturesModule';
import { realtimeModule } from '../realtime/realtimeModule';
import { appModule } from './app/appModule';
import { peopleModule } from './people/peopleModule';
import { signInModule } from './sign-in/signInModule';

/** A module's seed may use what the ones above it have seeded. */
export const modules: readonly BackendModule[] = [
  realtimeModule,
  picturesModule,
  peopleModule,
  signInModule,
  appModule,
];
