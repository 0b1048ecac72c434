export interface StartMark {
  name:
    | 'NativeLaunchStartTime'
    | 'NativeLaunchEndTime'
    | 'BundleExecutionStartTime'
    | 'BundleExecutionEndTime';
  /** On the clock of `performance.now()`. */
  startTime: number;
}

interface NativeStart {
  startTime?: number;
  initializeRuntimeStart?: number;
  executeJavaScriptBundleEntryPointStart?: number;
  endTime?: number;
}

declare global {
  interface Performance {
    /** React Native's record of the start; absent in a browser. */
    readonly rnStartupTiming?: NativeStart;
  }
}

/** When the phone had launched the app and run its script; only what is known by now. */
export const nativeStartMarks = (): StartMark[] => {
  const start = performance.rnStartupTiming ?? {};
  const times: Record<StartMark['name'], number | undefined> = {
    NativeLaunchStartTime: start.startTime,
    NativeLaunchEndTime: start.initializeRuntimeStart,
    BundleExecutionStartTime: start.executeJavaScriptBundleEntryPointStart,
    BundleExecutionEndTime: start.endTime,
  };
  return (Object.keys(times) as StartMark['name'][]).flatMap((name) => {
    const startTime = times[name];
    return startTime ? [{ name, startTime }] : [];
  });
};
