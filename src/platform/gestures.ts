// On a phone the gesture system must be there before the first screen.
import 'react-native-gesture-handler';
