import { screen, userEvent } from '@testing-library/react-native';
import { useListingDraft } from '@/domain/selling/draft/ListingDraftContext';
import { openScreen } from '@/domain/testing/openScreen';
import { SelectionMode } from '@/graphql/generated/schema';
import { BottomSheetModalProvider } from '@/kit/core/sheet/BottomSheetModalProvider';
import { PostFlowListingDraftProvider } from '../loading/PostFlowListingDraftProvider';
import { CarsAndTrucksAttributeEntryPoints } from '../vehicle/CarsAndTrucksAttributeEntryPoints';
import { DynamicAttributeEntryPoint } from './DynamicAttributeEntryPoint';
import { DynamicAttributeSimpleSelectModal } from './DynamicAttributeSimpleSelectModal';
import type { CategoryAttribute } from './useDynamicCategoryAttributes';

const user = userEvent.setup();

let stored: unknown;
const Stored = () => {
  stored = useListingDraft().draft.dynamicAttributes.brand;
  return null;
};

const brand: CategoryAttribute = {
  __typename: 'CategoryAttribute',
  attributeName: 'brand',
  uiAttributeName: 'Brand',
  priority: 1,
  merchantRequirement: null,
  consumerRequirement: null,
  selectionMode: SelectionMode.SimpleList,
  values: ['Gap', 'Nike'],
  allowOther: true,
  allowMultipleValues: false,
};

const open = (changes: Partial<CategoryAttribute>) => {
  const attribute = { ...brand, ...changes };
  return openScreen(() => (
    <PostFlowListingDraftProvider>
      <DynamicAttributeSimpleSelectModal attribute={attribute} onClose={() => undefined} />
      <Stored />
    </PostFlowListingDraftProvider>
  ));
};

const writeOwn = async (text: string) => {
  await user.press(screen.getByRole('switch', { name: 'Other' }));
  await user.type(screen.getByLabelText('Brand'), text);
};

test('a value of one’s own may begin like one that is offered', async () => {
  await open({});
  await writeOwn('Gap Kids');
  expect(screen.getByLabelText('Brand')).toHaveDisplayValue('Gap Kids');
  expect(stored).toEqual(['Gap Kids']);
  await user.press(screen.getByRole('radio', { name: 'Nike' }));
  expect(stored).toEqual(['Nike']);
});

test('it stands beside chosen ones where several are allowed', async () => {
  await open({ allowMultipleValues: true });
  await user.press(screen.getByRole('checkbox', { name: 'Gap' }));
  await writeOwn('Gap');
  await user.press(screen.getByRole('checkbox', { name: 'Nike' }));
  expect(stored).toEqual(['Gap', 'Nike', 'Gap']);
  await user.press(screen.getByRole('switch', { name: 'Other' }));
  expect(stored).toEqual(['Gap', 'Nike']);
});

test('"Clear" empties a sheet, also of what isn’t in the draft yet', async () => {
  await openScreen(() => (
    <PostFlowListingDraftProvider>
      <BottomSheetModalProvider>
        <CarsAndTrucksAttributeEntryPoints />
        <DynamicAttributeEntryPoint attribute={brand} />
      </BottomSheetModalProvider>
    </PostFlowListingDraftProvider>
  ));
  await user.press(screen.getByRole('button', { name: /^Mileage/ }));
  const field = await screen.findByPlaceholderText('0');
  await user.type(field, '12345');
  expect(field).toHaveDisplayValue('12,345');
  await user.press(screen.getByRole('button', { name: 'Clear' }));
  expect(screen.getByPlaceholderText('0')).toHaveDisplayValue('');

  await user.press(screen.getByRole('button', { name: 'Close' }));
  await user.press(await screen.findByRole('button', { name: /^Brand/ }));
  await user.press(await screen.findByRole('switch', { name: 'Other' }));
  await user.press(screen.getByRole('button', { name: 'Clear' }));
  expect(screen.getByRole('switch', { name: 'Other' })).not.toBeChecked();
  expect(screen.queryByPlaceholderText('Brand')).toBeNull();
});
