import type { BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';
import { type MessageDescriptor, useIntl } from 'react-intl';
import type { SvgIconComponent } from '@/kit/core/icons/createSvgIcon';
import { Home } from '@/kit/core/icons/Home';
import { HomeOutlined } from '@/kit/core/icons/HomeOutlined';
import { Inbox } from '@/kit/core/icons/Inbox';
import { InboxOutlined } from '@/kit/core/icons/InboxOutlined';
import { MyListings } from '@/kit/core/icons/MyListings';
import { MyListingsOutlined } from '@/kit/core/icons/MyListingsOutlined';
import { PostNewListing } from '@/kit/core/icons/PostNewListing';
import { PostNewListingOutlined } from '@/kit/core/icons/PostNewListingOutlined';
import { Profile } from '@/kit/core/icons/Profile';
import { ProfileOutlined } from '@/kit/core/icons/ProfileOutlined';
import { ldTabNavigatorMessages as messages } from './ldTabNavigator.messages';

/** A tab's name and icon. */
export function useBottomTabNavigationOptions() {
  const { formatMessage } = useIntl();
  const createNavigationOptions =
    (label: MessageDescriptor, Filled: SvgIconComponent, Outlined: SvgIconComponent) =>
    (): BottomTabNavigationOptions => {
      const title = formatMessage(label);
      return {
        title,
        tabBarIcon: ({ focused, size, color }) => {
          const Icon = focused ? Filled : Outlined;
          return <Icon htmlColor={color} cx={{ width: size, height: size }} testId={title} />;
        },
      };
    };
  return {
    HomeNavigationOptions: createNavigationOptions(messages.home, Home, HomeOutlined),
    InboxNavigationOptions: createNavigationOptions(messages.inbox, Inbox, InboxOutlined),
    PostNavigationOptions: createNavigationOptions(messages.post, PostNewListing, PostNewListingOutlined),
    MyListingsNavigationOptions: createNavigationOptions(messages.listings, MyListings, MyListingsOutlined),
    MyAccountNavigationOptions: createNavigationOptions(messages.account, Profile, ProfileOutlined),
  };
}
