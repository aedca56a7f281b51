import { useState } from 'react';
import { FlatList, StyleSheet } from 'react-native';

import { HeaderButton } from '@/common/components/screen/HeaderButton';
import { ItemTrong } from '@/common/components/screen/ItemTrong';
import { LoadMore } from '@/common/components/screen/LoadMore';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { SearchItem } from '@/common/components/search/SearchItem';
import { translate } from '@/core/i18n/translate';
import { navigateScreen } from '@/core/navigation/navigation';
import { APP_SCREEN } from '@/core/navigation/screens';
import { useAccount } from '@/core/store/useAccount';
import { HEIGHT, WIDTH } from '@/core/utils/sizing';

import { type FoundDocument, ItemDisplay } from './ItemDisplay';
import { useSearch } from './useSearch';

const openDocument = (item: FoundDocument) => navigateScreen(APP_SCREEN.DSCHITIETVANBANHUONGDAN, { item });

export default function SearchScreen() {
  const { account } = useAccount();
  const [isBarShown, setIsBarShown] = useState(true);
  const [text, setText] = useState('');
  const { found, isLoading } = useSearch(text, account?.isGiaoVien);

  const search = translate('tavlo:Search');
  const cancel = () => {
    setIsBarShown(false);
    setText('');
  };
  return (
    <ScreenFrame
      title={translate('tavlo:Search_func')}
      right={<HeaderButton icon="search_normal" label={search} onPress={() => setIsBarShown(true)} />}
    >
      <SearchItem
        visible={isBarShown}
        placeholder={search}
        returnKeyType="search"
        onSubmitEditing={() => setIsBarShown(false)}
        defaultValue={text}
        onChangeValue={setText}
        onClose={() => setIsBarShown(false)}
        onCancel={cancel}
      />
      <FlatList
        data={found}
        keyExtractor={(item) => (typeof item === 'string' ? item : item._id)}
        renderItem={({ item }) => <ItemDisplay item={item} account={account} onPress={openDocument} />}
        ListEmptyComponent={isLoading ? <LoadMore padding={HEIGHT(56)} /> : <ItemTrong />}
        bounces={false}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.list}
      />
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({ list: { padding: WIDTH(16) } });
