import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import type { ReactElement, ReactNode } from 'react';
import { IntlProvider } from 'react-intl';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { object, string } from 'yup';
import { layOutAt } from '@/kit/testing/layOutAt';
import { ApplyButton } from './ApplyButton';
import { FeedJobRow, type FeedJobRowProps } from './FeedJobRow';
import { JobDetailHeader, type JobDetailHeaderProps } from './JobDetailHeader';
import { JobPostItem } from './JobPostItem';
import { ReportingDialog } from './ReportingDialog';
import { useJobPostStatusLabel } from './useJobPostStatusLabel';

const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, bottom: 0, left: 0, right: 0 },
};

const wrapper = ({ children }: { children: ReactNode }) => (
  <SafeAreaProvider initialMetrics={metrics}>
    <IntlProvider locale="en">{children}</IntlProvider>
  </SafeAreaProvider>
);
const show = (element: ReactElement) => render(element, { wrapper });

const now = new Date('2026-06-15T12:00:00');
beforeEach(() => jest.useFakeTimers({ now }));
afterEach(() => jest.useRealTimers());

const address = { city: 'Springfield', state: 'IL', postalCode: '62704' };
const datePosted = '2026-06-12T15:00:00';

describe('a row', () => {
  const onClick = jest.fn();
  const row = (props: Partial<FeedJobRowProps>) =>
    show(
      <FeedJobRow
        title="Baker"
        employerName="Corner Bakery"
        address={address}
        datePosted={datePosted}
        label={{ text: 'New', type: 'regular' }}
        onClick={onClick}
        testId="job"
        {...props}
      />,
    );

  it.each([
    ['default', '3 days ago · Springfield, IL', true, 'jobLabel'],
    ['noLogo', '3 days ago · Springfield, IL', false, 'jobLabelBullet'],
    ['highlightedLabel', '3 days ago · Springfield, IL', false, 'jobHighlightedLabel'],
    ['noPostedDateRow', 'Corner Bakery · Springfield, IL', false, 'jobLabel'],
  ] as const)('%s', (variant, posted, hasLogo, label) => {
    row({ variant });
    expect(screen.getByTestId('jobPosted')).toHaveTextContent(posted);
    expect(screen.queryAllByTestId('jobChevron', { includeHiddenElements: true })).toHaveLength(
      hasLogo ? 1 : 0,
    );
    expect(screen.getByTestId(label)).toHaveTextContent('New');
    expect(screen.getAllByText(/Corner Bakery/)).toHaveLength(1);
  });

  it('leaves out what is not known', () => {
    row({ address: undefined, datePosted: 'soon', label: undefined });
    expect(screen.getByTestId('jobPosted')).toHaveTextContent('');
    expect(screen.queryByTestId('jobLabel')).toBeNull();
    expect(screen.queryByTestId('jobWage')).toBeNull();
  });

  it('applies by its own button', () => {
    const apply = jest.fn();
    row({ actionType: 'call', onApplyNowClick: apply });
    fireEvent.press(screen.getByTestId('jobCtaButton'));
    expect(apply).toHaveBeenCalledTimes(1);
    expect(onClick).not.toHaveBeenCalled();
    expect(screen.getByTestId('jobCtaButton')).toHaveTextContent('Call now');
  });
});

it.each<[Partial<JobDetailHeaderProps>, string]>([
  [{}, 'Posted 3 days ago in Springfield, IL 62704'],
  [{ datePosted: now.toISOString() }, 'Posted today in Springfield, IL 62704'],
  [{ datePosted: undefined }, 'Springfield, IL 62704'],
  [{ address: undefined }, 'Posted 3 days ago'],
  [{ variant: 'noPostedDate' }, 'Springfield, IL 62704'],
  [{ variant: 'noEmployerRow', employer: 'Corner Bakery' }, 'Corner Bakery · Springfield, IL 62704'],
])('the head of a job with %j says "%s"', (props, expected) => {
  show(<JobDetailHeader title="Baker" address={address} datePosted={datePosted} testId="head" {...props} />);
  expect(screen.getByTestId('headPosted')).toHaveTextContent(expected);
});

it.each([
  [undefined, 'Tapping "Apply now" takes you to a third-party website.'],
  ['email', 'Tapping "Email now" will open your default email app.'],
  ['call', 'Tapping "Call now" will open your default phone app.'],
] as const)('applying by %s says where it leads', (actionType, footer) => {
  show(<ApplyButton actionType={actionType} onClick={jest.fn()} />);
  expect(screen.getByText(footer)).toBeOnTheScreen();
});

describe('a posted job', () => {
  const due = '2026-06-25T12:00:00';
  const updated = '2026-06-10T12:00:00';

  it.each([
    ['ACTIVE', 'Active · 10 days left'],
    ['PENDING', 'Under review'],
    ['REJECTED', 'Unlisted'],
    ['REMOVED', 'Closed · Jun 10, 2026'],
    ['HIRED', 'Hired · Jun 10, 2026'],
    ['EXPIRED', 'Expired · Jun 10, 2026'],
    [undefined, 'Expires Jun 25, 2026'],
  ])('that is %s says "%s"', (status, label) => {
    const { result } = renderHook(() => useJobPostStatusLabel(due, status, updated), { wrapper });
    expect(result.current.statusLabel).toBe(label);
  });

  it.each(['ACTIVE', 'HIRED'])('says nothing of a missing date when it is %s', (status) => {
    const { result } = renderHook(() => useJobPostStatusLabel(undefined, status), { wrapper });
    expect(result.current.statusLabel).toBeUndefined();
  });

  it('can be changed and closed only while it is active', () => {
    const onEdit = jest.fn();
    const item = (status: string) => (
      <JobPostItem title="Baker" location={address} status={status} dueDate={due} onEdit={onEdit} />
    );
    const { rerender } = show(item('ACTIVE'));
    fireEvent.press(screen.getByText('Edit'));
    expect(onEdit).toHaveBeenCalledTimes(1);
    rerender(item('PENDING'));
    expect(screen.queryByText('Edit')).toBeNull();
  });
});

it('asks for the data of a time period', async () => {
  layOutAt(0, 0, 300, 48);
  const onSubmit = jest.fn();
  show(
    <ReportingDialog
      open
      onClose={jest.fn()}
      onSubmit={onSubmit}
      options={[{ value: 'WEEK', label: 'Last 7 days' }]}
      initialValues={{ email: 'jobs@bakery.test' }}
      validationSchema={object({ email: string().email().required() })}
    />,
  );
  expect(screen.getByText(/will be sent to/)).toHaveTextContent(/CSV file .* jobs@bakery\.test/);
  fireEvent.press(screen.getByRole('button', { name: 'Time period' }));
  fireEvent.press(screen.getByRole('menuitem', { name: 'Last 7 days' }));
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Send my data' })));
  expect(onSubmit.mock.lastCall?.[0]).toEqual({ email: 'jobs@bakery.test', timePeriod: 'WEEK' });
});
