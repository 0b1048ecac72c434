import { useIntl } from 'react-intl';
import { AccountSettingsRoute } from '@/navigation/routes/account';
import { useScreenParams } from '@/navigation/useScreenParams';
import { deletionMessages as messages } from './deletion.messages';
import { ResultFrame } from './ResultFrame';

const ROUTE = AccountSettingsRoute.DeletedAccount;

export function DeletedAccountScreen() {
  const { formatMessage } = useIntl();
  const params = useScreenParams(ROUTE, 'userInfo');
  return (
    params && (
      <ResultFrame
        name={ROUTE}
        heading={formatMessage(messages.deleted)}
        text={formatMessage(messages.deletedText)}
        userInfo={params.userInfo}
      />
    )
  );
}
