const { withMainApplication } = require('expo/config-plugins');
const withJavaClass = require('./with-java-class');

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
    .map(site => JSON.stringify(new URL(site).origin))
    .join(', ');

/** Web pages get camera and microphone only on the sites whose pages may call the app. */
module.exports = config =>
  withMainApplication(
    withJavaClass(config, 'TrustedWebViewPackage', source =>
      source.replace('"TRUSTED_SITES"', trustedSites()),
    ),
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
