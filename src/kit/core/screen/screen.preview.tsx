import { ShareOutlined } from '../icons/ShareOutlined';
import { Text } from '../Text';
import { BackButton } from './BackButton';
import { CloseButton } from './CloseButton';
import { NavigationBar } from './NavigationBar';
import { ScreenHeader } from './ScreenHeader';

export const preview = {
  title: 'Headers',
  isFullWidth: true,
  Component: () => (
    <>
      <ScreenHeader gutter title="Inbox" rightAction={<CloseButton />} />
      <ScreenHeader gutter align="center" variant="secondary" title="Profile" leftAction={<BackButton />} />
      <ScreenHeader
        gutter
        align="center"
        variant="secondary"
        title="A title that is too long for its row"
        leftAction={<BackButton color="inherit" />}
        rightAction={<CloseButton />}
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
