import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';

import { translate } from '@/core/i18n/translate';
import { LoadingComponent } from '@/core/loading/LoadingComponent';
import { noPictures, noPopup, popupActions, viewImageActions } from '@/core/store/overlaySlices';
import { ThemeResources } from '@/core/theme/resources';
import { getHeight, HEIGHT, WIDTH } from '@/core/utils/sizing';
import { Button } from '@/platform/kit/Button';
import { KitIcon } from '@/platform/kit/icons';
import { Heading, Text } from '@/platform/kit/Text';
import { hideSplash } from '@/platform/splash';

type Props = {
  /** Ends once the developers know of the crash; comes a moment later. */
  report?: Promise<void>;
  resetError: () => void;
};

/** Apologises for a crash and leads back into the app. */
export default function FallBack({ report, resetError }: Props) {
  const dispatch = useDispatch();
  const [isReported, setIsReported] = useState(false);

  // It may lie over a crash at the start, where the root stack can't hide it any more.
  useEffect(hideSplash, []);
  useEffect(() => {
    void report?.then(() => setIsReported(true));
  }, [report]);

  const goBack = () => {
    // Closes the popup and the picture viewer, since what they were to show may have caused the crash.
    dispatch(popupActions.setPopupCancel(noPopup));
    dispatch(viewImageActions.setviewImage(noPictures));
    resetError();
  };

  return (
    <View style={styles.screen}>
      {/* With large letters the way back may lie below the screen's end. */}
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.band}>
          <View style={styles.circle}>
            <KitIcon name="cross" size={WIDTH(56)} color="white" />
          </View>
        </View>
        <Heading fontSize="2xl" fontWeight="700" style={styles.title}>
          {translate('tavlo:Notice_t')}
        </Heading>
        <Text style={styles.description}>{translate('tavlo:Fallback_description')}</Text>
        <Button
          backgroundColor={ThemeResources.colors.red500}
          width={WIDTH(200)}
          textStyle={styles.buttonText}
          onPress={goBack}
        >
          {translate('tavlo:Go_back')}
        </Button>
      </ScrollView>
      <LoadingComponent loading={!!report && !isReported} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ThemeResources.colors.backgroundColorNew },
  content: { alignItems: 'center', paddingBottom: HEIGHT(32) },
  band: {
    alignSelf: 'stretch',
    height: getHeight() * 0.4,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: ThemeResources.colors.red500,
  },
  circle: {
    width: WIDTH(80),
    height: WIDTH(80),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 5,
    borderRadius: WIDTH(40),
    borderColor: 'white',
  },
  title: { marginTop: HEIGHT(32), marginBottom: HEIGHT(12) },
  description: { width: WIDTH(300), marginBottom: HEIGHT(32), fontSize: 15, lineHeight: 24, textAlign: 'center' },
  buttonText: { fontWeight: '700' },
});
