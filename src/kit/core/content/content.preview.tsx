import { Divider } from '../Divider';
import { OTPInput } from '../form/OTPInput';
import { ProgressBar } from '../ProgressBar';
import { SkeletonAvatar, SkeletonContainer, SkeletonText } from '../Skeleton';
import { Text } from '../Text';
import { Accordion } from './Accordion';
import { ContentBlock } from './ContentBlock';
import { Ratings } from './Ratings';

const story = 'Solid oak, two metres long, with a few marks from ten good years of dinners. '.repeat(6);

export const preview = {
  title: 'Content',
  Component: () => (
    <>
      <ContentBlock title="Description" collapsible maxHeight={96}>
        <Text>{story}</Text>
      </ContentBlock>
      <Divider />
      <Accordion title="Delivery" initialOpen>
        <Text>Pick it up, or have it brought.</Text>
      </Accordion>
      <Divider />
      <Ratings rating={3.6} total={24} size={20} />
      <ProgressBar value={60} aria-label="Upload" />
      <OTPInput onOTPChanged={() => undefined} />
      <SkeletonContainer direction="row" gap={16}>
        <SkeletonAvatar size={56} />
        <SkeletonContainer grow={1}>
          <SkeletonText variant="primaryBody1" width={150} />
          <SkeletonText variant="secondaryBody2" numberOfLines={2} />
        </SkeletonContainer>
      </SkeletonContainer>
    </>
  ),
};
