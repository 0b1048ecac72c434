import { CloseOutlinedRight } from '../icons/CloseOutlinedRight';
import { ShareOutlined } from '../icons/ShareOutlined';
import { Text } from '../Text';
import { ActionIcon } from './ActionIcon';
import { BackButton } from './BackButton';
import { NavigationBar } from './NavigationBar';
import { ScreenHeader } from './ScreenHeader';

const close = (
  <ActionIcon align="right" aria-label="Close">
    <CloseOutlinedRight />
  </ActionIcon>
);

export const preview = {
  title: 'Headers',
  isFullWidth: true,
  Component: () => (
    <>
      <ScreenHeader gutter title="Inbox" rightAction={close} />
      <ScreenHeader gutter align="center" variant="secondary" title="Profile" leftAction={<BackButton />} />
      <ScreenHeader
        gutter
        align="center"
        variant="secondary"
        title="A title that is too long for its row"
        leftAction={<BackButton color="inherit" />}
        rightAction={close}
      />
      <NavigationBar>
        <Text variant="h5">{'Saved lists'}</Text>
      </NavigationBar>
      <NavigationBar
        actions={[{ label: 'Share', icon: <ShareOutlined />, onClick: () => {}, isBadged: true }]}
      >
        <Text variant="h5">{'It only fits beside the button'}</Text>
      </NavigationBar>
    </>
  ),
};
