import { SvgPath } from '#/components/icons/secondIconSet';
import { layersOf } from '#/overlay/layersOf';
import { ViewerHeader } from './ViewerHeader';
import { type Picture, ZoomViewer } from './ZoomViewer';

const previews = layersOf({ kind: 'view', animated: false });

/** Pictures on the whole screen, to zoom into and to swipe away. */
export const ImagePreview = {
  show({ imageUrls }: { imageUrls: readonly Picture[] }): void {
    previews.show((close) => (
      <>
        <ZoomViewer imageUrls={imageUrls} onSwipeDown={close} />
        <ViewerHeader glyph={SvgPath.close} size={15} close={close} />
      </>
    ));
  },
  hide: previews.hide,
};
