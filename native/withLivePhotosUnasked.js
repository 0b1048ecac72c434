const { withPodfile } = require('expo/config-plugins');

const START = /^ {2}use_expo_modules!/m;

const swap = `  # iOS 27.1 ends an app that asks whether a picked photo can be had as a live one. The app wants none: look at that first.
  picker = File.join(__dir__, '../node_modules/expo-image-picker/ios/MediaHandler.swift')
  File.write(picker, File.read(picker).sub(
    'itemProvider.canLoadObject(ofClass: PHLivePhoto.self) && options.mediaTypes.contains(.livePhotos)',
    'options.mediaTypes.contains(.livePhotos) && itemProvider.canLoadObject(ofClass: PHLivePhoto.self)'
  ))

`;

/**
 * Lets people pick photos on iPhones with iOS 27.1, which Expo's own picker does from version 58 on. package.json has the
 * picker built from its source for this; without that, Expo takes one that is compiled already.
 */
module.exports = (config) =>
  withPodfile(config, (result) => {
    const { contents } = result.modResults;
    if (contents.includes(swap)) return result;
    if (!START.test(contents)) throw new Error(`The Podfile no longer has ${START}`);
    result.modResults.contents = contents.replace(START, (found) => swap + found);
    return result;
  });
