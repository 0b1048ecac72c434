export const PostFlowCameraRoll = () => null;
