/*
 * Shows the account's photos with an edit button on each, and takes a person through replacing
 * one. A press first checks the loaded update periods; if one is open, a sheet offers the camera
 * or the gallery, and the picked image goes to `changePhoto` with the kind of photo. `changing`
 * holds that kind while the sheet is open, and `isSaving` blocks further edits until the change
 * has ended.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useLoad } from '@/common/components/load/useLoad';
import { SelectActionSheet } from '@/common/components/picker/SelectActionSheet';
import { translate } from '@/core/i18n/translate';
import { LoadingComponent } from '@/core/loading/LoadingComponent';
import type { Account } from '@/core/store/types';
import { ThemeResources } from '@/core/theme/resources';
import { showToastError, showToastWarn } from '@/core/utils/interaction';
import { openCameraGallery, openGallery, type PickedImage, tellCameraRefused } from '@/core/utils/photos';
import { HEIGHT, WIDTH } from '@/core/utils/sizing';
import { ItemIconSVG } from '@/icons/ItemIconSVG';
import { recordIfAny, rowsOf } from '@/network/calls/answers';
import { getDotCapNhatHoSo } from '@/network/calls/user';
import type { ProfileUpdatePeriod } from '@/network/records/user';
import { askPermission } from '@/platform/permissions';
import { Pressable } from '@/platform/kit/Pressable';
import { Text } from '@/platform/kit/Text';

import { Avatar } from './Avatar';
import { changePhoto, type PhotoKind } from './changePhoto';

const captions: Record<PhotoKind, string> = { profile: 'Ảnh đại diện', face: 'Ảnh nhận diện khuôn mặt' };

/** The account's photos. Students can change theirs while the school has such a period open. */
export function HeaderTrangCaNhan({ account }: { account: Account | null }) {
  const { data: periods, isLoading, reload } = useLoad(loadPeriods, []);
  const [isSaving, setIsSaving] = useState(false);
  // Also decides whether the sheet is open: undefined means closed.
  const [changing, setChanging] = useState<PhotoKind>();

  // Three outcomes: periods that failed to load give an error and are asked for again, an open
  // period opens the sheet, and otherwise a warning says it is not yet time. After a failed load
  // the person has to press again once the periods have arrived.
  const edit = (kind: PhotoKind) => {
    if (!periods) {
      showToastError(translate('tavlo:Da_co_loi_xay_ra'));
      void reload();
    } else if (periods.some(isNow)) {
      setChanging(kind);
    } else {
      showToastWarn(translate('tavlo:Chua_den_thoi_gian_cap_nhat'));
    }
  };
  const change = async (kind: PhotoKind, image: PickedImage) => {
    setIsSaving(true);
    // `finally` frees the edit buttons after a failed change as well; without it they would stay
    // disabled.
    await changePhoto(kind, image).finally(() => setIsSaving(false));
  };

  // Staff have a profile photo only. A null account is treated like a student and gets both.
  const kinds: PhotoKind[] = account?.isGiaoVien ? ['profile'] : ['profile', 'face'];
  return (
    <View style={styles.block}>
      <View style={styles.photos}>
        {kinds.map((kind) => (
          <View key={kind} style={styles.photo}>
            <Avatar account={account} label={captions[kind]} isFace={kind === 'face'} />
            <EditButton label={captions[kind]} isDisabled={isLoading || isSaving} onPress={() => edit(kind)} />
            <Text
              color={kind === 'face' && account?.needUpdateFaceReg ? colors.primaryColor : colors.black0}
              style={styles.text}
            >
              {captions[kind]}
            </Text>
          </View>
        ))}
        {isSaving && <LoadingComponent />}
      </View>
      <Text fontSize="xs" italic color={colors.grayText} style={styles.text}>
        (Cập nhật ảnh nhận diện khuôn mặt phục vụ việc checkin tự động khi ra vào Thư viện,...)
      </Text>
      <SelectActionSheet
        isOpen={changing !== undefined}
        data={sources}
        onClose={() => setChanging(undefined)}
        onChange={(pick) => {
          // Closing the sheet doesn't alter `changing` in this closure, which keeps the value of
          // its own drawing. The next line can therefore still tell which photo was meant, even
          // when the image arrives much later.
          setChanging(undefined);
          if (changing) void pick((image) => void change(changing, image));
        }}
      />
    </View>
  );
}

type EditButtonProps = { label: string; isDisabled: boolean; onPress: () => void };

/**
 * The label names the photo as well, because two such buttons can stand side by side and a screen
 * reader must tell them apart.
 */
const EditButton = ({ label, ...press }: EditButtonProps) => (
  <Pressable {...press} accessibilityLabel={`${translate('tavlo:Edit')}: ${label}`} hitSlop={10} style={styles.edit}>
    <ItemIconSVG title={translate('tavlo:Edit')} color="white" width={16} height={16} />
  </Pressable>
);

/**
 * `edit` relies on the difference between undefined, a failed load, and an empty list, no period
 * at all.
 */
const loadPeriods = () => rowsOf(recordIfAny(getDotCapNhatHoSo({ condition: { kichHoat: true } })));

/**
 * Both ends are exclusive. A date that cannot be parsed gives NaN, and every comparison with NaN
 * is false, so such a period counts as closed.
 */
function isNow({ thoiGianBatDau = '', thoiGianKetThuc = '' }: ProfileUpdatePeriod) {
  const now = Date.now();
  return Date.parse(thoiGianBatDau) < now && now < Date.parse(thoiGianKetThuc);
}

/**
 * Asks for the camera before opening it. A refusal is explained to the person; any other answer
 * than these two ends quietly, with no image and no message.
 */
async function takeNew(onPicked: (image: PickedImage) => void) {
  const permission = await askPermission('camera', {
    title: 'Yêu cầu cấp quyền truy cập camera',
    message: 'Ứng dụng cần quyền truy cập vào máy ảnh của bạn',
    buttonNeutral: 'Hỏi tôi sau',
    buttonNegative: 'Huỷ',
    buttonPositive: 'Đồng ý',
  });
  if (permission === 'granted') await openCameraGallery(onPicked);
  if (permission === 'refused') tellCameraRefused();
}

/**
 * Each value is a function that takes a callback for the image. The sheet hands the chosen one to
 * `onChange`, which runs it, so a further source needs just another row here.
 */
const sources = [
  { label: 'Chụp ảnh mới', value: takeNew },
  { label: 'Lấy từ thư viện ảnh', value: openGallery },
];

const { colors } = ThemeResources;
/**
 * The button's side. The photo is WIDTH(100) wide, centred in a column of WIDTH(120), which leaves
 * about WIDTH(10) on either side; `top` and `right` below use this to set the button in the
 * photo's lower right corner.
 */
const EDIT = 30;
const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: 12, marginTop: HEIGHT(24), paddingHorizontal: WIDTH(16) },
  photos: { flexDirection: 'row', justifyContent: 'center', gap: WIDTH(32) },
  photo: { width: WIDTH(120), alignItems: 'center', gap: 8 },
  edit: {
    position: 'absolute',
    top: WIDTH(100) - EDIT,
    right: WIDTH(10),
    width: EDIT,
    height: EDIT,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: EDIT / 2,
    borderColor: colors.white,
    backgroundColor: colors.primaryColor,
  },
  text: { textAlign: 'center' },
});
