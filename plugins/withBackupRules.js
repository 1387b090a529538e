const { mkdirSync, writeFileSync } = require('node:fs');
const { join } = require('node:path');
const { AndroidConfig, withAndroidManifest, withDangerousMod } = require('expo/config-plugins');

// Including one file excludes all others: the key-value store with device id and sync state, the chat cache
// and the secure storage must not be cloned to another phone.
const INCLUDE = '<include domain="file" path="SQLite/Marlevo.db" />';

const RULES = {
  // Up to Android 11.
  backup_rules: `<full-backup-content>${INCLUDE}</full-backup-content>`,
  data_extraction_rules: `<data-extraction-rules>
  <cloud-backup>${INCLUDE}</cloud-backup>
  <device-transfer>${INCLUDE}</device-transfer>
</data-extraction-rules>`,
};

function writeRules(config) {
  const folder = join(config.modRequest.platformProjectRoot, 'app/src/main/res/xml');
  mkdirSync(folder, { recursive: true });
  for (const [name, rules] of Object.entries(RULES)) {
    writeFileSync(join(folder, `${name}.xml`), `<?xml version="1.0" encoding="utf-8"?>\n${rules}\n`);
  }
  return config;
}

function nameRules(config) {
  Object.assign(AndroidConfig.Manifest.getMainApplicationOrThrow(config.modResults).$, {
    'android:fullBackupContent': '@xml/backup_rules',
    'android:dataExtractionRules': '@xml/data_extraction_rules',
  });
  return config;
}

/** Android's own backup takes the study data and nothing else. */
module.exports = (config) =>
  withAndroidManifest(withDangerousMod(config, ['android', writeRules]), nameRules);
