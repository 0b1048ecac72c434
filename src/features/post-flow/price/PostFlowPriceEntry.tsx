import { useEffect, useEffectEvent, useRef } from 'react';
import { useIntl } from 'react-intl';
import { LDPostFlowAnalyticsStep3 } from '@/analytics/post-flow/LDPostFlowAnalyticsStep3';
import { useLogOnce } from '@/analytics/useLogOnce';
import { formatMoney, MoneyTrimType } from '@/config/format/money';
import { useListingDraft } from '@/domain/selling/draft/ListingDraftContext';
import { useListingFlowState } from '@/domain/selling/draft/ListingFlowStateContext';
import { Collapse } from '@/kit/core/content/Collapse';
import { ErrorText } from '@/kit/core/form/ErrorText';
import { useMoneyInputFormatter } from '@/kit/core/form/useMoneyInputFormatter';
import { doneBar } from '@/kit/native/doneBar';
import { LDFlex } from '@/kit/native/LDFlex';
import { LDInput, type LDInputHandle } from '@/kit/native/LDInput';
import { LDSeparator } from '@/kit/native/LDSeparator';
import { LDStack } from '@/kit/native/LDStack';
import { LDText } from '@/kit/native/LDText';
import { LDToggle } from '@/kit/native/LDToggle';
import { OS } from '@/platform/device/os';
import { usePostFlowInputValidationResult } from '../validation/PostFlowInputValidationProvider';
import { PostFlowPriceSellFasterButton } from './PostFlowPriceSellFasterButton';
import { priceMessages as messages } from './price.messages';

/** The field is focused once the step has slid in, or the keyboard would push it about. */
const FOCUS_AFTER = 300;
const LONGEST_PRICE = 14;

export function PostFlowPriceEntry() {
  const { formatMessage } = useIntl();
  const { draft, updateDraft } = useListingDraft();
  const { flowState } = useListingFlowState();
  const { validationErrorText, clearValidationError } = usePostFlowInputValidationResult('price');
  const { moneyText, rawMoney, onMoneyChange, onMoneySelectionChange, moneySelection } =
    useMoneyInputFormatter(formatMoney(draft.price, MoneyTrimType.TwoDecimals));

  const keepPrice = useEffectEvent(() => {
    clearValidationError();
    updateDraft({ price: rawMoney });
  });
  useEffect(() => keepPrice(), [rawMoney]);

  const entry = useRef<LDInputHandle>(null);
  const focus = useEffectEvent(() => {
    if (draft.price === undefined) entry.current?.focus();
  });
  useEffect(() => {
    const timer = setTimeout(focus, FOCUS_AFTER);
    return () => clearTimeout(timer);
  }, []);
  useLogOnce(LDPostFlowAnalyticsStep3.trackToggleFirmPriceShow);

  const setFirm = (isFirm: boolean) => {
    LDPostFlowAnalyticsStep3.trackDidToggleFirmPrice(isFirm);
    updateDraft({ firmOnPrice: isFirm });
  };

  const { sellFasterListing: listing } = flowState;
  const canPromote =
    listing?.itemActions?.promos?.length && !listing.purchasedItemPromos?.hasActiveSubscription;

  return (
    <LDStack direction="column" childSeparationStep={4}>
      <LDFlex axisDistribution="center">
        <LDStack direction="column" childSeparationStep={1} width={300}>
          <LDInput
            ref={entry}
            text={moneyText}
            textChangeHandler={onMoneyChange}
            endEditingHandler={() => LDPostFlowAnalyticsStep3.trackDidEndEditingPrice(rawMoney)}
            // The caret is set on Android only: elsewhere the field keeps it in its place by itself.
            {...(OS === 'android' && {
              selectionChangeHandler: onMoneySelectionChange,
              selection: moneySelection,
            })}
            textAlign="center"
            textType="price"
            keyboardType="decimal-pad"
            keyboardBar={doneBar}
            hint={formatMessage(messages.placeholder)}
            accessibilityLabel={formatMessage(messages.label)}
            error={validationErrorText}
            suppressErrorText
            inputCharLimit={LONGEST_PRICE}
            baseTestID="post-flow.3.price"
          />
          <Collapse in={Boolean(validationErrorText)}>
            <ErrorText>{validationErrorText}</ErrorText>
          </Collapse>
        </LDStack>
      </LDFlex>
      <LDSeparator />
      <LDFlex axisDistribution="space-between" crossAxisDistribution="center">
        <LDText>{formatMessage(messages.firm)}</LDText>
        <LDToggle
          accessibilityLabel={formatMessage(messages.firm)}
          state={draft.firmOnPrice ?? false}
          onChange={setFirm}
          baseTestID="post-flow.3.firm-price"
        />
      </LDFlex>
      {canPromote ? <PostFlowPriceSellFasterButton listing={listing} /> : null}
      <LDSeparator />
    </LDStack>
  );
}
