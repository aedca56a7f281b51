import { lazy, Suspense } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { LoadingComponent } from '@/core/loading/LoadingComponent';
import { viewImageActions } from '@/core/store/overlaySlices';
import { showImageConfig } from '@/core/store/selectors';

const PictureViewer = lazy(async () => ({ default: (await import('@/platform/PictureViewer')).PictureViewer }));

/** The full-screen viewer of `showImage`. */
export function ViewMedia() {
  const { isVisible, image, index } = useSelector(showImageConfig);
  const dispatch = useDispatch();
  if (!isVisible || !image.length) return null;

  return (
    <Suspense fallback={<LoadingComponent />}>
      <PictureViewer
        sources={image.map(({ source }) => source)}
        index={index}
        onClose={() => dispatch(viewImageActions.setviewImage({ isVisible: false, image: [], index: 0 }))}
      />
    </Suspense>
  );
}
