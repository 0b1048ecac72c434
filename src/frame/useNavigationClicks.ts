import { type EventArg, type NavigationAction, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { LDAnalyticsNavigation, LDNavigatorElementType } from '@/analytics/LDAnalyticsNavigation';

const { Back, SwipeBack } = LDNavigatorElementType;

/** Back button or swipe. Closing a whole flow is neither: it pops it from outside, without a `source`. */
const elementOf = ({ type, source }: NavigationAction) => {
  if (type === 'GO_BACK') return Back;
  return type === 'POP' && source ? SwipeBack : undefined;
};

/** Logs going back from the screen by button, key or swipe. */
export function useNavigationClicks(screenName: string) {
  const navigation = useNavigation();

  const logRemoval = useEffectEvent((event: EventArg<'beforeRemove', true, { action: NavigationAction }>) => {
    const elementName = elementOf(event.data.action);
    if (screenName && elementName) {
      LDAnalyticsNavigation.trackNavigationButtonClick({ screenName, elementName }, true);
    }
  });

  useEffect(() => navigation.addListener('beforeRemove', (event) => logRemoval(event)), [navigation]);
}
