import type { CodegenPlugin, Types } from '@graphql-codegen/plugin-helpers';

/** The generator loads plugins by name, and can't read TypeScript there; a preset hands one over as it is. */
export const ownPlugin = (plugin: CodegenPlugin['plugin']): Types.OutputPreset => ({
  buildGeneratesSection: ({ baseOutputDir, ...rest }) => [
    { ...rest, filename: baseOutputDir, pluginMap: { own: { plugin } }, plugins: [{ own: {} }] },
  ],
});
