import { useIntl } from 'react-intl';
import { Box } from '@/kit/core/Box';
import { Switch } from '@/kit/core/form/Switch';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useAuthUserId } from '@/state/session/session';
import { DevSettingsSelectableKeyValuePairs } from './DevSettingsSelectableKeyValuePairs';
import { useExperimentOverridesSelection } from './ExperimentOverridesSelectionContext';
import { ExperimentVariants } from './ExperimentVariants';
import { experimentOverridesMessages as messages, variantMessage } from './experimentOverrides.messages';
import { currentVariant, type Experiment, toggleForced } from './selections';

/** One experiment: whether it is forced and, if so, into which group. */
export function ExperimentOverridesRow({ experiment }: { experiment: Experiment }) {
  const { experimentId, idType, status, description, layerId } = experiment;
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const isSignedIn = useAuthUserId() !== undefined;
  const { selections, setSelection } = useExperimentOverridesSelection();
  const selection = selections[experimentId];
  if (!selection) return null;
  const { isForced } = selection;
  const variant = currentVariant(experiment);

  return (
    <Box cx={styles.root}>
      <Box cx={styles.top}>
        <Box cx={styles.texts}>
          <Text noWrap={!isForced}>{experimentId}</Text>
          {isForced ? (
            <DevSettingsSelectableKeyValuePairs
              variant="tertiary"
              omitNilValues
              data={[
                { label: formatMessage(messages.idType), value: idType },
                { label: formatMessage(messages.status), value: status },
                { label: formatMessage(messages.description), value: description },
                { label: formatMessage(messages.layerId), value: layerId },
              ]}
            />
          ) : (
            <Text variant="tertiaryBody2" color="secondary">
              {`[${status}] ${variant ? formatMessage(variantMessage, { variant }) : ''}`}
            </Text>
          )}
        </Box>
        {(idType === 'deviceID' || (idType === 'userID' && isSignedIn)) && (
          <Switch
            aria-label={experimentId}
            checked={isForced}
            onChange={() => setSelection(toggleForced(selection, experiment))}
          />
        )}
        {idType === 'userID' && !isSignedIn && <Text color="secondary">Log in</Text>}
      </Box>
      {isForced && (
        <ExperimentVariants
          experiment={experiment}
          selectedVariant={selection.selectedVariant}
          onSelect={(selectedVariant) => setSelection({ ...selection, selectedVariant })}
        />
      )}
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { padding: spacing(1.5, 2) },
  top: { flexDirection: 'row', alignItems: 'flex-start', gap: spacing(2) },
  texts: { flex: 1 },
}));
