module.exports = (api) => {
  const isWeb = api.caller((caller) => caller?.platform === 'web');
  return {
    presets: [['babel-preset-expo', { worklets: !isWeb, reanimated: !isWeb }]],
    // A browser runs animations on the page's own thread: what only phones need would triple the first script.
    plugins: isWeb
      ? [['react-native-worklets/plugin', { omitNativeOnlyData: true, substituteWebPlatformChecks: true }]]
      : [],
    env: { test: { plugins: [requireInsteadOfImport] } },
  };
};

/** Jest can't load modules late with import(). */
const requireInsteadOfImport = ({ template }) => ({
  visitor: {
    Import({ parentPath }) {
      const [MODULE] = parentPath.node.arguments;
      parentPath.replaceWith(template.expression('Promise.resolve().then(() => require(MODULE))')({ MODULE }));
    },
  },
});
