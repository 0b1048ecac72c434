import type { ReactElement } from 'react';
import { createSvgIcon } from '@/kit/core/icons/createSvgIcon';
import { ClipPath, Defs, Ellipse, G, Path, Rect } from '@/kit/core/svg/elements';
import { PUP_VIEW_BOX } from './pupSize';

const INK = '#1D2226';
const outline = { stroke: INK, strokeWidth: 11, strokeLinecap: 'round', strokeLinejoin: 'round' } as const;
const filled = { ...outline, fill: '#FFFFFF' };
const line = { ...outline, fill: 'none' };

/** All layers have the size of the whole drawing, so that they lie exactly over each other. */
const layer = (name: string, drawing: ReactElement) => createSvgIcon(drawing, name, PUP_VIEW_BOX);

export const PupBody = layer(
  'PupBody',
  <>
    <Path
      {...filled}
      d="M112 190C150 214 240 176 296 196C348 214 372 262 366 330L368 486Q368 516 340 516H314Q290 516 294 488L298 414C262 432 224 430 194 418L188 486Q186 516 160 516H130Q104 516 106 486L110 390C78 338 78 240 112 190Z"
    />
    <Path {...line} d="M298 414C312 400 318 384 318 362M194 418C182 408 176 394 174 376" />
    <Path {...line} strokeWidth={7} d="M132 514V498M148 514V498M318 514V498M336 514V498" />
  </>,
);

export const PupTail = layer(
  'PupTail',
  <Path {...filled} d="M270 204C292 164 322 134 340 92C350 66 384 72 380 104C374 152 340 186 306 214" />,
);

export const PupHead = layer(
  'PupHead',
  <>
    <Path
      {...filled}
      d="M84 126C82 74 114 42 158 42C204 42 236 76 234 128C234 182 204 214 158 214C114 214 84 180 84 126Z"
    />
    <Ellipse cx={124} cy={114} rx={9} ry={11} fill={INK} />
    <Ellipse cx={178} cy={114} rx={9} ry={11} fill={INK} />
    <Path d="M134 142Q152 134 170 142Q168 160 152 162Q136 160 134 142Z" fill={INK} />
    <Path
      {...line}
      strokeWidth={7}
      d="M152 162V174M152 174C144 188 128 188 122 176M152 174C160 188 176 188 182 176"
    />
  </>,
);

export const PupLeftEar = layer(
  'PupLeftEar',
  <>
    <Path {...filled} d="M130 52C96 34 56 58 46 108C40 150 62 170 80 148C96 126 100 86 130 52Z" />
    <Path {...line} strokeWidth={7} d="M74 132C82 112 88 94 100 78" />
  </>,
);

const RIGHT_EAR = 'M192 67C212 64 229 88 229 114C229 140 211 140 207 121C203 101 204 84 192 67Z';

export const PupRightEar = layer(
  'PupRightEar',
  <>
    <Defs>
      <ClipPath id="pup-right-ear">
        <Rect x={184} y={60} width={51.64} height={82.84} />
      </ClipPath>
    </Defs>
    <Path fill="#FFFFFF" d={RIGHT_EAR} />
    <G clipPath="url(#pup-right-ear)">
      <Path {...line} d={RIGHT_EAR} />
    </G>
  </>,
);
