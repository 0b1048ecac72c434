import { useState } from 'react';
import { CheckOutlined } from '@/kit/core/icons/CheckOutlined';
import { LDActivityIndicator } from './LDActivityIndicator';
import { LDBackground } from './LDBackground';
import { LDBorder } from './LDBorder';
import { LDCircle } from './LDCircle';
import { LDErrorBorder } from './LDErrorBorder';
import { LDFlex } from './LDFlex';
import { LDMargin } from './LDMargin';
import { LDSeparator } from './LDSeparator';
import { LDSpacer, LDSpacerFlex } from './LDSpacer';
import { LDStack } from './LDStack';
import { LDText } from './LDText';
import { LDToggle } from './LDToggle';

const texts = {
  balance: 'Balance',
  price: '$45',
  left: 'Left',
  right: 'Right',
  dashed: 'Dashed',
  photos: 'Photos',
  long: 'A text that is longer than its row wraps in the room that the icon and the amount leave it.',
  error: 'Please add at least one photo.',
};

function Boxes() {
  const [isOn, setIsOn] = useState(true);
  return (
    <>
      <LDFlex axisDistribution="space-between" crossAxisDistribution="center">
        <LDText textType="primaryBody1">{texts.balance}</LDText>
        <LDToggle accessibilityLabel="Show the balance" state={isOn} onChange={setIsOn} />
      </LDFlex>
      <LDSeparator />
      <LDStack direction="row" childSeparationStep={2}>
        <CheckOutlined />
        {isOn && <LDCircle size={12} color="paintbrushRed" />}
        <LDText>{texts.long}</LDText>
        <LDText textType="primaryBody1">{texts.price}</LDText>
      </LDStack>
      <LDFlex>
        <LDFlex grow={1} direction="column">
          <LDText>{texts.long}</LDText>
        </LDFlex>
        <LDSpacer direction="row" sizeStep={2} />
        <LDActivityIndicator />
      </LDFlex>
      <LDBorder cornerRadius="large" hidden>
        <LDBackground type="tertiary" />
        <LDMargin marginStep={4} grow={1}>
          <LDText>{texts.left}</LDText>
          <LDSpacerFlex />
          <LDText>{texts.right}</LDText>
        </LDMargin>
      </LDBorder>
      <LDBorder cornerRadius="small" borderType="dashed" lineWeight="heavy" color="granite">
        <LDMargin marginStep={4}>
          <LDText>{texts.dashed}</LDText>
        </LDMargin>
      </LDBorder>
      <LDErrorBorder errorText={isOn ? texts.error : undefined}>
        <LDMargin marginStep={4}>
          <LDText>{texts.photos}</LDText>
        </LDMargin>
      </LDErrorBorder>
      <LDActivityIndicator size="large" />
    </>
  );
}

export const preview = { title: 'Library boxes', Component: Boxes };
