import { useFormikContext } from 'formik';
import { useEffect, useEffectEvent, useState } from 'react';
import { useIntl } from 'react-intl';
import { AddressPredictionRow } from '@/domain/location/AddressPredictionRow';
import { type AddressPrediction, useAddressAutocomplete } from '@/domain/location/useAddressAutocomplete';
import { Screen } from '@/frame/Screen';
import { TitledHeader } from '@/frame/TitledHeader';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { Button } from '@/kit/core/Button';
import { ErrorText } from '@/kit/core/form/ErrorText';
import { Input } from '@/kit/core/form/Input';
import { IconButton } from '@/kit/core/IconButton';
import { Clear } from '@/kit/core/icons/Clear';
import { SearchOutlined } from '@/kit/core/icons/SearchOutlined';
import { FastList } from '@/kit/core/list/FastList';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { ScreenFooter } from '@/kit/core/screen/ScreenFooter';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LocalEventPostingRoute } from '@/navigation/routes/localEvents';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { LocalEventPostingAnalyticsElementName as Element } from '../analytics/localEventPostingNames';
import { useLocalEventPostingAnalytics } from '../analytics/useLocalEventPostingAnalytics';
import {
  type EventAddress,
  isCompleteAddress,
  type LocalEventPostFormValues,
  LocalEventPostKeys,
} from '../form/eventPost';
import { useLeaveDraft } from '../useLeaveDraft';
import { addressMessages as messages } from './address.messages';
import { useLocalEventAddressSearch } from './useLocalEventAddressSearch';

const NAME = LocalEventPostingRoute.AddEventAddress;
const COUNTRY = ', United States';

const describe = ({ streetAddress1, city, state }: EventAddress) =>
  streetAddress1 ? `${streetAddress1} ${city}, ${state}` : '';

/** Finds the address of an event. Changes nothing in the form before its button is pressed. */
export function AddEventAddressScreen() {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const closeScreen = useCloseScreen();
  const { values, setFieldValue } = useFormikContext<LocalEventPostFormValues>();
  const [initialText] = useState(() => describe(values.location));
  const [text, setText] = useState(initialText);
  const { addressSuggestions, searchAddress } = useAddressAutocomplete();
  const { addressDraft, error, resetAddressDraft, selectLocalEventAddress, reportUnchosen } =
    useLocalEventAddressSearch();
  const { trackButtonClick } = useLocalEventPostingAnalytics();
  const isFilled = isCompleteAddress(values.location);
  useScreenEvents(NAME);
  const leave = useLeaveDraft({
    description: formatMessage(messages.discard),
    hasChanged: text !== initialText,
  });

  const suggest = useEffectEvent(searchAddress);
  useEffect(() => suggest(text), [text]);

  function type(next: string) {
    setText(next);
    resetAddressDraft();
  }

  async function choose({ title, subtitle }: AddressPrediction) {
    const address = [title, subtitle.replace(COUNTRY, '')].filter(Boolean).join(' ');
    setText(address);
    if ((await selectLocalEventAddress(address)) === false) trackButtonClick(Element.InvalidLocation);
  }

  function apply() {
    if (!addressDraft) return;
    trackButtonClick(isFilled ? Element.UpdateLocation : Element.AddLocation, { location: addressDraft });
    setFieldValue(LocalEventPostKeys.Location, addressDraft);
    closeScreen();
  }

  return (
    <Screen name={NAME} testId={NAME}>
      <TitledHeader title={formatMessage(messages.screenTitle)} goBack={leave}>
        <Input
          autoFocus
          autoCapitalize="none"
          inputMode="search"
          enterKeyHint="done"
          aria-label={formatMessage(messages.search)}
          placeholder={formatMessage(messages.search)}
          value={text}
          onChange={({ target }) => type(target.value)}
          onBlur={() => text.trim() && reportUnchosen()}
          startAdornment={<SearchOutlined />}
          endAdornment={
            text.trim() !== '' && (
              <IconButton aria-label={formatMessage(messages.clear)} onClick={() => type('')}>
                <Clear fontSize="small" />
              </IconButton>
            )
          }
          cx={styles.search}
        />
      </TitledHeader>
      <ScreenContent>
        <FastList
          data={addressSuggestions}
          keyExtractor={({ title, subtitle }) => title + subtitle}
          renderItem={({ item }) => (
            <AddressPredictionRow item={item} iconVariant="locationPin" onClick={choose} />
          )}
          keyboardShouldPersistTaps="handled"
          keyboardDismissMode="on-drag"
        />
      </ScreenContent>
      <ScreenFooter gutter topBorder>
        <ErrorText align="center" gutterBottom>
          {error && formatMessage(messages[error])}
        </ErrorText>
        <Button variant="primary" size="large" disabled={!addressDraft} onClick={apply}>
          {formatMessage(isFilled ? messages.update : messages.add)}
        </Button>
      </ScreenFooter>
    </Screen>
  );
}

const useStyles = makeStyles(({ shape }) => ({ search: { borderRadius: shape.borderRadiusPill } }));
