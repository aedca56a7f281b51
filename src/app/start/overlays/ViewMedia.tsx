/*
 * Shows the pictures held in the store and takes them away by putting `noPictures` back there.
 * `isVisible` and `image` from the store decide whether anything is drawn, and every way out goes
 * through `close`: the viewer, the back key while it loads, and a change of the navigation state.
 */
import { lazy, Suspense, useCallback, useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { LoadingComponent } from '@/core/loading/LoadingComponent';
import { navigationRef } from '@/core/navigation/navigation';
import { noPictures, viewImageActions } from '@/core/store/overlaySlices';
import { showImageConfig } from '@/core/store/selectors';
import { useBackKey } from '@/platform/kit/useBackKey';

/**
 * `lazy` needs a default export, so the named one is wrapped.
 */
const PictureViewer = lazy(async () => ({ default: (await import('@/platform/PictureViewer')).PictureViewer }));

/** The full-screen viewer of `showImage`. */
export function ViewMedia() {
  const { isVisible, image, index } = useSelector(showImageConfig);
  const dispatch = useDispatch();
  const close = useCallback(() => void dispatch(viewImageActions.setviewImage(noPictures)), [dispatch]);
  // A tapped notification opens its screen below the picture. Closed from within the event, it kept phones drawing for ever.
  useEffect(
    () => (isVisible ? navigationRef.addListener('state', () => void setTimeout(close)) : undefined),
    [isVisible, close],
  );
  // Has to stay below the hooks, which must run in the same order on every render.
  if (!isVisible || !image.length) return null;

  return (
    <Suspense fallback={<OpeningViewer onClose={close} />}>
      <PictureViewer sources={image.map(({ source }) => source)} index={index} onClose={close} />
    </Suspense>
  );
}

/**
 * Stands in while the viewer's code loads, so that the back key can already close it.
 */
function OpeningViewer({ onClose }: { onClose: () => void }) {
  useBackKey(onClose);
  return <LoadingComponent />;
}
