/** The native shells start a component called "main"; this app's root is registered as "Norvek". */
const { withAppDelegate, withMainActivity } = require('expo/config-plugins');

function replaceOnce(file, found, wanted) {
  if (file.contents.includes(wanted)) return;
  if (!file.contents.includes(found)) {
    throw new Error(`withComponentName: the template of ${file.path} has changed`);
  }
  file.contents = file.contents.replace(found, () => wanted);
}

module.exports = function withComponentName(config, { name }) {
  const android = withMainActivity(config, (activity) => {
    replaceOnce(
      activity.modResults,
      'getMainComponentName(): String = "main"',
      `getMainComponentName(): String = "${name}"`,
    );
    return activity;
  });
  return withAppDelegate(android, (delegate) => {
    const found = '  var window: UIWindow?\n';
    replaceOnce(
      delegate.modResults,
      found,
      `${found}  let reactNativeFactoryModuleName = "${name}"\n`,
    );
    return delegate;
  });
};
