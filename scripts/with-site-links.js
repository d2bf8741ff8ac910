/**
 * Adds an intent filter for the scheme and host of the configured site to the main activity, so
 * that Android can open matching links in the app. Without the setting the configuration is
 * returned unchanged.
 */
const { withAndroidManifest } = require('expo/config-plugins');

/** Makes links to the airline's site open in the app. Needs EXPO_PUBLIC_PROD_URL. */
module.exports = config => {
  const site = process.env.EXPO_PUBLIC_PROD_URL;
  if (!site) return config;
  // `protocol` ends with a colon, as in "https:", which the manifest's scheme must not contain,
  // hence the slice below.
  const { protocol, hostname } = new URL(site);
  return withAndroidManifest(config, mod => {
    const activity = mod.modResults.manifest.application[0].activity.find(
      ({ $ }) => $['android:name'] === '.MainActivity',
    );
    const links = {
      $: { 'android:autoVerify': 'true' },
      action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
      category: ['DEFAULT', 'BROWSABLE'].map(name => ({
        $: { 'android:name': `android.intent.category.${name}` },
      })),
      data: [{ $: { 'android:scheme': protocol.slice(0, -1), 'android:host': hostname } }],
    };
    // Replaces the filter of an earlier run.
    const others = activity['intent-filter'].filter(({ $ }) => !$?.['android:autoVerify']);
    activity['intent-filter'] = [...others, links];
    return mod;
  });
};
