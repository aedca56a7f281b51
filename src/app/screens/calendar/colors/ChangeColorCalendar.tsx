/*
 * Lets a person pick a colour for each kind of calendar entry and saves the whole set as one
 * record. Picked colours gather in local state, laid over those in the app store, and Save merges
 * them into a fresh read of the stored record. After the gateway accepts them, the store gets the
 * same list, and the colours that were sent leave the local state. Colours picked in the meantime
 * remain there for the next save.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { defaultColors } from '@/common/components/calendar/loadCalendarColors';
import { useSaveForm } from '@/common/components/save/useSaveForm';
import { PageScroll } from '@/common/components/screen/PageScroll';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { BaseButtonNB } from '@/core/button/BaseButtonNB';
import { LIST_LICH_GV, LIST_LICH_SV, MapColorMauLichDefault, MapTenLoaiSuKien } from '@/core/constants/calendar';
import { translate } from '@/core/i18n/translate';
import { appActions } from '@/core/store/appSlice';
import { dispatch } from '@/core/store/RXStore';
import { selectAppConfig } from '@/core/store/selectors';
import type { CalendarColorSetting } from '@/core/store/types';
import { useAccount } from '@/core/store/useAccount';
import { showToastError } from '@/core/utils/interaction';
import { WIDTH } from '@/core/utils/sizing';
import { VectorIcon } from '@/icons/VectorIcon';
import { recordIfAny } from '@/network/calls/answers';
import { getSettingLich, postSettingLich, putSettingLich } from '@/network/calls/calendar';
import { ColorPickerComponent } from '@/platform/ColorPickerComponent';
import { Collapse } from '@/platform/kit/Collapse';
import { Pressable } from '@/platform/kit/Pressable';
import { Text } from '@/platform/kit/Text';

/**
 * Both fields share one state, so a save can clear the saved colours and the choice in a single
 * update.
 */
type Edit = {
  /** The kind whose colour is being chosen. */
  chosen?: string;
  /** New colours by kind. */
  changed: Record<string, string>;
};

/** The colour of each kind of calendar entry, as all calendars show it. */
export default function ChangeColorCalendar() {
  const { account, isStaff } = useAccount();
  const { colorCalendar = [] } = useSelector(selectAppConfig);
  const [{ chosen, changed }, setEdit] = useState<Edit>({ changed: {} });
  // An unsaved colour wins over the store. If the store holds a kind twice, the last entry counts;
  // a kind found in neither gives undefined.
  const colorOf = (kind: string) => changed[kind] ?? colorCalendar.findLast(({ loaiLich }) => loaiLich === kind)?.maMau;

  // The argument is a snapshot of the changes at the press of Save; later picks go to the state
  // and not into this request.
  const { save, isSaving } = useSaveForm({
    send: async (sent: Edit['changed']) => {
      // The results differ: undefined means that the read failed, null that there is no record.
      // Null passes the check below and leads to a first record.
      const page = await recordIfAny(getSettingLich());
      // Without a place for colours, the answer doesn't say that there are none.
      if (page === undefined || (page && !('result' in page))) {
        // The colours are one record. If it can't be read, a second one would be saved, and the next start would read
        // the first.
        showToastError(translate('tavlo:Save_failed'));
        return undefined;
      }
      // The first record is the one that counts. An empty or null result leaves this undefined,
      // which selects the POST further down.
      const record = page?.result?.[0];
      // An empty list is treated like a missing one and replaced by the default colours of the
      // role, so a full set is sent even when one kind was changed.
      const stored = record?.danhSachSettingLich?.length ? record.danhSachSettingLich : defaultColors(isStaff);
      // Each changed kind is folded into the list in turn: stored A red, with A blue and B green
      // sent, gives A blue followed by B green.
      const danhSachSettingLich = Object.entries(sent).reduce(withColor, stored);
      const { hoTen, maCanBo, ssoId } = account ?? {};
      const settings = { danhSachSettingLich, hoTen: hoTen ?? '', maCanBo: maCanBo ?? '', ssoId: ssoId ?? '' };
      const answer = await (record?._id ? putSettingLich(record._id, settings) : postSettingLich(settings));
      // Without a status the store and the local changes stay as they are, so the colours can be
      // sent again.
      if (!answer?.status) return undefined;
      dispatch(appActions.setColorCalendar(danhSachSettingLich));
      // Hands the snapshot on to next, which has to compare with what was sent and not with what
      // is chosen by then.
      return { status: true, sent };
    },
    // The updater form reads the state as it is after the request; the edit captured at the press
    // would undo picks made since.
    next: ({ sent }) => setEdit((edit) => withoutSaved(edit, sent)),
  });

  // Save needs a chosen kind but no new colour, so the colours can also be saved unchanged. The
  // picker is keyed by kind: choosing another one mounts it anew, with that kind's colour as its
  // default.
  return (
    <ScreenFrame
      title={translate('tavlo:Thiet_lap_mau_lich')}
      foot={
        <BaseButtonNB
          title={translate('tavlo:Save')}
          marginTop={0}
          isDisabled={!chosen}
          isLoading={isSaving}
          onPress={() => void save(changed)}
        />
      }
    >
      <PageScroll>
        <View style={styles.kinds}>
          {(isStaff ? LIST_LICH_GV : LIST_LICH_SV).map((kind) => (
            <Pressable
              key={kind}
              accessibilityRole="radio"
              aria-checked={kind === chosen}
              hitSlop={0}
              backgroundColor={kind === chosen ? 'primary.100' : 'white'}
              style={styles.kind}
              onPress={() => setEdit({ chosen: kind, changed })}
            >
              <View style={[styles.swatch, { backgroundColor: colorOf(kind) }]} />
              <Text style={styles.name}>{MapTenLoaiSuKien[kind]}</Text>
              <VectorIcon icon="arrow_right_1" size={WIDTH(24)} color="#848A95" />
            </Pressable>
          ))}
        </View>
        <Collapse isOpen={!!chosen}>
          {chosen && (
            <ColorPickerComponent
              key={chosen}
              defaultValue={colorOf(chosen) ?? MapColorMauLichDefault[chosen] ?? ''}
              onChangeColor={(color) => setEdit({ chosen, changed: { ...changed, [chosen]: color } })}
            />
          )}
        </Collapse>
      </PageScroll>
    </ScreenFrame>
  );
}

/** Colours that were saved in another role may lack this kind of entry. */
const withColor = (colors: CalendarColorSetting[], [loaiLich, maMau]: [string, string]) =>
  colors.some((color) => color.loaiLich === loaiLich)
    ? colors.map((color) => (color.loaiLich === loaiLich ? { ...color, maMau } : color))
    : [...colors, { loaiLich, maMau }];

/** Colours that were changed while the others were being sent are still to be saved. */
function withoutSaved({ chosen, changed }: Edit, sent: Edit['changed']): Edit {
  // If A was sent as '#123456' and is '#654321' by now, A stays unsaved and the choice is kept. If
  // nothing is left, the choice is cleared, which closes the picker and disables Save.
  const unsaved = Object.entries(changed).filter(([kind, color]) => color !== sent[kind]);
  return { chosen: unsaved.length ? chosen : undefined, changed: Object.fromEntries(unsaved) };
}

const styles = StyleSheet.create({
  kinds: { borderRadius: 8, overflow: 'hidden', backgroundColor: 'white' },
  kind: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 52, paddingHorizontal: 16 },
  swatch: { width: 24, height: 24, borderRadius: 6 },
  name: { flex: 1 },
});
