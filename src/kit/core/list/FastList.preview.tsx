import { Avatar } from '../avatar/Avatar';
import { Box } from '../Box';
import { FastList } from './FastList';
import { ListItem, ListItemText, ListSubHeader } from './ListItem';

const rows = Array.from({ length: 500 }, (_, row) => ({ id: String(row), title: `Listing ${row + 1}` }));

const heading = 'Near you';

export const preview = {
  title: 'List',
  isFullWidth: true,
  Component: () => (
    <Box cx={{ height: 700 }}>
      <FastList
        testId="list"
        data={rows}
        keyExtractor={({ id }) => id}
        showItemSeparator
        ListHeaderComponent={<ListSubHeader>{heading}</ListSubHeader>}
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
