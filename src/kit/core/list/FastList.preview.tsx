import { Avatar } from '../avatar/Avatar';
import { Box } from '../Box';
import { FastList } from './FastList';
import { ListItem, ListItemText } from './ListItem';

const rows = Array.from({ length: 500 }, (_, row) => ({ id: String(row), title: `Listing ${row + 1}` }));

export const preview = {
  title: 'List',
  Component: () => (
    <Box cx={{ height: 700 }}>
      <FastList
        testId="list"
        data={rows}
        keyExtractor={({ id }) => id}
        showItemSeparator
        renderItem={({ item }) => (
          <ListItem onClick={() => undefined}>
            <Avatar size={40} />
            <ListItemText primary={item.title} secondary="2 miles away" />
          </ListItem>
        )}
      />
    </Box>
  ),
};
