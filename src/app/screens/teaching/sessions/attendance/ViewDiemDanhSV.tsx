/*
 * Draws the radio buttons with which one student is marked. It keeps no state: a press goes out
 * through onChange, and the owner answers with a new value, sending or refused. These three are
 * independent, so one button can be checked and busy while another carries the sign of a refusal.
 */
import { StyleSheet, View } from 'react-native';

import { WIDTH } from '@/core/utils/sizing';
import { infoDiemDanh } from '@/core/utils/status';
import type { AttendanceState } from '@/network/records/classes';
import { KitIcon, type KitIconName } from '@/platform/kit/icons';
import { Pressable } from '@/platform/kit/Pressable';
import { Spinner } from '@/platform/kit/Spinner';
import type { ScaleName } from '@/platform/kit/theme';

/**
 * CHUA_DIEM_DANH has no button, so a student can't be set back to unmarked here, and one who is
 * unmarked has no button checked.
 */
const states: { state: AttendanceState; icon: KitIconName; scale: ScaleName }[] = [
  { state: 'CO_MAT', icon: 'check', scale: 'green' },
  { state: 'MUON_VE_SOM', icon: 'clock', scale: 'purple' },
  { state: 'VANG_CO_PHEP', icon: 'warning', scale: 'blue' },
  { state: 'VANG_KHONG_PHEP', icon: 'cross', scale: 'yellow' },
];

type Props = {
  /** The student's name. */
  label: string;
  value: AttendanceState;
  /** The state that is on its way to the gateway. */
  sending?: AttendanceState;
  /** The state that the gateway didn't take. */
  refused?: AttendanceState;
  /**
   * Can also be called with the current state: its button is switched off only while nothing is
   * being sent. With value CO_MAT and no sending, CO_MAT takes no press; once sending is set, it
   * does.
   */
  onChange: (state: AttendanceState) => void;
};

/** One button for each state that a student can be marked with. */
export const ViewDiemDanhSV = ({ label, value, sending, refused, onChange }: Props) => (
  <View accessibilityRole="radiogroup" accessibilityLabel={label} style={styles.buttons}>
    {states.map(({ state, icon, scale }) => {
      const isCurrent = state === value;
      const isSending = state === sending;
      const isRefused = state === refused;
      // The refusal is part of the spoken name, since the red border and the small icon tell a
      // screen reader nothing.
      const name = infoDiemDanh(state).label + (isRefused ? ', bị từ chối' : '');
      // Used only when the button isn't the current one, which gets the full colour. A sending
      // button that isn't current is pale.
      const ground = isSending ? (`${scale}.100` as const) : 'white';
      // A refusal overrides this border with red. The const assertion keeps the exact colour name
      // as the type instead of widening it to string.
      const border = isCurrent || isSending ? (`${scale}.600` as const) : 'gray.300';
      return (
        <Pressable
          key={state}
          accessibilityRole="radio"
          // Phones don't tell the group's name.
          accessibilityLabel={`${name}: ${label}`}
          aria-checked={isCurrent}
          aria-busy={isSending}
          isDisabled={isCurrent && !sending}
          // Also the one that is switched off: it tells a keyboard's user the student's state.
          tabIndex={0}
          hitSlop={{ top: 8, bottom: 8, left: 2, right: 2 }}
          bg={isCurrent ? `${scale}.600` : ground}
          borderColor={isRefused ? 'red.600' : border}
          baseStyle={styles.button}
          onPress={() => onChange(state)}
        >
          {isSending ? (
            <Spinner color={isCurrent ? 'white' : `${scale}.600`} />
          ) : (
            <KitIcon name={icon} color={isCurrent ? 'white' : 'gray.500'} />
          )}
          {isRefused && (
            <View style={styles.refused}>
              <KitIcon name="error" size={18} color="red.600" />
            </View>
          )}
        </Pressable>
      );
    })}
  </View>
);

/**
 * The gap of 4 equals the 2 that each button's touch area adds on either side, so neighbouring
 * areas meet without overlapping. The radius of 9 is half the icon's 18, which makes the white
 * ground behind it a circle.
 */
const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: 4 },
  button: {
    width: WIDTH(38),
    height: 38,
    borderWidth: 1,
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
  },
  refused: { position: 'absolute', top: -8, right: -6, borderRadius: 9, backgroundColor: 'white' },
});
