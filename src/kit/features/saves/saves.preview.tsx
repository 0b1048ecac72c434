import { useState } from 'react';
import { Button } from '@/kit/core/Button';
import { SavedItemsList } from './SavedItemsList';
import { SavedList } from './SavedList';
import { SaveToListDialog } from './SaveToListDialog';
import type { SavedListRecord } from './savedList';

const ignore = () => undefined;
const noImage = { src: '', alt: '' };
const image = {
  src: 'data:image/svg+xml,%3Csvg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 1 1"%3E%3Crect width="1" height="1" fill="%23c96"/%3E%3C/svg%3E',
  alt: 'Oak table',
};
const items = [
  { id: '1', title: 'Oak table', image, sold: false },
  { id: '2', title: 'Two chairs that go with it, hardly used', image, sold: true },
];
const lists: SavedListRecord[] = [
  { id: '1', label: 'Quick saves', image: noImage, itemCount: 0, default: true },
  { id: '2', label: 'Kitchen', image, itemCount: 1, default: false, selected: true },
  { id: '3', label: 'Garden', image: noImage, itemCount: 12, default: false },
];

const saveLabel = 'Save to list';

function Saves() {
  const [open, setOpen] = useState(false);
  return (
    <>
      <Button onClick={() => setOpen(true)}>{saveLabel}</Button>
      <SaveToListDialog
        open={open}
        list={lists}
        onClose={() => setOpen(false)}
        onCreate={ignore}
        onSelected={ignore}
      />
      <SavedItemsList items={items} onSelected={ignore} onDelete={ignore} />
      <SavedList list={lists} onCreate={ignore} onSelected={ignore} onDelete={ignore} />
    </>
  );
}

export const preview = { title: 'Saved items', Component: Saves };
