import { useApolloClient } from '@apollo/client/react';
import { useIntl } from 'react-intl';
import { UPDATE_APP } from '@/graphql/generated/app-update';
import { useDialog } from '@/kit/core/dialog/DialogProvider';
import { getVersion } from '@/platform/device/device';
import { OS } from '@/platform/device/os';
import { linking } from '@/platform/other-apps/linking';
import { updateAppMessages as messages } from './verification.messages';

const storeApp = { android: 'Google Play Store', ios: 'App Store' }[OS];

/** For posts that only a newer version of the app can finish. */
export function useUpdateAppDialog() {
  const { formatMessage } = useIntl();
  const client = useApolloClient();
  const { openAcknowledgeDialog } = useDialog();

  async function openStore() {
    const variables = { appversion: getVersion() };
    const { data } = await client.query({ query: UPDATE_APP, variables });
    const { appStoreUrl, playStoreUrl } = data?.updateApp ?? {};
    const url = OS === 'ios' ? appStoreUrl : playStoreUrl;
    if (!url || !(await linking.canOpen(url))) throw new Error('There is no store');
    await linking.open(url);
  }

  const sayThatNoStoreIsThere = () =>
    openAcknowledgeDialog({
      title: formatMessage(messages.storeNotFound),
      description: formatMessage(messages.makeSureYouHaveTheStoreApp, { storeApp }),
      action: { label: formatMessage(messages.ok) },
    });

  return {
    openUpdateAppDialog: () =>
      openAcknowledgeDialog({
        title: formatMessage(messages.title),
        description: formatMessage(messages.description),
        cancelable: true,
        action: {
          label: formatMessage(messages.button),
          onPress: () => void openStore().catch(sayThatNoStoreIsThere),
        },
      }),
  };
}
