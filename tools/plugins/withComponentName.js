/** The native shells start a component called "main"; this app's root is registered as "Norvek". */
const { withAppDelegate, withMainActivity } = require('expo/config-plugins');
const replaceOnce = require('./replaceOnce');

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
