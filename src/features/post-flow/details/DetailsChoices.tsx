import { LDPostFlowAnalyticsStep2 } from '@/analytics/post-flow/LDPostFlowAnalyticsStep2';
import { AnalyticsActionType } from '@/analytics/uiEvent';
import { Box } from '@/kit/core/Box';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { CheckOutlined } from '@/kit/core/icons/CheckOutlined';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { TrackedBox } from '@/kit/core/visibility/TrackedBox';

export interface DetailsChoice {
  id: string;
  text: string;
  description?: string;
  /** What events call it when it is seen and when it is chosen, its id by default. */
  reportedAs?: { shown: string; chosen: string };
}

interface DetailsChoicesProps {
  choices: readonly DetailsChoice[];
  chosen: readonly string[];
  /** Several can be chosen at once. */
  multiple?: boolean;
  onPress: (choice: DetailsChoice, isChosen: boolean) => void;
  /** Name of the detail in analytics. */
  analyticsName: string;
  testID: string;
}

/** The values of a detail, those that the listing has with a check mark. */
export const DetailsChoices = ({ choices, testID, chosen, ...props }: DetailsChoicesProps) => (
  <Box role={props.multiple ? 'group' : 'radiogroup'}>
    {choices.map((choice) => (
      <ChoiceRow
        key={choice.id}
        {...props}
        choice={choice}
        isChosen={chosen.includes(choice.id)}
        testID={`${testID}.${choice.id.toLowerCase()}`}
      />
    ))}
  </Box>
);

const { trackMetaDataModalValueEvent } = LDPostFlowAnalyticsStep2;

export const SEEN = { seen: { min: { threshold: 0.5 }, durationMS: 0 } };

interface ChoiceRowProps extends Pick<DetailsChoicesProps, 'multiple' | 'onPress' | 'analyticsName'> {
  choice: DetailsChoice;
  isChosen: boolean;
  testID: string;
}

function ChoiceRow({ choice, isChosen, multiple, onPress, analyticsName, testID }: ChoiceRowProps) {
  const styles = useStyles();
  const { shown, chosen } = choice.reportedAs ?? { shown: choice.id, chosen: choice.id };

  const press = () => {
    if (!isChosen) trackMetaDataModalValueEvent(AnalyticsActionType.Click, analyticsName, chosen);
    onPress(choice, !isChosen);
  };
  return (
    <TrackedBox
      visibilityKey={choice.id}
      visibilitySettings={SEEN}
      onVisibilityTriggered={() =>
        trackMetaDataModalValueEvent(AnalyticsActionType.Show, analyticsName, shown)
      }
    >
      <ButtonBase
        role={multiple ? 'checkbox' : 'radio'}
        aria-checked={isChosen}
        onClick={press}
        testId={testID}
        cx={styles.row}
      >
        <Box cx={styles.texts}>
          <Text variant={isChosen ? 'primaryBody1' : 'primaryBody2'}>{choice.text}</Text>
          {choice.description ? (
            <Text variant="tertiaryBody2" color="secondary">
              {choice.description}
            </Text>
          ) : null}
        </Box>
        {isChosen && <CheckOutlined color="primary" />}
      </ButtonBase>
    </TrackedBox>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(1),
    minHeight: 56,
    paddingVertical: spacing(1),
    borderBottomWidth: 1,
    borderBottomColor: palette.divider,
  },
  texts: { flex: 1, gap: spacing(0.5) },
}));
