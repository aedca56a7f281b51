/*
 * Searches the app's functions and the guidance documents by what is typed into the bar.
 * `useListSearch` holds the text, `useSearch` turns it and the person's role into results and a
 * load, and each result is drawn by `ItemDisplay`. Pressing a document opens its details.
 */
import { StandIn } from '@/common/components/load/StandIn';
import { NotLoaded } from '@/common/components/screen/NotLoaded';
import { PageScroll } from '@/common/components/screen/PageScroll';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { useListSearch } from '@/common/components/search/useListSearch';
import { translate } from '@/core/i18n/translate';
import { leaveScreen } from '@/core/navigation/leaveScreen';
import { navigateScreen } from '@/core/navigation/navigation';
import { APP_SCREEN } from '@/core/navigation/screens';
import { useAccount } from '@/core/store/useAccount';

import { type FoundDocument, ItemDisplay } from './ItemDisplay';
import { useSearch } from './useSearch';

const openDocument = (item: FoundDocument) => navigateScreen(APP_SCREEN.DSCHITIETVANBANHUONGDAN, { item });

export default function SearchScreen() {
  const { account, isStaff } = useAccount();
  const search = useListSearch(translate('tavlo:Search'), { startsOpen: true });
  const { found, load } = useSearch(search.typed, isStaff);
  // An empty text changes what the bar's buttons do: closing and cancelling then leave the screen
  // instead of ending the search.
  const isAsked = search.typed !== '';
  // Without a text there is only a white page below the bar.
  const bar = isAsked ? search : { ...search, close: leaveScreen, cancel: leaveScreen };

  // The load covers the documents alone. With no results, its state fills the page; when functions
  // were found but the documents failed, the results stay and a notice with a retry comes below
  // them.
  return (
    <ScreenFrame title={translate('tavlo:Search_func')} search={bar}>
      <PageScroll contentContainerStyle={{ gap: 0 }}>
        {found.map((item) => (
          <ItemDisplay
            key={typeof item === 'string' ? item : item._id}
            item={item}
            account={account}
            onPress={openDocument}
          />
        ))}
        {isAsked && !found.length && <StandIn for={load} />}
        {!!found.length && load.hasFailed && (
          <NotLoaded what={translate('tavlo:Guidelines_doc')} onRetry={load.reload} />
        )}
      </PageScroll>
    </ScreenFrame>
  );
}
