export const PostFlowCoverPhotoEdit = () => null;
