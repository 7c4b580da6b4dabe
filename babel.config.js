module.exports = (api) => {
  api.cache(true)
  return { presets: ['babel-preset-expo'], env: { test: { plugins: [requireLate] } } }
}

/** Jest runs no modern modules, so what the app imports late is required late there. */
function requireLate({ template }) {
  return {
    visitor: {
      CallExpression(path) {
        if (path.node.callee.type !== 'Import') return
        path.replaceWith(
          template.expression('Promise.resolve().then(() => require(SOURCE))')({ SOURCE: path.node.arguments[0] }),
        )
      },
    },
  }
}
