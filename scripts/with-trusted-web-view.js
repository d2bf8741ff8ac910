const { withMainApplication } = require('expo/config-plugins');
const addLine = require('./add-line');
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
    // If several packages have a view of the same name, the last one is used.
    mod => addLine(mod, 'PackageList(this).packages.apply {', '      add(TrustedWebViewPackage())'),
  );
