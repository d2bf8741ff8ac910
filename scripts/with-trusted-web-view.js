const { withMainApplication } = require('expo/config-plugins');
const withJavaClass = require('./with-java-class');

/** The settings that `trustedSites` in `src/app/env/web-sites.ts` uses. */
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

/** Only grants camera and microphone to web pages of trusted sites. */
module.exports = config =>
  withMainApplication(
    withJavaClass(config, 'TrustedWebViewPackage', source =>
      source.replace('"TRUSTED_SITES"', trustedSites()),
    ),
    mod => {
      if (mod.modResults.contents.includes('TrustedWebViewPackage')) return mod;
      // If several packages have a view of the same name, the last one is used.
      const last = /PackageList\(this\)\.packages\.apply \{/;
      if (!last.test(mod.modResults.contents))
        throw new Error('MainApplication has changed: PackageList not found');
      mod.modResults.contents = mod.modResults.contents.replace(
        last,
        '$&\n          add(TrustedWebViewPackage())',
      );
      return mod;
    },
  );
