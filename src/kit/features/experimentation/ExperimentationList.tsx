import { useState } from 'react';
import { useIntl } from 'react-intl';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { DialogActions } from '@/kit/core/dialog/DialogActions';
import { DialogContent } from '@/kit/core/dialog/DialogContent';
import { DialogHeader } from '@/kit/core/dialog/DialogHeader';
import { getEventValue } from '@/kit/core/form/fieldEvent';
import { Input } from '@/kit/core/form/Input';
import { CloseOutlinedRight } from '@/kit/core/icons/CloseOutlinedRight';
import { SearchOutlined } from '@/kit/core/icons/SearchOutlined';
import { ListSubHeader } from '@/kit/core/list/ListItem';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { ExperimentationListItem } from './ExperimentationListItem';
import type { Experiment } from './experiment';
import { experimentationMessages as messages } from './experimentation.messages';

export interface ExperimentationListProps {
  experiments: readonly Experiment[];
  /** Experiments listed as enabled. */
  forcedExperiments: readonly Experiment[];
  onExperimentClicked: (experiment: Experiment) => void;
  onClose: () => void;
  testId?: string;
}

export function ExperimentationList({
  experiments,
  forcedExperiments,
  onExperimentClicked,
  onClose,
  testId,
}: ExperimentationListProps) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const [search, setSearch] = useState('');
  const isFound = ({ key }: Experiment) => key.toLowerCase().includes(search.toLowerCase());
  const sections = [
    { message: messages.enabled, found: forcedExperiments.filter(isFound) },
    { message: messages.disabled, found: experiments.filter(isFound) },
  ].filter(({ found }) => found.length > 0);

  return (
    <>
      <DialogHeader
        title={formatMessage(messages.title)}
        DialogTitleProps={{ id: 'experimentation' }}
        closeAction={{ onClick: onClose, icon: CloseOutlinedRight }}
        testId={testId && `${testId}DialogHeader`}
      />
      <Box cx={styles.search}>
        <Input
          value={search}
          onChange={(event) => setSearch(getEventValue(event))}
          placeholder={formatMessage(messages.search)}
          aria-label={formatMessage(messages.search)}
          startAdornment={<SearchOutlined color="secondary" />}
          autoCapitalize="none"
          autoCorrect={false}
          testId={testId && `${testId}SearchInput`}
        />
      </Box>
      <DialogContent scrollable cx={styles.sections}>
        {sections.map(({ message, found }) => (
          <Box key={message.id}>
            <ListSubHeader>
              <Text variant="h4">{formatMessage(message)}</Text>
            </ListSubHeader>
            {found.map((experiment) => (
              <ExperimentationListItem
                key={experiment.id}
                experiment={experiment}
                onClick={onExperimentClicked}
              />
            ))}
          </Box>
        ))}
      </DialogContent>
      <DialogActions>
        <Button
          fullWidth
          variant="primary"
          size="large"
          onClick={onClose}
          testId={testId && `${testId}DoneButton`}
        >
          {formatMessage(messages.done)}
        </Button>
      </DialogActions>
    </>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  search: { padding: spacing(1, 2) },
  /** Rows reach from edge to edge. */
  sections: { padding: 0 },
}));
