import type { UserNotificationPrefsQuery } from '@/graphql/generated/notifications';

/** How a notification reaches somebody. */
export const PreferenceChannelType = { Email: 'email', Push: 'push' } as const;

type Groups = NonNullable<UserNotificationPrefsQuery['userNotificationPreferences']>;

/** What the server leaves open, rows and sheets take for absent. */
export const transformPreferenceCenterData = (groups: Groups) =>
  groups.map((group) => ({
    id: group.id,
    title: group.title ?? undefined,
    preferences: group.preferences?.map((preference) => ({
      id: preference.id,
      title: preference.title ?? '',
      subtitle: preference.subtitle ?? undefined,
      channels: preference.channels?.map((channel) => ({
        type: channel.type,
        title: channel.title ?? '',
        checked: channel.enabled ?? false,
        enabledSubtitle: channel.enabledSubtitle ?? undefined,
        disabledSubtitle: channel.disabledSubtitle ?? undefined,
      })),
    })),
  }));

type Group = ReturnType<typeof transformPreferenceCenterData>[number];
export type Preference = NonNullable<Group['preferences']>[number];
export type PreferenceChannel = NonNullable<Preference['channels']>[number];
