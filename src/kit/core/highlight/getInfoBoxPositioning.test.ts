import { getInfoBoxPositioning, type InfoBoxProps } from './getInfoBoxPositioning';

const measurement = { x: 300, y: 100, width: 40, height: 40 };
const room = { width: 400, height: 800 };

it.each<[Omit<InfoBoxProps, 'content'>, object]>([
  [{}, { left: 300, bottom: 700, right: 0 }],
  [
    { position: 'bottom', alignment: 'right', margin: 24 },
    { top: 164, left: 0, right: 60 },
  ],
  [
    { position: 'bottom', alignment: 'center' },
    { top: 140, left: 0, right: 0 },
  ],
  [
    { position: 'left', margin: 8 },
    { top: 100, left: 0, right: 108 },
  ],
  [
    { position: 'right', margin: 8 },
    { top: 100, left: 348, right: 0 },
  ],
])('places the box for %j', (props, offsets) => {
  const infoBoxProps = { content: 'New', ...props };
  expect(getInfoBoxPositioning({ infoBoxProps, measurement, room }).overlayPosition).toEqual(offsets);
});
