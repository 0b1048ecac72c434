import { render, screen } from '@testing-library/react-native';
import { LDCameraFlip } from '@/kit/native/icons/LDCameraFlip';
import { LDSVG } from '@/kit/native/LDSVG';
import { CheckOutlined } from '../icons/CheckOutlined';

test.each([
  ['an icon', <CheckOutlined key="icon" titleAccess="Included" />],
  ['an icon of the library', <LDSVG key="icon" localSVG={LDCameraFlip} accessibilityLabel="Included" />],
])('phones say the name of %s', (_, icon) => {
  render(icon);
  // The testing library takes "aria-label" for a name everywhere; phones know it on React Native's own views only.
  const { props } = screen.getByRole('image', { name: 'Included' });
  expect(props).toMatchObject({ accessible: true, accessibilityLabel: 'Included' });
});
