import { useState } from 'react';
import { LDActionClose } from './icons/LDActionClose';
import { LDAvatar } from './LDAvatar';
import { LDBackgroundContainer } from './LDBackground';
import { LDClickableHighlight } from './LDClickableHighlight';
import { LDClickableOpacity } from './LDClickableOpacity';
import { LDClickableWithoutFeedback } from './LDClickableWithoutFeedback';
import { LDMargin } from './LDMargin';
import { LDOverlay } from './LDOverlay';
import { LDStack } from './LDStack';
import { LDSVG } from './LDSVG';
import { LDText } from './LDText';
import { LDTouchable } from './LDTouchable';
import type { BackgroundType } from './theme/backgroundColors';

const backgrounds: BackgroundType[] = [
  'primary',
  'secondary',
  'tertiary',
  'quaternary',
  'overlay',
  'alwaysDark',
  'link',
  'trust',
  'highlight',
];
const darkOnes = new Set<BackgroundType>(['quaternary', 'overlay', 'alwaysDark', 'link', 'trust']);
const remoteSVG = {
  uri: 'data:image/svg+xml,<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 9 9"><path d="M0 9L4.500 0 9 9z" fill="teal"/></svg>',
  size: { width: 48, height: 48 },
};

const Area = ({ name }: { name: string }) => (
  <LDMargin marginStep={3}>
    <LDText>{name}</LDText>
  </LDMargin>
);

function Presses() {
  const [count, setCount] = useState(0);
  const press = () => setCount(count + 1);
  const pressed = `Pressed ${count} times`;
  return (
    <>
      <LDText textType="headline3">{pressed}</LDText>
      <LDClickableOpacity onClick={press}>
        <Area name="LDClickableOpacity" />
      </LDClickableOpacity>
      <LDClickableHighlight underlayColor="crystalPressed" onClick={press}>
        <Area name="LDClickableHighlight" />
      </LDClickableHighlight>
      <LDClickableWithoutFeedback onClick={press}>
        <Area name="LDClickableWithoutFeedback" />
      </LDClickableWithoutFeedback>
      <LDTouchable onPress={press}>
        <Area name="LDTouchable" />
      </LDTouchable>
      <LDStack direction="row" childSeparationStep={6}>
        <LDAvatar size={76}>
          <LDOverlay insetTopStep={-1} insetRightStep={-1}>
            <LDSVG localSVG={LDActionClose} accessibilityLabel="Remove" onPress={press} />
          </LDOverlay>
        </LDAvatar>
        <LDSVG remoteSVG={remoteSVG} />
      </LDStack>
      {backgrounds.map((type) => (
        <LDBackgroundContainer key={type} type={type} borderRadius={8}>
          <LDMargin marginStep={3}>
            <LDText
              color={darkOnes.has(type) ? 'alwaysLight' : type === 'highlight' ? 'alwaysDark' : 'primary'}
            >
              {type}
            </LDText>
          </LDMargin>
        </LDBackgroundContainer>
      ))}
    </>
  );
}

export const preview = { title: 'Presses, layers and grounds', Component: Presses };
