import { act, renderHook } from '@testing-library/react-native';
import { SearchQueryProvider, useProvideSearchQuery } from './SearchQueryProvider';

test('Return searches in the tab on show alone, and waits while its code is on the way', () => {
  const { result } = renderHook(useProvideSearchQuery, { wrapper: SearchQueryProvider });
  const [forSale, jobs] = [jest.fn(), jest.fn()];
  const type = (text: string) => act(() => result.current.setQuery(text));
  const leave = result.current.setSubmit(forSale);
  type('driver');
  leave();
  result.current.submit();
  expect(forSale).not.toHaveBeenCalled();
  const leaveJobs = result.current.setSubmit(jobs);
  expect(jobs.mock.calls).toEqual([['driver']]);

  leaveJobs();
  result.current.submit();
  type('drive');
  result.current.setSubmit(jobs);
  expect(jobs).toHaveBeenCalledTimes(1);
});
