import { useFormikContext } from 'formik';
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { Screen } from '@/frame/Screen';
import { TitledHeader } from '@/frame/TitledHeader';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { useUnfinishedForm } from '@/frame/useUnfinishedForm';
import { Button } from '@/kit/core/Button';
import { Input } from '@/kit/core/form/Input';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { ScreenFooter } from '@/kit/core/screen/ScreenFooter';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LocalEventPostingRoute } from '@/navigation/routes/localEvents';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { LocalEventPostingAnalyticsElementName as Element } from '../analytics/localEventPostingNames';
import { useLocalEventPostingAnalytics } from '../analytics/useLocalEventPostingAnalytics';
import { EVENT_FORM, type LocalEventPostFormValues } from '../form/eventPost';
import { useEventToEdit } from '../LocalEventEditProvider';
import { useLeaveDraft } from '../useLeaveDraft';
import { textMessages as messages } from './text.messages';

const NAME = LocalEventPostingRoute.AddEventTitleDescription;
const TITLE_MAX_LENGTH = 80;
const DESCRIPTION_MAX_LENGTH = 4000;

/** Title and description of an event. The form changes only when the button is pressed. */
export function AddEventTitleDescriptionScreen() {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const closeScreen = useCloseScreen();
  const { values, setValues } = useFormikContext<LocalEventPostFormValues>();
  const [title, setTitle] = useState(values.title);
  const [description, setDescription] = useState(values.description);
  const { trackButtonClick } = useLocalEventPostingAnalytics();
  const isFilled = Boolean(values.title || values.description);
  const draft = { title: title.trim(), description: description.trim() };
  useScreenEvents(NAME);
  // Most of an event is typed here: a phone that ends the app must not take it, though the form doesn't have it yet.
  const isNew = useEventToEdit() === undefined;
  useUnfinishedForm(isNew ? EVENT_FORM : undefined, { ...values, title, description });
  const leave = useLeaveDraft({
    description: formatMessage(messages.discard),
    hasChanged: title !== values.title || description !== values.description,
  });

  function apply() {
    trackButtonClick(isFilled ? Element.Update : Element.Add, draft);
    setValues({ ...values, ...draft });
    closeScreen();
  }

  return (
    <Screen name={NAME} testId={NAME}>
      <TitledHeader title={formatMessage(messages.screenTitle)} goBack={leave} />
      <ScreenContent gutter scrollable>
        <Input
          multiline
          rowsMax={5}
          maxLength={TITLE_MAX_LENGTH}
          autoFocus={!isFilled}
          enterKeyHint="next"
          aria-label={formatMessage(messages.title)}
          placeholder={formatMessage(messages.title)}
          value={title}
          onChange={({ target }) => setTitle(target.value)}
          textCx={styles.title}
          cx={styles.input}
        />
        <Input
          multiline
          maxLength={DESCRIPTION_MAX_LENGTH}
          aria-label={formatMessage(messages.description)}
          placeholder={formatMessage(messages.description)}
          value={description}
          onChange={({ target }) => setDescription(target.value)}
          cx={styles.input}
        />
      </ScreenContent>
      <ScreenFooter gutter topBorder>
        <Button variant="primary" size="large" disabled={!draft.title || !draft.description} onClick={apply}>
          {formatMessage(isFilled ? messages.update : messages.add)}
        </Button>
      </ScreenFooter>
    </Screen>
  );
}

const useStyles = makeStyles(({ typography }) => ({
  title: typography.h4,
  input: { borderWidth: 0, boxShadow: 'none', paddingHorizontal: 0 },
}));
