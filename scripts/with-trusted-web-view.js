const fs = require('node:fs');
const path = require('node:path');
const { withDangerousMod, withMainApplication } = require('expo/config-plugins');

/** The settings behind `trustedSites` in `src/app/env/web-sites.ts`. */
const SETTINGS = [
  'PROD_URL',
  'STAGING_URL',
  'TEST_URL',
  'CHAT_URL',
  'ENGLISH_SITE',
  'MOBILE_SITES',
  'TRUSTED_SITES',
];

const trustedSites = () =>
  SETTINGS.flatMap(name => (process.env[`EXPO_PUBLIC_${name}`] ?? '').split(','))
    .filter(site => URL.canParse(site))
    .map(site => new URL(site).origin);

/** Web pages get camera and microphone only on the sites whose pages may call the app. */
module.exports = config =>
  withMainApplication(
    withDangerousMod(config, [
      'android',
      mod => {
        const source = fs.readFileSync(path.join(__dirname, 'TrustedWebViewPackage.java'), 'utf8');
        const folder = path.join(
          mod.modRequest.platformProjectRoot,
          'app/src/main/java',
          ...config.android.package.split('.'),
        );
        const sites = trustedSites().map(site => JSON.stringify(site));
        fs.writeFileSync(
          path.join(folder, 'TrustedWebViewPackage.java'),
          source.replace('"TRUSTED_SITES"', sites.join(', ')),
        );
        return mod;
      },
    ]),
    mod => {
      if (mod.modResults.contents.includes('TrustedWebViewPackage')) return mod;
      // The last package with a view of that name draws it.
      const last = /PackageList\(this\)\.packages\.apply \{/;
      if (!last.test(mod.modResults.contents)) throw new Error('The list of packages has moved');
      mod.modResults.contents = mod.modResults.contents.replace(
        last,
        '$&\n          add(TrustedWebViewPackage())',
      );
      return mod;
    },
  );
