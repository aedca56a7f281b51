import { lazy, Suspense } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { LoadingComponent } from '@/core/loading/LoadingComponent';
import { noPictures, viewImageActions } from '@/core/store/overlaySlices';
import { showImageConfig } from '@/core/store/selectors';
import { useBackKey } from '@/platform/kit/useBackKey';

const PictureViewer = lazy(async () => ({ default: (await import('@/platform/PictureViewer')).PictureViewer }));

/** The full-screen viewer of `showImage`. */
export function ViewMedia() {
  const { isVisible, image, index } = useSelector(showImageConfig);
  const dispatch = useDispatch();
  if (!isVisible || !image.length) return null;

  const close = () => dispatch(viewImageActions.setviewImage(noPictures));
  return (
    <Suspense fallback={<OpeningViewer onClose={close} />}>
      <PictureViewer sources={image.map(({ source }) => source)} index={index} onClose={close} />
    </Suspense>
  );
}

function OpeningViewer({ onClose }: { onClose: () => void }) {
  useBackKey(onClose);
  return <LoadingComponent />;
}
