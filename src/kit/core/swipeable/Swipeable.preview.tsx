import { useState } from 'react';
import { Box } from '../Box';
import { Divider } from '../Divider';
import { DeleteOutlined } from '../icons/DeleteOutlined';
import { PinnedOutlined } from '../icons/PinnedOutlined';
import { ListItem, ListItemText } from '../list/ListItem';
import { useTheme } from '../theme/useTheme';
import { Swipeable } from './Swipeable';
import { SwipeableAction } from './SwipeableAction';
import { SwipeableProvider } from './SwipeableProvider';

const actions = [
  { label: 'Delete', Icon: DeleteOutlined, variant: 'destructiveAlt' },
  { label: 'Pin', Icon: PinnedOutlined, variant: 'secondaryAlt' },
] as const;

function Rows() {
  const { crystal } = useTheme().palette.common;
  const [pressed, setPressed] = useState('Swipe a row to the left');
  return (
    <SwipeableProvider>
      {['Bicycle', 'Armchair', 'Lamp'].map((title) => (
        <Box key={title}>
          <Swipeable
            testId={title}
            renderRightActions={() =>
              actions.map(({ label, Icon, variant }) => (
                <SwipeableAction
                  key={label}
                  variant={variant}
                  icon={<Icon htmlColor={crystal} />}
                  onClick={() => setPressed(`${label} ${title}`)}
                >
                  {label}
                </SwipeableAction>
              ))
            }
          >
            <ListItem onClick={() => setPressed(`Open ${title}`)}>
              <ListItemText primary={title} secondary={pressed} />
            </ListItem>
          </Swipeable>
          <Divider />
        </Box>
      ))}
    </SwipeableProvider>
  );
}

export const preview = { title: 'Swipeable rows', isFullWidth: true, Component: Rows };
