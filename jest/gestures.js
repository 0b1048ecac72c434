/** Adapters answer tests with their browser forms: there is no root view that takes gestures, and no second thread. */
module.exports = {
  installUIRuntimeBindings: () => undefined,
  useEnsureGestureHandlerRootView: () => undefined,
};
