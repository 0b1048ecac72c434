globalThis.IS_REACT_ACT_ENVIRONMENT = true;

// jsdom loads no fonts, lays nothing out and knows nobody's wishes.
globalThis.matchMedia = () => ({ matches: false, addEventListener() {}, removeEventListener() {} });
document.fonts = { load: async () => [] };
Range.prototype.getBoundingClientRect = () => document.body.getBoundingClientRect();
globalThis.ResizeObserver ??= class {
  observe() {}
  unobserve() {}
  disconnect() {}
};
