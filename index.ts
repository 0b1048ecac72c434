import '@/platform/device/intl';
import '@/platform/screen/column';
import { registerRootComponent } from 'expo';
// After Expo, which brings the way to fetch code that this one builds on.
import '@/platform/bundle/sharedCode';
import { App } from '@/app/App';
import { splash } from '@/platform/screen/splash';

// Until there is a screen to see.
splash.keep();
registerRootComponent(App);
