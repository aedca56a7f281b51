/*
 * Loads a personnel record together with its versions and shows it read-only in tabs, with a menu
 * to edit, download or open the history. One load result feeds everything: tabs with
 * `followsHistory`, the portrait, the status line, the Edit entry and the download all depend on
 * the version being looked at, while the other tabs stay with the record in force. Tables inside a
 * tab hand their rows up through `setDetail`, which opens the detail modal; the history modal
 * hands back a version, which replaces the one shown.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { Loaded } from '@/common/components/load/Loaded';
import { useLoad } from '@/common/components/load/useLoad';
import { useRenewal } from '@/common/components/load/useRenewal';
import { MenuComponent } from '@/common/components/modal/MenuComponent';
import { type DetailRow, ModalChiTietNhanSu } from '@/common/components/rows/ModalChiTietNhanSu';
import { NotLoaded } from '@/common/components/screen/NotLoaded';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { TabbarLong } from '@/common/components/tabs/TabbarLong';
import { translate } from '@/core/i18n/translate';
import { popupOk } from '@/core/utils/interaction';
import { HEIGHT } from '@/core/utils/sizing';
import { recordIfAny, recordOf, rowsOf } from '@/network/calls/answers';
import { downloadHoSoNhanSu } from '@/network/calls/files';
import { lichSuChinhSuaNhanSu, thongTinNhanSuMe } from '@/network/calls/personnel';
import type { ProfileEditProposal } from '@/network/records/staff';
import { Text } from '@/platform/kit/Text';

import { ModalListLichSuChinhSua } from './ModalListLichSuChinhSua';
import { Portrait } from './Portrait';
import { profileTabs } from './profileTabs';
import { saveFileFromBase64 } from './saveFile';
import { APPROVED, getColor, IN_FORCE } from './statusColor';
import { general } from './tabs/general';
import { ViewTab } from './ViewTab';

/** Either is enough: a record that doesn't come is also among its versions. */
async function loadProfile() {
  // Both calls run at once. Missing versions cost only the history, and a missing record is made
  // up from the versions below, so neither gap alone has to empty the screen.
  const [told, versions] = await Promise.all([
    recordOf(thongTinNhanSuMe()),
    rowsOf(recordIfAny(lichSuChinhSuaNhanSu())),
  ]);
  // The version in force wins wherever it stands: with the statuses 'Duyệt' and 'Duyệt - đang áp
  // dụng' in this order, the second is taken. Without such a version the first one serves.
  const inForce = versions?.find(({ trangThaiChinhSua }) => trangThaiChinhSua === IN_FORCE) ?? versions?.[0];
  // Only undefined falls back to a version. Null is kept as an answer and becomes an empty record
  // in the next step, so the tabs are still drawn.
  const record = told === undefined ? inForce : told;
  return record === undefined ? undefined : { record: record ?? {}, versions };
}

/** The record in force and its versions, the newest of which is shown first. */
export function ViewMode({ onEdit }: { onEdit: () => void }) {
  const profile = useLoad(loadProfile, []);
  useRenewal(profile);
  // Stays undefined until a version is picked, so that the first version is shown and follows each
  // reload.
  const [chosen, setChosen] = useState<ProfileEditProposal>();
  // The rows are also the modal's switch: undefined closes it, while even an empty list opens it.
  const [detail, setDetail] = useState<DetailRow[]>();
  const [isHistoryOpen, setIsHistoryOpen] = useState(false);
  const [isDownloading, setIsDownloading] = useState(false);
  // A record that nobody has edited yet has no versions.
  const version: ProfileEditProposal | undefined = chosen ?? profile.data?.versions?.[0] ?? profile.data?.record;
  // A record without versions may have no status; `getColor` then falls back to black.
  const status = version?.trangThaiChinhSua;

  const download = async () => {
    setIsDownloading(true);
    await downloadRecord(version?._id);
    // Reached after a failed download too, because `downloadRecord` turns a failure into a message
    // instead of rejecting. Otherwise the screen would go on loading.
    setIsDownloading(false);
  };

  // Only the exact status 'Duyệt' takes Edit away; 'Duyệt - đang áp dụng' keeps it. The history
  // entry needs loaded versions, but an empty list is enough.
  const functions = [
    ...(status === APPROVED ? [] : [{ title: translate('tavlo:Edit'), onPress: onEdit }]),
    { title: translate('tavlo:Tai_xuong_ho_so'), onPress: () => void download() },
    ...(profile.data?.versions
      ? [{ title: translate('tavlo:Lich_su_chinh_sua'), onPress: () => setIsHistoryOpen(true) }]
      : []),
  ];

  // When the record came without its versions, a notice with a retry stands above the tabs, and
  // the retry loads both again.
  return (
    <ScreenFrame
      title={translate('tavlo:HR_records')}
      right={profile.data && <MenuComponent listFunction={functions} />}
      loading={isDownloading}
    >
      {profile.data && !profile.data.versions && (
        <NotLoaded atEdge what={translate('tavlo:Lich_su_chinh_sua')} onRetry={profile.reload} />
      )}
      <Loaded of={profile}>
        {({ record }) => (
          <TabbarLong
            tabs={profileTabs.map((tab) => ({
              title: tab.title,
              page: (
                <ViewTab tab={tab} record={tab.followsHistory ? version : record} onShowDetail={setDetail}>
                  {tab === general && (
                    <>
                      <Portrait record={version} />
                      <Text style={styles.status}>
                        Trạng thái hồ sơ: <Text style={{ color: getColor(status) }}>{status}</Text>
                      </Text>
                    </>
                  )}
                </ViewTab>
              ),
            }))}
          />
        )}
      </Loaded>
      <ModalChiTietNhanSu data={detail ?? []} isVisible={!!detail} closeButton={() => setDetail(undefined)} />
      <ModalListLichSuChinhSua
        versions={profile.data?.versions ?? []}
        isVisible={isHistoryOpen}
        onChoose={(picked) => {
          // Also changes the status, and with it whether Edit is offered, and the id that the next
          // download asks for.
          setChosen(picked);
          setIsHistoryOpen(false);
        }}
        closeButton={() => setIsHistoryOpen(false)}
      />
    </ScreenFrame>
  );
}

async function downloadRecord(id = '') {
  // A rejected call ends like an answer without `url`: both lead to the failure message.
  const document = await downloadHoSoNhanSu(id).catch(() => undefined);
  // Despite its name, `url` is handed over as the base64 content of the file. What goes wrong
  // while saving is told by `saveFileFromBase64`, so no second message is needed here.
  if (document?.url) await saveFileFromBase64(document.url, translate('tavlo:HR_records'));
  else popupOk(translate('tavlo:Notice_t'), 'Tải hồ sơ thất bại');
}

const styles = StyleSheet.create({ status: { textAlign: 'center', marginBottom: HEIGHT(10) } });
