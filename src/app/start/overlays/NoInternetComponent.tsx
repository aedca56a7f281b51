/*
 * Follows the reports of `networkState` and shows a card over the app once a loss of connection
 * has lasted. `isOnline` is changed by the subscription alone, at once for a return and after a
 * wait for a loss. The button asks for a new check but leaves the outcome to that same
 * subscription, so there is one path that opens and closes the card. `isChecking` affects only the
 * button.
 */
import { useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { BaseButtonNB } from '@/core/button/BaseButtonNB';
import { translate } from '@/core/i18n/translate';
import { coverToast } from '@/core/toast/toastRef';
import { ThemeResources } from '@/core/theme/resources';
import { HEIGHT, WIDTH } from '@/core/utils/sizing';
import { Modal } from '@/library/libcomponents/modal/Modal';
import { Heading, Text } from '@/platform/kit/Text';
import { networkState } from '@/platform/networkState';

/** A phone that changes from Wi-Fi to mobile data has neither for a moment. */
const CHANGING = 2000;

/** Covers the app while the phone has no connection. Nothing below it is lost. */
export function NoInternetComponent() {
  // Starts as online, so the card doesn't flash up before the first report.
  const [isOnline, setIsOnline] = useState(true);
  const [isChecking, setIsChecking] = useState(false);

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const stopListening = networkState.subscribe((online) => {
      // Each report first drops the wait of the one before. Lost at 0 ms and back at 1000 ms, the
      // timer due at 2000 ms is gone and the card never shows.
      clearTimeout(timer);
      if (online) setIsOnline(true);
      else timer = setTimeout(() => setIsOnline(false), CHANGING);
    });
    // A wait that is still running would otherwise set state after the component has gone.
    return () => {
      clearTimeout(timer);
      stopListening();
    };
  }, []);

  useEffect(() => coverToast(!isOnline), [isOnline]);

  // What `check` resolves to isn't used: the card goes when the subscription reports a connection,
  // and stays with its button ready again when it doesn't.
  const tryAgain = async () => {
    setIsChecking(true);
    await networkState.check();
    setIsChecking(false);
  };

  return (
    <>
      {/* A browser has to load the picture while it still can. */}
      <Image source={ThemeResources.images.noInternet} style={styles.unseen} />
      <Modal isVisible={!isOnline}>
        <View style={styles.card}>
          <Image source={ThemeResources.images.noInternet} style={styles.picture} resizeMode="contain" />
          <Heading fontSize="md" style={styles.title}>
            {translate('tavlo:No_internet')}
          </Heading>
          <Text fontSize="md" color="rgba(111, 111, 111, 1)" style={styles.advice}>
            {translate('tavlo:Pls_connect_again')}
          </Text>
          <BaseButtonNB
            title={translate('tavlo:Try_again')}
            isLoading={isChecking}
            isLoadingText={translate('tavlo:Loading')}
            minWidth={WIDTH(100)}
            onPress={() => void tryAgain()}
          />
        </View>
      </Modal>
    </>
  );
}

const styles = StyleSheet.create({
  card: {
    width: WIDTH(343),
    maxHeight: HEIGHT(640),
    alignSelf: 'center',
    alignItems: 'center',
    paddingHorizontal: WIDTH(17),
    paddingVertical: HEIGHT(40),
    borderRadius: WIDTH(8),
    backgroundColor: 'white',
  },
  unseen: { position: 'absolute', width: 0, height: 0 },
  picture: { width: WIDTH(300), height: HEIGHT(200) },
  title: { marginTop: HEIGHT(24), marginBottom: HEIGHT(12) },
  advice: { marginBottom: HEIGHT(12), textAlign: 'center' },
});
