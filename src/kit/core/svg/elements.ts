import * as native from 'react-native-svg';

export const Path = native.Path;
export const G = native.G;
export const Rect = native.Rect;
export const Circle = native.Circle;
export const Ellipse = native.Ellipse;
export const Line = native.Line;
export const Defs = native.Defs;
export const Mask = native.Mask;
export const Use = native.Use;
export const ClipPath = native.ClipPath;
export const LinearGradient = native.LinearGradient;
export const Stop = native.Stop;
export const SvgText = native.Text;
