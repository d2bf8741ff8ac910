const fs = require('node:fs');
const path = require('node:path');
const { withDangerousMod } = require('expo/config-plugins');

/** Copies a Java class of this folder into the Android project. `complete` can modify its source. */
module.exports = (config, name, complete = source => source) =>
  withDangerousMod(config, [
    'android',
    mod => {
      const file = `${name}.java`;
      const root = path.join(mod.modRequest.platformProjectRoot, 'app/src/main/java');
      fs.writeFileSync(
        path.join(root, ...config.android.package.split('.'), file),
        complete(fs.readFileSync(path.join(__dirname, file), 'utf8')),
      );
      return mod;
    },
  ]);
