import '@/platform/intl';
import '@/platform/column';
import { registerRootComponent } from 'expo';
// After Expo, which brings the way to fetch code that this one builds on.
import '@/platform/sharedCode';
import { App } from '@/app/App';
import { splash } from '@/platform/splash';

// Until there is a screen to see.
splash.keep();
registerRootComponent(App);
