import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { back } from '@/platform/screen/back';

/**
 * Asks the handler at each press of the phone's back key; true keeps the navigation from going back. Only while the
 * screen is focused: it stays mounted below those that are opened from it.
 */
export function useAndroidBackButton(handler: () => boolean) {
  const navigation = useNavigation();
  const answer = useEffectEvent(() => navigation.isFocused() && handler());
  useEffect(() => back.addHandler(() => answer()), []);
}
