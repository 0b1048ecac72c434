export const PostFlowImagePicker = () => null;
