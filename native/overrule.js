const REPLACED = 'tools:replace';

/** Gives Android's app these attributes. Where a package has others, the build would fail unless told which one wins. */
module.exports = (application, attributes) => {
  const replaced = application.$[REPLACED]?.split(',') ?? [];
  Object.assign(application.$, attributes, {
    [REPLACED]: [...new Set([...replaced, ...Object.keys(attributes)])].join(),
  });
};
