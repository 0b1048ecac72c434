import { Button } from '../Button';
import { Text } from '../Text';
import { useBottomSheetModal } from './BottomSheetModalProvider';

const rows = (count: number) => (
  <Text>{Array.from({ length: count }, (_, index) => `Row ${index + 1}`).join('\n')}</Text>
);

function Openers() {
  const { show } = useBottomSheetModal();
  const openers = {
    'As high as its content': () => show({ name: 'short', title: 'Short', content: () => rows(6) }),
    'In steps': () =>
      show({ name: 'steps', title: 'Steps', snapPoints: ['50%', '90%'], content: () => rows(60) }),
    'Only a footer': () =>
      show({
        name: 'footer',
        BottomSheetProps: { disableHandle: true, footer: <Text>The last row stands above this.</Text> },
        content: () => rows(6),
      }),
  };
  return Object.entries(openers).map(([name, open]) => (
    <Button key={name} onClick={open}>
      {name}
    </Button>
  ));
}

export const preview = { title: 'Sheets', Component: Openers };
