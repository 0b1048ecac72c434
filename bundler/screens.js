import { View } from 'react-native';

/** No covered screen is hidden in a browser (see src/frame/stackDefaults.web.ts), so plain views will do for them. */
export const Screen = View;
export const ScreenContainer = View;
