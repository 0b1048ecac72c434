import '@/platform/device/intl';
import '@/platform/screen/column';
import { registerRootComponent } from 'expo';
// After Expo, which brings the way to fetch code that this one builds on.
import '@/platform/bundle/sharedCode';
// First of the app's own code: a browser runs it while the rest is still on its way.
import '@/app/listingsAhead';
import { App } from '@/app/App';
import { splash } from '@/platform/screen/splash';

// Until there is a screen to see.
splash.keep();
registerRootComponent(App);
