/*
 * Turns the page name in the route's params into a gallery page that is loaded on demand. A name
 * in screens fills the display by itself, one in pages is put inside ScreenFrame, and a missing or
 * unknown one brings up a button for each page. A button pushes the same route again with its
 * page, so going back returns to the list.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { type ComponentType, lazy } from 'react';

import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { VStack } from '@/platform/kit/Box';
import { Button } from '@/platform/kit/Button';

/**
 * Created once at module level, because lazy inside the component would make a new type at each
 * render and remount the page. Each key is the route param, the button's text and the title at
 * once.
 */
const pages: Record<string, ComponentType> = {
  controls: lazy(() => import('./ControlsGallery')),
  overlays: lazy(() => import('./OverlaysGallery')),
  fields: lazy(() => import('./FieldsGallery')),
  cards: lazy(() => import('./CardsGallery')),
  processForm: lazy(() => import('./ProcessFormGallery')),
  recordForm: lazy(() => import('./RecordFormGallery')),
  longForm: lazy(() => import('./LongFormGallery')),
  kit: lazy(() => import('./KitGallery')),
  device: lazy(() => import('./DeviceGallery')),
  icons: lazy(() => import('./IconGallery')),
};

/** These bring a frame of their own. */
const screens: Record<string, ComponentType> = {
  widgets: lazy(() => import('./WidgetsGallery')),
  choice: lazy(() => import('./ChoiceGallery')),
  topics: lazy(() => import('./TopicGallery')),
  lists: lazy(() => import('./ListGallery')),
  records: lazy(() => import('./RecordsGallery')),
  tables: lazy(() => import('./TablesGallery')),
  longList: lazy(() => import('./LongListGallery')),
};

type Props = NativeStackScreenProps<{ GALLERY: { page?: string } | undefined }, 'GALLERY'>;

/** All shared parts in their states, a page for each family; development builds only. */
export default function Gallery({ route, navigation }: Props) {
  // Without a page the name is '', which is no key of either table, so the list shows.
  const name = route.params?.page ?? '';
  const Page = pages[name];
  const Screen = screens[name];
  if (Screen) return <Screen />;
  return (
    <ScreenFrame title={name || 'gallery'}>
      {Page ? (
        <Page />
      ) : (
        <VStack space={3} p={4}>
          {Object.keys({ ...pages, ...screens }).map((page) => (
            <Button key={page} variant="outline" onPress={() => navigation.push('GALLERY', { page })}>
              {page}
            </Button>
          ))}
        </VStack>
      )}
    </ScreenFrame>
  );
}
