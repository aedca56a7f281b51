/*
 * Asks for an address part by part and reports each change as a whole address. `DVHCForm` ties it
 * to a form, while `DonViHanhChinh` draws the parts and builds each new address on the `value` it
 * was given, so a caller has to hand the changed address back. Choosing a province or a district
 * goes through `move`, which empties or restores what lies below; ward and street go straight to
 * `change`.
 */
import { useRef } from 'react';
import { StyleSheet } from 'react-native';

import { CAP_DON_VI_HANH_CHINH } from '@/core/constants/formFields';
import { translate } from '@/core/i18n/translate';
import type { AdministrativeAddress } from '@/core/utils/address';
import { HEIGHT } from '@/core/utils/sizing';
import { getPhuongXa, getQuanHuyen, getTinhTP } from '@/network/calls/personnelCatalogues';
import { VStack } from '@/platform/kit/Box';

import { UnitSelect } from './address/UnitSelect';
import { FieldFrame } from './FieldFrame';
import { type InForm, useInForm } from './inForm';
import { InputNB } from './InputNB';

export type DonViHanhChinhProps = {
  value?: AdministrativeAddress | null;
  /**
   * Gets the whole address, not just the part that changed.
   */
  onChange: (address: AdministrativeAddress) => void;
  /** How deep the address goes: a `CAP_DON_VI_HANH_CHINH` number. */
  capDonViHanhChinh?: number;
  /** Asks for house number and street at any depth. */
  showInput?: boolean;
  label?: string;
  isRequired?: boolean;
  disabled?: boolean;
  error?: string;
};

type Props<Values extends object> = InForm<Values, AdministrativeAddress> &
  Omit<DonViHanhChinhProps, 'value' | 'onChange'> & {
    /** Put into the form when it holds no address yet. */
    defaultValue?: AdministrativeAddress | null;
  };

/**
 * The depths are compared with `>=`, so a deeper level has to have the larger number.
 */
const { HUYEN, XA, SO_NHA } = CAP_DON_VI_HANH_CHINH;

const noWard = { maPhuongXa: '', tenPhuongXa: '' };
/**
 * Each level takes in the one below it, so emptying the district empties the ward too.
 */
const noDistrict = { maQuanHuyen: '', tenQuanHuyen: '', ...noWard };
const noAddress: AdministrativeAddress = { maTinh: '', tenTinh: '', ...noDistrict };

/**
 * The request under way, if there is one. It is dropped once it settles, so a failed one can be
 * asked again and a later page gets a new answer.
 */
let provinces: ReturnType<typeof getTinhTP> | undefined;

/** The addresses of one page ask for them at the same moment, and share the answer. */
const allProvinces = () => (provinces ??= getTinhTP().finally(() => (provinces = undefined)));

export function DVHCForm<Values extends object>({ control, name, rule, ...props }: Props<Values>) {
  const { defaultValue, error, onChangeValue } = useInForm({ control, name, rule }, props, (held) =>
    props.isRequired && !held ? translate('tavlo:Required') : undefined,
  );
  return <DonViHanhChinh {...props} value={defaultValue} error={error} onChange={onChangeValue} />;
}

/** An address: province, district, ward, then house number and street. */
export function DonViHanhChinh({ value, onChange, ...props }: DonViHanhChinhProps) {
  const { capDonViHanhChinh: depth = SO_NHA, showInput = false, label, isRequired, disabled = false } = props;
  // A missing or null `value` gives empty codes and names; the street stays undefined.
  const address = { ...noAddress, ...value };
  const change = (parts: AdministrativeAddress) => onChange({ ...address, ...parts });
  /** What was chosen within each unit: it comes back with that unit. */
  const within = useRef<Record<string, AdministrativeAddress>>({});
  // Leaves the unit `from` for `to`. With A left for B and chosen again, the district and ward
  // that were held under A return, with the names stored then; a unit not left before gets
  // `emptied`.
  const move = (from: string | undefined, to: string, emptied: AdministrativeAddress) => {
    // The street isn't remembered with the units, so the one typed last stays whichever unit comes
    // back.
    const { soNhaTenDuong: _street, ...units } = address;
    // This has to come before the lookup below: when the same unit is chosen again, `to` finds
    // what was just put here, and the address stays as it is.
    if (from) within.current[from] = units;
    change(within.current[to] ?? emptied);
  };

  return (
    <FieldFrame label={label} required={isRequired} error={props.error}>
      <VStack style={styles.parts}>
        <UnitSelect
          kind="Tỉnh/TP"
          load={allProvinces}
          code={address.maTinh}
          name={address.tenTinh}
          isDisabled={disabled}
          onChoose={(maTinh, tenTinh) => move(address.maTinh, maTinh, { maTinh, tenTinh, ...noDistrict })}
        />
        {depth >= HUYEN && (
          <UnitSelect
            kind="Quận/Huyện"
            parent={address.maTinh || ''}
            load={getQuanHuyen}
            code={address.maQuanHuyen}
            name={address.tenQuanHuyen}
            isDisabled={disabled}
            onChoose={(maQuanHuyen, tenQuanHuyen) =>
              move(address.maQuanHuyen, maQuanHuyen, { maQuanHuyen, tenQuanHuyen, ...noWard })
            }
          />
        )}
        {depth >= XA && (
          <UnitSelect
            kind="Phường/Xã"
            parent={address.maQuanHuyen || ''}
            load={getPhuongXa}
            code={address.maPhuongXa}
            name={address.tenPhuongXa}
            isDisabled={disabled}
            onChoose={(maPhuongXa, tenPhuongXa) => change({ maPhuongXa, tenPhuongXa })}
          />
        )}
        {(showInput || depth >= SO_NHA) && (
          <InputNB
            defaultValue={address.soNhaTenDuong}
            placeholder={translate('hoSoNhanSu:diaChiCuThe')}
            isDisabled={disabled}
            onChangeValue={(soNhaTenDuong) => change({ soNhaTenDuong })}
          />
        )}
      </VStack>
    </FieldFrame>
  );
}

const styles = StyleSheet.create({ parts: { gap: HEIGHT(4) } });
