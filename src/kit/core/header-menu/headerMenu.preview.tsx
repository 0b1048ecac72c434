import { useState } from 'react';
import { Box } from '../Box';
import { Text } from '../Text';
import { HeaderMenu } from './HeaderMenu.web';

const categories = {
  Furniture: ['Tables', 'Chairs', 'Sofas'],
  'Cars & trucks': ['Cars', 'Trucks', 'Parts'],
  Electronics: ['Phones', 'Cameras'],
  Fashion: ['Shoes', 'Coats'],
  Toys: [],
  Garden: ['Plants', 'Tools'],
};
const linkItems = Object.entries(categories).map(([label, children]) => ({
  id: label,
  label,
  childLinkItems: children.map((child) => ({
    id: child,
    label: child,
    LinkProps: { href: '#Header menu' },
  })),
}));

function Menu() {
  const [chosen, setChosen] = useState('');
  return (
    <Box cx={{ minHeight: 280, paddingHorizontal: 40 }}>
      <HeaderMenu linkItems={linkItems} onClick={({ label }) => setChosen(label)} />
      <Text>{chosen}</Text>
    </Box>
  );
}

export const preview = { title: 'Header menu', Component: Menu };
