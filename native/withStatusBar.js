const { withAppDelegate } = require('expo/config-plugins');

const PLACE = '  // Extension point for config-plugins\n';

const creation = `
  override func createRootViewController() -> UIViewController {
    return RootViewController()
  }
`;

const controller = `
/// Leaves the status bar to the app's script. The screens' own controllers would be asked before it.
class RootViewController: ExpoRootViewController {
  override var childForStatusBarStyle: UIViewController? { return nil }
  override var childForStatusBarHidden: UIViewController? { return nil }
}
`;

/**
 * Lets each screen of an iPhone's app say whether the status bar is light or dark. Since iOS 27 the system asks the
 * controllers of windows and screens for it, and those of react-native-screens know nothing but the phone's own theme:
 * the time would stand dark on a dark camera.
 */
module.exports = (config) =>
  withAppDelegate(config, (result) => {
    const { contents } = result.modResults;
    if (contents.includes(controller)) return result;
    if (!contents.includes(PLACE)) throw new Error(`The iPhone app's delegate no longer has ${PLACE}`);
    result.modResults.contents = contents.replace(PLACE, PLACE + creation) + controller;
    return result;
  });
