import { useIntl } from 'react-intl';
import { Box } from '@/kit/core/Box';
import { PlusOutlined } from '@/kit/core/icons/PlusOutlined';
import { ListItem } from '@/kit/core/list/ListItem';
import { Text } from '@/kit/core/Text';
import { savesMessages } from './saves.messages';

interface CreateListRowProps {
  onClick: () => void;
  /** Width of the pictures in the rows below. */
  pictureWidth: number;
}

export const CreateListRow = ({ onClick, pictureWidth }: CreateListRowProps) => (
  <ListItem divider onClick={onClick} cx={{ paddingHorizontal: 0 }}>
    <Box cx={{ width: pictureWidth, alignItems: 'center' }}>
      <PlusOutlined color="primary" />
    </Box>
    <Text color="link">{useIntl().formatMessage(savesMessages.createList)}</Text>
  </ListItem>
);
