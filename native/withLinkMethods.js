const { withAppDelegate } = require('expo/config-plugins');

const END = '\n}\n\nclass ReactNativeDelegate';

const methods = `
  public override func application(
    _ app: UIApplication,
    open url: URL,
    options: [UIApplication.OpenURLOptionsKey: Any] = [:]
  ) -> Bool {
    return super.application(app, open: url, options: options)
  }

  public override func application(
    _ application: UIApplication,
    continue userActivity: NSUserActivity,
    restorationHandler: @escaping ([UIUserActivityRestoring]?) -> Void
  ) -> Bool {
    return super.application(application, continue: userActivity, restorationHandler: restorationHandler)
  }`;

/**
 * Gives the iPhone app's delegate the methods in which AppsFlyer's plugin hears of links. Expo hands them on to the delegate,
 * but no longer writes them there.
 */
module.exports = (config) =>
  withAppDelegate(config, (result) => {
    const { contents } = result.modResults;
    if (contents.includes('open url: URL')) return result;
    if (!contents.includes(END)) throw new Error(`The iPhone app's delegate no longer ends before${END}`);
    result.modResults.contents = contents.replace(END, `\n${methods}${END}`);
    return result;
  });
