/*
 * Shows an administrative class from the record passed in the route, without any request of its
 * own. The adviser goes on a card, and each student is reshaped into a `ClassMember` for a table
 * of two columns. Pressing the button in a row puts that member into `shown`, which brings up the
 * modal, and closing the modal clears it again.
 */
import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Card } from '@/common/components/cards/Card';
import { PersonPhoto } from '@/common/components/people/PersonPhoto';
import { PersonRow } from '@/common/components/people/PersonRow';
import { PageScroll } from '@/common/components/screen/PageScroll';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { type Column, Table } from '@/common/components/table/Table';
import { translate } from '@/core/i18n/translate';
import type { ScreenProps } from '@/core/navigation/screens';
import { ThemeResources } from '@/core/theme/resources';
import { ItemIconSVG } from '@/icons/ItemIconSVG';
import type { ClassMember } from '@/network/records/classes';
import { IconButton } from '@/platform/kit/IconButton';
import { Text } from '@/platform/kit/Text';

import { ModalInfoSinhVien } from '../roster/ModalInfoSinhVien';

/** An administrative class as older services tell it. */
type OlderAdminClass = {
  /** The adviser's photo. */
  avatar_path?: string;
  /**
   * Each part may be missing; the card then says so line by line.
   */
  canBo?: { name?: string; email?: string; so_dien_thoai?: string };
  /**
   * An entry without `sinhVien` still gets a row, with an empty name.
   */
  danhSachSinhVien?: { sinhVien?: OlderStudent }[];
};
type OlderStudent = { lastName?: string; firstName?: string; ma?: string; anhDaiDienUrl?: string; email?: string };

/**
 * Declaration merging adds this route to the shared `ScreenParams`, so that its parameters are
 * typed wherever screens are opened or read.
 */
declare module '@/core/navigation/screens' {
  interface ScreenParams {
    THONGTINCHUNGSV: { dataLopHC: OlderAdminClass };
  }
}

/** An administrative class that the caller has loaded: adviser and students. */
export default function ThongTinChungSV({ route: { params } }: ScreenProps<'THONGTINCHUNGSV'>) {
  // The caller must pass `dataLopHC`, for it is taken apart unchecked. The fields within it may
  // all be absent.
  const { avatar_path: photo, canBo, danhSachSinhVien } = params.dataLopHC;
  // Undefined means that no modal is mounted at all, rather than one that is hidden.
  const [shown, setShown] = useState<ClassMember>();
  // React keeps `setShown` the same for the life of the screen, so the columns can be built once
  // and don't change when a modal opens or closes.
  const columns = useMemo(() => columnsOf(setShown), []);
  return (
    <ScreenFrame title={translate('tavlo:General_information')}>
      <PageScroll>
        <InfoGiangVien url={photo} name={canBo?.name} email={canBo?.email} sdt={canBo?.so_dien_thoai} />
        <Table columns={columns} rows={(danhSachSinhVien ?? []).map(({ sinhVien }) => memberFrom(sinhVien ?? {}))} />
      </PageScroll>
      {shown && <ModalInfoSinhVien member={shown} isVisible closeButton={() => setShown(undefined)} />}
    </ScreenFrame>
  );
}

/**
 * Joins the two parts of the name and carries the other fields over. 'Lê Văn' and 'Nam' give 'Lê
 * Văn Nam'; with 'Nam' alone, the filter prevents a leading space.
 */
const memberFrom = ({ lastName, firstName, ...student }: OlderStudent): ClassMember => ({
  ...student,
  ten: [lastName, firstName].filter(Boolean).join(' '),
});

type AdviserProps = { url?: string; name?: string; email?: string; sdt?: string };

/**
 * An empty `url` falls back to the default picture just as a missing one does, hence `||` and not
 * `??`.
 */
const InfoGiangVien = ({ url, name, email, sdt }: AdviserProps) => (
  <Card style={styles.adviser}>
    <PersonPhoto name={name ?? ''} photo={url || ThemeResources.images.giangVien} size={36} />
    <View style={styles.facts}>
      <Fact label="Cố vấn học tập" value={name} />
      <Fact label="Email" value={email} />
      <Fact label={translate('tavlo:Phone_number')} value={sdt} />
    </View>
  </Card>
);

const Fact = ({ label, value }: { label: string; value?: string }) => (
  <Text fontSize="sm" fontWeight="500">
    {label}:{' '}
    <Text fontSize="sm" fontWeight="400">
      {value || translate('tavlo:Chua_cap_nhat')}
    </Text>
  </Text>
);

/**
 * Takes the setter as an argument because it stands outside the component. The second column has
 * no title, as it holds nothing but the button.
 */
const columnsOf = (show: (member: ClassMember) => void): Column<ClassMember>[] => [
  {
    title: translate('tavlo:Fullname'),
    width: 240,
    cell: ({ ten, ma, anhDaiDienUrl }) => (
      <View style={styles.student}>
        <PersonRow isSmall name={ten} code={ma} photo={anhDaiDienUrl} />
      </View>
    ),
  },
  {
    width: 60,
    // The name is part of the label, so that a screen reader can tell the buttons of different
    // rows apart.
    cell: (member) => (
      <IconButton
        icon={<ItemIconSVG title={translate('tavlo:See')} color={ThemeResources.colors.primaryColor} />}
        accessibilityLabel={`${translate('tavlo:See')} ${member.ten}`}
        onPress={() => show(member)}
      />
    ),
  },
];

const styles = StyleSheet.create({
  adviser: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  facts: { flex: 1, gap: 4 },
  student: { alignSelf: 'stretch', paddingHorizontal: 8 },
});
