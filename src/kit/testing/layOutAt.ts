import { type HostInstance, View } from 'react-native';

type Frame = Parameters<Parameters<HostInstance['measureInWindow']>[0]>;

/** Nothing is laid out in a test: from now on each view that is asked says that it stands here. */
export const layOutAt = (...frame: Frame) =>
  jest
    .spyOn((View as unknown as { prototype: HostInstance }).prototype, 'measureInWindow')
    .mockImplementation((report) => report(...frame));
