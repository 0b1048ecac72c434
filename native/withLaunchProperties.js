const { readFileSync, writeFileSync } = require('node:fs');
const { join } = require('node:path');
const { withDangerousMod, withMainActivity } = require('expo/config-plugins');

const android = {
  place: '              fabricEnabled\n          ){})',
  code: `              fabricEnabled
          ) {
            // Automated runs say what they need: adb shell am start -n test.lindora.app/.MainActivity -e source e2e
            override fun getLaunchOptions() = Bundle().apply {
              for (name in intent.extras?.keySet().orEmpty()) putString(name, intent.getStringExtra(name))
            }
          })`,
};

const uiKit = { place: 'internal import Expo\n', code: 'internal import Expo\nimport UIKit\n' };

const ios = {
  place: '  // Extension point for config plugins.\n',
  code: `  /// The link that has opened this window. React Native knows only the one that has started the app, which can run on
  /// without a window.
  private var link: URL?

  override func scene(
    _ scene: UIScene,
    willConnectTo session: UISceneSession,
    options connectionOptions: UIScene.ConnectionOptions
  ) {
    let visit = connectionOptions.userActivities.first { $0.activityType == NSUserActivityTypeBrowsingWeb }
    link = connectionOptions.urlContexts.first?.url ?? visit?.webpageURL
    super.scene(scene, willConnectTo: session, options: connectionOptions)
  }

  // Automated runs say what they need: xcrun simctl launch booted test.lindora.app -source e2e
  override var initialProperties: [AnyHashable: Any]? {
    let arguments = CommandLine.arguments
    var properties: [String: String] = [:]
    for (name, value) in zip(arguments, arguments.dropFirst()) where name.hasPrefix("-") {
      properties[String(name.dropFirst())] = value
    }
    properties["link"] = link?.absoluteString
    return properties
  }
`,
};

function write(contents, { place, code }) {
  if (contents.includes(code)) return contents;
  if (!contents.includes(place)) throw new Error(`The native project no longer has ${place}`);
  return contents.replace(place, () => code);
}

/** Hands the texts that a phone starts the app with to its root component, and the link that opens an iPhone's window. */
module.exports = (config) =>
  withDangerousMod(
    withMainActivity(config, (result) => {
      result.modResults.contents = write(result.modResults.contents, android);
      return result;
    }),
    [
      'ios',
      (result) => {
        const { platformProjectRoot, projectName } = result.modRequest;
        const file = join(platformProjectRoot, projectName, 'SceneDelegate.swift');
        writeFileSync(file, write(write(readFileSync(file, 'utf8'), uiKit), ios));
        return result;
      },
    ],
  );
