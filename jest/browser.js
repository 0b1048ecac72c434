globalThis.IS_REACT_ACT_ENVIRONMENT = true;

// jsdom loads no fonts and lays nothing out.
document.fonts = { load: async () => [] };
Range.prototype.getBoundingClientRect = () => document.body.getBoundingClientRect();
globalThis.ResizeObserver ??= class {
  observe() {}
  unobserve() {}
  disconnect() {}
};
