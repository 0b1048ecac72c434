import { LDText } from './LDText';
import type { TextColor } from './theme/textColors';
import type { TextType } from './theme/textTypes';

const textTypes: TextType[] = [
  'price',
  'headline1',
  'headline2',
  'headline3',
  'primaryBody1',
  'primaryBody2',
  'secondaryBody1',
  'secondaryBody2',
  'tertiaryBody1',
  'tertiaryBody2',
];
const colors: TextColor[] = ['primary', 'secondary', 'hint', 'link', 'error', 'lupine'];
const agreement = ['By going on you agree to our ', 'privacy policy', ' and our ', 'terms of use', '.'];

export const preview = {
  title: 'LDText',
  Component: () => (
    <>
      {textTypes.map((textType) => (
        <LDText key={textType} textType={textType}>
          {textType}
        </LDText>
      ))}
      {colors.map((color) => (
        <LDText key={color} color={color}>
          {color}
        </LDText>
      ))}
      <LDText textAlign="center">
        {agreement.map((text, index) => (
          <LDText
            key={text}
            textType="secondaryBody2"
            {...(index % 2 === 1 && { color: 'link', onPress: () => undefined })}
          >
            {text}
          </LDText>
        ))}
      </LDText>
    </>
  ),
};
