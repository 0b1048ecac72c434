import { subDays } from 'date-fns';
import { useState } from 'react';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { ApplyButton } from './ApplyButton';
import { ExpiredJobState } from './ExpiredJobState';
import { FeedJobRow, type FeedJobRowVariant } from './FeedJobRow';
import { JobDetailHeader } from './JobDetailHeader';
import { JobPostItem } from './JobPostItem';
import { PostAJobIncentives } from './PostAJobIncentives';
import { ReportingDialog } from './ReportingDialog';

const ignore = () => undefined;

const datePosted = subDays(new Date(), 3).toISOString();

const job = {
  title: 'Baker for early mornings',
  wage: '$19 - $24 an hour',
  address: { city: 'Springfield', state: 'IL', postalCode: '62704' },
  datePosted,
};

const variants: readonly FeedJobRowVariant[] = [
  'default',
  'bordered',
  'noLogo',
  'highlightedLabel',
  'noPostedDateRow',
];

const periods = [
  { value: 'WEEK', label: 'Last 7 days' },
  { value: 'MONTH', label: 'Last 30 days' },
];

const buttonLabel = 'Get my data';

function Reporting() {
  const [open, setOpen] = useState(false);
  const close = () => setOpen(false);
  return (
    <>
      <Button variant="secondary" onClick={() => setOpen(true)}>
        {buttonLabel}
      </Button>
      <ReportingDialog
        open={open}
        onClose={close}
        onSubmit={close}
        options={periods}
        initialValues={{ email: 'jobs@bakery.test' }}
      />
    </>
  );
}

export const preview = {
  title: 'Jobs',
  Component: () => (
    <>
      {variants.map((variant) => (
        <FeedJobRow
          key={variant}
          {...job}
          employerName="Corner Bakery"
          variant={variant}
          label={{ text: 'Urgently hiring', type: 'attention' }}
          actionType="call"
          onApplyNowClick={variant === 'noPostedDateRow' ? ignore : undefined}
          onClick={ignore}
        />
      ))}
      <JobDetailHeader
        {...job}
        industry="Food & drink"
        variant="highlightedLabel"
        labels={[
          { text: 'Urgently hiring', type: 'attention' },
          { text: 'Part-time', type: 'regular' },
        ]}
      />
      <ApplyButton onClick={ignore} />
      <ApplyButton actionType="email" onClick={ignore} />
      <Box cx={{ gap: 16 }}>
        {['ACTIVE', 'PENDING', 'REJECTED', 'HIRED'].map((status) => (
          <JobPostItem
            key={status}
            title={job.title}
            location={job.address}
            status={status}
            dueDate={datePosted}
            updatedDate={datePosted}
            onClick={ignore}
            onEdit={ignore}
            onClose={ignore}
          />
        ))}
      </Box>
      <Reporting />
      <PostAJobIncentives />
      <ExpiredJobState onFindOtherJobs={ignore} />
    </>
  ),
};
