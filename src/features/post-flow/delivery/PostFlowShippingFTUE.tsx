export const PostFlowShippingFTUE = () => null;
