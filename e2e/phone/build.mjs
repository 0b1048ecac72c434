import { spawnSync } from 'node:child_process';
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { root } from '../../scripts/lib/root.mjs';

const readConfig = (env) => {
  const { status, stdout, stderr } = spawnSync(
    process.execPath,
    ['node_modules/expo/bin/cli', 'config', '--type', 'introspect', '--json'],
    { cwd: root, env: { ...process.env, ...env, EXPO_OFFLINE: '1' }, encoding: 'utf8' },
  );
  if (status !== 0) throw new Error(stderr);
  return JSON.parse(stdout);
};

const optionsOf = ({ plugins }, name) => plugins.find(([plugin]) => plugin === name)[1];

/** By permission: the texts that the property list must hold. */
const readIphonePermissions = (config) => {
  const names = optionsOf(config, 'react-native-permissions').iosPermissions;
  const sources = names.map((name) =>
    readFileSync(
      join(root, `node_modules/react-native-permissions/ios/${name}/RNPermissionHandler${name}.mm`),
      'utf8',
    ),
  );
  return new Map(
    sources.flatMap((source) => {
      const [, id] = /@"(ios\.permission\.\w+)"/.exec(source) ?? [];
      return id ? [[id, source.match(/NS\w+UsageDescription/g) ?? []]] : [];
    }),
  );
};

/** What the native projects say that Expo would write for a build with these settings. */
export const readBuild = (env) => {
  const { _internal, ...config } = readConfig(env);
  const { android, ios } = _internal.modResults;
  const { manifest } = android.manifest;
  const permissions = manifest['uses-permission'].map(({ $ }) => $).filter((entry) => !entry['tools:node']);
  const filters = manifest.application[0].activity.flatMap((activity) => activity['intent-filter'] ?? []);
  const links = filters.flatMap(({ data = [] }) => data.map(({ $ }) => $));
  return {
    config,
    fonts: optionsOf(config, 'expo-font').android.fonts.map(({ fontFamily }) => fontFamily),
    android: { permissions: new Set(permissions.map((entry) => entry['android:name'])) },
    ios: { permissions: readIphonePermissions(config), infoPlist: ios.infoPlist },
    /** Whether the system hands such an address to the app. */
    opens: {
      android: ({ protocol, hostname }) =>
        links.some(
          (link) =>
            `${link['android:scheme']}:` === protocol && [undefined, hostname].includes(link['android:host']),
        ),
      ios: ({ protocol, hostname }) =>
        protocol === 'https:'
          ? ios.entitlements['com.apple.developer.associated-domains']?.includes(`applinks:${hostname}`)
          : ios.infoPlist.CFBundleURLTypes.some(({ CFBundleURLSchemes: schemes }) =>
              schemes.includes(protocol.slice(0, -1)),
            ),
    },
  };
};
