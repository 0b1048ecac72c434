import { useIntl } from 'react-intl';
import { primerMessages } from '@/domain/permissions/permissions.messages';
import { useEnablePush } from '@/domain/permissions/push/useEnablePush';
import { LDBackgroundContainer } from '@/kit/native/LDBackground';
import { LDBorder } from '@/kit/native/LDBorder';
import { LDButton } from '@/kit/native/LDButton';
import { LDMargin } from '@/kit/native/LDMargin';
import { LDStack } from '@/kit/native/LDStack';
import { LDText } from '@/kit/native/LDText';
import { enablePushMessages as messages } from './enablePush.messages';

/** Notification banner: invites people to turn notifications on, for as long as they are off. */
export function EnablePushNotificationView({ baseTestID = 'ld' }: { baseTestID?: string }) {
  const { formatMessage } = useIntl();
  const { isEnabled, enable } = useEnablePush();
  if (isEnabled) return null;

  const testID = `${baseTestID}.enable-push-notification-view`;
  return (
    <LDBackgroundContainer testID={testID}>
      <LDBorder direction="column" borderLeft={false} borderRight={false}>
        <LDMargin direction="column" marginStep={4}>
          <LDStack direction="column" childSeparationStep={2}>
            <LDText textType="secondaryBody1" baseTestID={`${testID}.title`}>
              {formatMessage(messages.title)}
            </LDText>
            <LDText textType="tertiaryBody2" baseTestID={`${testID}.description`}>
              {formatMessage(messages.description)}
            </LDText>
            <LDMargin marginTopStep={2}>
              <LDButton
                title={formatMessage(primerMessages.notificationsAffirm)}
                buttonSize="small"
                loading={enable.loading}
                onClick={enable.run}
                baseTestID={`${testID}.enable_notification_affirm`}
              />
            </LDMargin>
          </LDStack>
        </LDMargin>
      </LDBorder>
    </LDBackgroundContainer>
  );
}
