const { AndroidConfig, withMainActivity } = require('expo/config-plugins');

const HIDE = `  if (Build.VERSION.SDK_INT >= Build.VERSION_CODES.TIRAMISU) setRecentsScreenshotEnabled(false)
  `;

/** Android takes the picture for its list of recent apps before ours can cover what its PIN protects. */
module.exports = (config) =>
  withMainActivity(config, (project) => {
    const { modResults } = project;
    const { appendContentsInsideDeclarationBlock } = AndroidConfig.CodeMod;
    modResults.contents = appendContentsInsideDeclarationBlock(
      modResults.contents,
      'onCreate',
      HIDE,
    );
    return project;
  });
