export const PostFlowPhotoEdit = () => null;
