import { render, screen } from '@testing-library/react-native';
import { Logo, type LogoProps } from './Logo';

it.each<[LogoProps, string, number]>([
  [{ size: 24 }, 'Lindora Logo', 96],
  [{ size: 24, variant: 'premiumPurple' }, 'Lindora Logo', 126],
  [{ size: 10, variant: 'motors' }, 'Lindora Motors Logo', 70],
  [{ size: 80, variant: 'gyrant' }, 'Lindora Logo', 80],
])('draws %p as "%s", %p wide', (props, name, width) => {
  render(<Logo {...props} />);
  expect(screen.getByRole('img', { name })).toHaveStyle({ width, height: props.size });
});
