import { useRef } from 'react';
import { useIntl } from 'react-intl';
import { LDAnalyticsPayments } from '@/analytics/payments/LDAnalyticsPayments';
import { PaymentsAccountScreenIdentifier, PaymentsScreenElement } from '@/analytics/payments/paymentsNames';
import { AnalyticsActionType } from '@/analytics/uiEvent';
import { useLogOnce } from '@/analytics/useLogOnce';
import { removeNonNumericCharacters } from '@/config/format/phone';
import { HelpArticleId } from '@/config/HelpArticleId';
import { getLDNavigationCancelButton } from '@/frame/headerButtons';
import { LDScreen } from '@/frame/LDScreen';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { doneBar } from '@/kit/native/doneBar';
import { LDButton } from '@/kit/native/LDButton';
import { LDInput, type LDInputHandle } from '@/kit/native/LDInput';
import { LDMargin } from '@/kit/native/LDMargin';
import { LDNavigationBar } from '@/kit/native/LDNavigationBar';
import { LDScrollView } from '@/kit/native/LDScrollView';
import { LDStack } from '@/kit/native/LDStack';
import { useHelpCenterNavigation } from '@/navigation/help/useHelpCenterNavigation';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { FormIntroduction } from '../FormIntroduction';
import { LDStripeTrustCard } from '../LDStripeTrustCard';
import { depositMessages as messages } from './deposit.messages';
import { type BankField, emptyAccount, subjects, useSaveBankAccount } from './useSaveBankAccount';

const SCREEN = PaymentsAccountScreenIdentifier.AddDepositBankAccount;
const { Back, LearnMore, Save } = PaymentsScreenElement;
const { logPaymentsButtonEvent } = LDAnalyticsPayments;

const order = Object.keys(emptyAccount) as BankField[];
const longest = { routingNumber: 9, accountNumber: 17 };

/** Screen on which a seller adds a bank account to be paid to. */
export function AddBankDepositMethod() {
  const { formatMessage } = useIntl();
  const navigation = useStackNavigation();
  const { navigateToHelpArticle } = useHelpCenterNavigation();
  const closeFlow = useCloseScreen({ wholeFlow: true });
  const { account, errors, change, save, isSaving } = useSaveBankAccount(closeFlow);
  const fields = useRef<(LDInputHandle | null)[]>([]);

  useLogOnce(() => {
    for (const element of [Back, LearnMore, Save]) {
      logPaymentsButtonEvent(AnalyticsActionType.Show, element, SCREEN);
    }
  });

  function onSavePressed() {
    logPaymentsButtonEvent(AnalyticsActionType.Click, Save, SCREEN);
    save();
  }

  return (
    <LDScreen screenName={SCREEN}>
      <LDNavigationBar
        title={formatMessage(messages.bankTitle)}
        rightItems={[getLDNavigationCancelButton(SCREEN)]}
        baseTestID="add-bank-screen"
      />
      <LDScrollView>
        <LDMargin direction="column" marginStep={4}>
          <LDStack direction="column" childSeparationStep={4}>
            <FormIntroduction
              text={formatMessage(messages.bankPrompt)}
              onLearnMore={() => navigateToHelpArticle(HelpArticleId.DepositMethod)}
              baseTestID="add-bank-deposit-method.learn-more-button"
            />
            {order.map((field, index) => (
              <LDInput
                key={field}
                ref={(handle) => {
                  fields.current[index] = handle;
                  handle?.setPrivate();
                }}
                title={formatMessage(messages[field])}
                text={account[field]}
                textChangeHandler={(text) => change(field, removeNonNumericCharacters(text))}
                error={errors[subjects[field]]}
                // Errors are shown once, under the repeated number.
                suppressErrorText={field === subjects[field]}
                keyboardType="number-pad"
                inputCharLimit={longest[subjects[field]]}
                keyboardBar={doneBar}
                returnKeyType={index < order.length - 1 ? 'next' : 'done'}
                onSubmitEditing={() => fields.current[index + 1]?.focus()}
                baseTestID={`add-bank-deposit-method.${field}`}
              />
            ))}
            <LDStripeTrustCard />
            <LDButton
              title={formatMessage(commonActions.save)}
              loading={isSaving}
              onClick={onSavePressed}
              baseTestID="add-bank-deposit-method.save-button"
            />
            <LDButton
              buttonType="flat"
              title={formatMessage(messages.swapToDebit)}
              onClick={() => navigation.replace(LDNavigableRoute.AddDebitDepositMethodReplace)}
              baseTestID="add-bank-deposit-method.swap-deposit-type-button"
            />
          </LDStack>
        </LDMargin>
      </LDScrollView>
    </LDScreen>
  );
}
