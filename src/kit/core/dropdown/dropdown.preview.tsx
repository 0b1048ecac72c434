import { useState } from 'react';
import type { ViewInstance } from 'react-native';
import { Button } from '../Button';
import { Text } from '../Text';
import { ActiveItem, ActiveList } from './ActiveList';
import { Dropdown } from './Dropdown';

const orders = ['Newest first', 'Closest first', 'Price: low to high', 'Price: high to low'];

function Menu() {
  const [anchor, setAnchor] = useState<ViewInstance | null>(null);
  const [open, setOpen] = useState(false);
  const [order, setOrder] = useState(orders[0]);
  return (
    <>
      <Button
        ref={setAnchor}
        cx={{ alignSelf: 'flex-start' }}
        aria-haspopup="menu"
        onClick={() => setOpen(true)}
      >
        {order}
      </Button>
      <Dropdown open={open} anchorEl={anchor} onClose={() => setOpen(false)}>
        <ActiveList title="Order" autoFocusItem>
          {orders.map((name) => (
            <ActiveItem
              key={name}
              onClick={() => {
                setOrder(name);
                setOpen(false);
              }}
            >
              <Text>{name}</Text>
            </ActiveItem>
          ))}
        </ActiveList>
      </Dropdown>
    </>
  );
}

export const preview = { title: 'Menu', Component: Menu };
