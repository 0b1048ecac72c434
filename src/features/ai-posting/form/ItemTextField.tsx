import { useIntl } from 'react-intl';
import { AnalyticsElementType, EVENT_MAX_VALUE_LENGTH } from '@/analytics/uiEvent';
import { PhoenixPostFlowElementNames, PhoenixPostFlowScreenNames } from '@/domain/ai-posting/phoenixNames';
import { phoenixTrackers } from '@/domain/ai-posting/phoenixTrackers';
import { Box } from '@/kit/core/Box';
import { TextField } from '@/kit/core/form/TextField';
import { Sparkles } from '@/kit/core/icons/Sparkles';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { usePhoenixPostFlow } from '../PhoenixPostFlowContext';
import { formLabels } from '../phoenixPostFlow.messages';
import { useItemForm } from './useItemForm';
import { MAX_DESCRIPTION_LENGTH } from './usePhoenixPostFlowValidationSchema';

const fields = {
  title: {
    element: PhoenixPostFlowElementNames.PostItemTitleField,
    recommendation: 'titleRecommendation',
    input: {},
    limit: {},
  },
  description: {
    element: PhoenixPostFlowElementNames.PostItemDescriptionField,
    recommendation: 'descriptionRecommendation',
    input: { multiline: true, rows: 3, rowsMax: 8 },
    limit: { maxLength: MAX_DESCRIPTION_LENGTH },
  },
} as const;

/** A text field of the item, marked as long as it holds what was written for the seller. */
export function ItemTextField({ name }: { name: keyof typeof fields }) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { item } = usePhoenixPostFlow();
  const { values, save } = useItemForm();
  const { element, recommendation, input, limit } = fields[name];
  const text = values[name];

  function leave() {
    save({ [name]: text.trim() });
    phoenixTrackers.trackPhoenixUIClickEvent(element, {
      screen_name: PhoenixPostFlowScreenNames.PostFlowItemForm,
      element_type: AnalyticsElementType.TextField,
      value: text.slice(0, EVENT_MAX_VALUE_LENGTH),
    });
  }

  return (
    <Box>
      <TextField
        id={name}
        name={name}
        label={formatMessage(formLabels[name])}
        {...limit}
        InputProps={{ ...input, fullWidth: true, onBlur: leave }}
      />
      {text !== '' && text === item[recommendation] && <Sparkles cx={styles.mark} />}
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  mark: {
    position: 'absolute',
    right: spacing(0.5),
    bottom: spacing(1),
    width: 16,
    height: 16,
    pointerEvents: 'none',
  },
}));
