import { useEffect, useRef, useState } from 'react';
import { useIntl } from 'react-intl';
import { AccountScreenNames, AccountSettingsScreenElement } from '@/analytics/account/accountNames';
import { LDAccountAnalyticsController } from '@/analytics/account/LDAccountAnalyticsController';
import { useLogOnce } from '@/analytics/useLogOnce';
import { useCurrentUser } from '@/domain/session/useCurrentUser';
import { getLDNavigationCancelButton } from '@/frame/headerButtons';
import { LDScreen } from '@/frame/LDScreen';
import { useAction } from '@/frame/useAction';
import { useUpdateNameMutation } from '@/graphql/generated/account-details';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import type { LDInputHandle } from '@/kit/native/LDInput';
import { LDMargin } from '@/kit/native/LDMargin';
import { LDNavigationBar } from '@/kit/native/LDNavigationBar';
import { LDStack } from '@/kit/native/LDStack';
import { LDValidatedForm } from '@/kit/native/LDValidatedForm';
import { LDValidatedFormButton } from '@/kit/native/LDValidatedFormButton';
import { LDValidatedFormInput } from '@/kit/native/LDValidatedFormInput';
import { MaxLengthValidator, RequiredValidator } from '@/kit/native/validation/validators';
import { AccountRefreshSource } from '@/navigation/routes/AccountRefreshSource';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { updateNameMessages as messages } from './updateName.messages';

const { Cancel, Save } = AccountSettingsScreenElement;
const { trackUserChangeNameElementClick, trackUserChangeNameElementShow } = LDAccountAnalyticsController;

const SCREEN_NAME = AccountScreenNames.MyAccountSettings_Name;
const TEST_ID = 'update-name-screen';
const validators = { name: [RequiredValidator, MaxLengthValidator(30)] };
/** Focus delay in milliseconds: a keyboard that opens while the screen slides in makes it jump. */
const FOCUS_DELAY = 300;

/** Changes the first name of the signed-in person. */
export function UpdateNameScreen() {
  const { formatMessage } = useIntl();
  const closeScreen = useCloseScreen();
  const { user, refetchUser } = useCurrentUser();
  const [typed, setTyped] = useState<string>();
  const [error, setError] = useState<string | null>(null);
  const [updateName] = useUpdateNameMutation();
  const field = useRef<LDInputHandle>(null);
  const name = typed ?? user?.profile?.firstName ?? '';

  useLogOnce(() => {
    trackUserChangeNameElementShow(Cancel);
    trackUserChangeNameElementShow(Save);
  });
  useEffect(() => {
    const timer = setTimeout(() => field.current?.focus(), FOCUS_DELAY);
    return () => clearTimeout(timer);
  }, []);

  const { run: save, loading: isSaving } = useAction(async () => {
    trackUserChangeNameElementClick(Save);
    await updateName({ variables: { name } });
    refetchUser(AccountRefreshSource.UPDATE_NAME);
    closeScreen();
  });

  return (
    <LDScreen screenName={SCREEN_NAME} dismissKeyboardOnTap>
      <LDNavigationBar
        title={formatMessage(messages.title)}
        rightItems={[getLDNavigationCancelButton(SCREEN_NAME, () => trackUserChangeNameElementClick(Cancel))]}
        baseTestID={TEST_ID}
      />
      <LDValidatedForm validators={validators}>
        <LDMargin direction="column" marginStep={4}>
          <LDStack direction="column" childSeparationStep={6}>
            <LDValidatedFormInput
              ref={field}
              role="name"
              title={formatMessage(messages.name)}
              text={name}
              textChangeHandler={(text) => {
                setTyped(text);
                setError(null);
              }}
              validateOnChange
              validatedOnChangeAction={setError}
              autoCapitalize="words"
              autoComplete="given-name"
              returnKeyType="done"
              onSubmitEditing={save}
              baseTestID={TEST_ID}
            />
            <LDValidatedFormButton
              title={formatMessage(commonActions.save)}
              buttonType={name ? 'primary' : 'disabled'}
              disabled={Boolean(error)}
              loading={isSaving}
              onClick={save}
              baseTestID={`${TEST_ID}.save`}
            />
          </LDStack>
        </LDMargin>
      </LDValidatedForm>
    </LDScreen>
  );
}
