/**
 * Keeps the app's data on the phone that it belongs to. What an iPhone's app can fetch again stays out of
 * the user's backup; Android also takes nothing along to a new phone, which `allowBackup` cannot stop.
 */
const { mkdirSync, writeFileSync } = require('node:fs');
const { join } = require('node:path');
const { withAndroidManifest, withAppDelegate, withDangerousMod } = require('expo/config-plugins');
const replaceOnce = require('./replaceOnce');

const RULES = 'data_extraction_rules';
const DOMAINS = ['root', 'file', 'database', 'sharedpref', 'external'];

const excludeAll = (way) =>
  [
    `  <${way}>`,
    ...DOMAINS.map((domain) => `    <exclude domain="${domain}" path="."/>`),
    `  </${way}>`,
  ].join('\n');

const rules = `<?xml version="1.0" encoding="utf-8"?>
<data-extraction-rules>
${excludeAll('cloud-backup')}
${excludeAll('device-transfer')}
</data-extraction-rules>
`;

const START = '    let delegate = ReactNativeDelegate()\n';

/**
 * The mark is lost with its folder, so the app deletes only the files in it. Where a developer's screen
 * does delete one, the next start marks it anew.
 */
const markFolders = (
  folders,
) => `    for name in [${folders.map((name) => `"${name}"`).join(', ')}] {
      let documents = FileManager.default.urls(for: .documentDirectory, in: .userDomainMask)[0]
      var folder = documents.appendingPathComponent(name, isDirectory: true)
      var values = URLResourceValues()
      values.isExcludedFromBackup = true
      try? FileManager.default.createDirectory(at: folder, withIntermediateDirectories: true)
      try? folder.setResourceValues(values)
    }
`;

module.exports = function withoutBackup(config, { folders }) {
  const ios = withAppDelegate(config, (delegate) => {
    replaceOnce(delegate.modResults, START, markFolders(folders) + START);
    return delegate;
  });
  const named = withAndroidManifest(ios, (android) => {
    const [application] = android.modResults.manifest.application;
    application.$['android:dataExtractionRules'] = `@xml/${RULES}`;
    return android;
  });
  return withDangerousMod(named, [
    'android',
    (android) => {
      const folder = join(android.modRequest.platformProjectRoot, 'app/src/main/res/xml');
      mkdirSync(folder, { recursive: true });
      writeFileSync(join(folder, `${RULES}.xml`), rules);
      return android;
    },
  ]);
};
