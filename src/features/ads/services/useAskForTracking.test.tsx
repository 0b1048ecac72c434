import { act, renderHook } from '@testing-library/react-native';
import { interrupt } from '@/frame/interrupt';
import { LDNavigation } from '@/navigation/LDNavigation';
import { navigationRef } from '@/navigation/navigationRef';
import { CoreRoute } from '@/navigation/routes/core';
import { AdsRoute } from '@/navigation/routes/premium';
import { useAskForTracking } from './useAskForTracking';

jest.mock('@/analytics/useAdTracking', () => ({
  useAdTracking: () => [{}, { isAdTrackingUndetermined: async () => true }],
}));

test('iPhones ask for tracking at Home, unless something else has opened by itself', async () => {
  const navigate = jest.spyOn(LDNavigation, 'navigateToRoute').mockResolvedValue();
  jest.spyOn(LDNavigation, 'performWhenAvailable').mockImplementation((action) => action());
  const state = jest.spyOn(navigationRef, 'getRootState');
  const start = async (route: string) => {
    state.mockReturnValue({ routes: [{ name: route }] } as never);
    renderHook(useAskForTracking);
    await act(async () => {});
  };

  await start('Form');
  expect(navigate).not.toHaveBeenCalled();
  await start(CoreRoute.RootBottomTab);
  expect(navigate.mock.calls).toEqual([[AdsRoute.AdPrivacyPrompt]]);
  expect(await interrupt(() => true)).toBe(false);
  await start(CoreRoute.RootBottomTab);
  expect(navigate).toHaveBeenCalledTimes(1);
});
