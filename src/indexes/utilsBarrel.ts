export { getPercent } from '#/helpers/format';
export { imageSizeAdapter, postImagesLayoutAdapter, singleImageResponse } from '#/helpers/media';
export { rootNavigate, rootNavigation, rootReplace, setRootNavigation } from '#/navigation/rootNavigation';
export { capture, saveCapture } from '#/services/capture';
export { handleDownload } from '#/services/packages';
export { imagePicker, videoPicker } from '#/services/pickers';
export { request } from '#/services/request';
export { vodUpload } from '#/services/vodUpload';
