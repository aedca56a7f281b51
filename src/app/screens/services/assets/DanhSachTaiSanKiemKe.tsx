/*
 * Lets a person go through the things in a room, choose a condition for each and record them in
 * one request. The picks live in a form apart from the paged rows, so reloading the list doesn't
 * lose them. Sending asks first, then loads the stored list anew, merges the picks into it and
 * puts the result. On success the opener is refreshed and the screen closes once the message is
 * confirmed.
 */
import { ListCard } from '@/common/components/cards/ListCard';
import { useFormState, useFormValues } from '@/common/components/fields/formState';
import { SingleSelect } from '@/common/components/fields/SingleSelect';
import { PagedList } from '@/common/components/list/PagedList';
import { usePagedList } from '@/common/components/list/usePagedList';
import { loadWholeList } from '@/common/components/list/useWholeList';
import { evenWithout } from '@/common/components/load/allOf';
import { useLoad } from '@/common/components/load/useLoad';
import { canChange } from '@/common/components/save/edits';
import { useSaveForm } from '@/common/components/save/useSaveForm';
import { HeaderButton } from '@/common/components/screen/HeaderButton';
import { NotLoaded } from '@/common/components/screen/NotLoaded';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { choicesOf, type OptionItem } from '@/core/constants/options';
import { translate } from '@/core/i18n/translate';
import { leaveScreen } from '@/core/navigation/leaveScreen';
import type { ScreenProps } from '@/core/navigation/screens';
import { popupCancel, popupOk } from '@/core/utils/interaction';
import { rowsOf } from '@/network/calls/answers';
import { getListKiemKeTinhTrangSuDung, getListTaiSanKiemKe, putKiemKeTaiSan } from '@/network/calls/assets';
import type { InventoryAssetRow, InventoryCheckEntry, InventoryRoom } from '@/network/records/assets';

declare module '@/core/navigation/screens' {
  interface ScreenParams {
    DSTAISANKIEMKE: { data: InventoryRoom; onRefresh: () => void };
  }
}

/**
 * Used for the pages on the screen and for the whole list before saving, so both ask for the same
 * room in the same way.
 */
const fetchRows = (roomId: string, page: number, limit: number) =>
  rowsOf(getListTaiSanKiemKe({ page, limit, condition: { dotKiemKeTaiSanPhongId: roomId } }));

/** The things of a room, each with its condition. All that are listed are recorded together. */
export default function DanhSachTaiSanKiemKe({ route: { params } }: ScreenProps<'DSTAISANKIEMKE'>) {
  const { _id, dotKiemKeTaiSanId, phong, soLuongTaiSanDaGiao: all } = params.data;
  // Maps a row's `_id` to the chosen condition code. A row that nobody touched has no entry, which
  // is how the code below tells a pick from a condition that was merely listed.
  const form = useFormState<Record<string, string>>();
  const picks = useFormValues(form);
  const conditions = useLoad(() => rowsOf(getListKiemKeTinhTrangSuDung()), []);
  // The rows wait for the conditions but still load when those fail. The person then sees the
  // things, with a notice to retry above them.
  const rows = usePagedList((page, limit) => fetchRows(_id, page, limit), [_id], { after: evenWithout(conditions) });

  const { save, isSaving } = useSaveForm({
    // `listed` is what the screen showed when send was pressed. It is compared with the stored
    // rows to notice what changed in between.
    send: async (listed: InventoryAssetRow[]) => {
      // The server's current list, not the screen's: it also holds picked rows that are no longer
      // shown, and the conditions as they are now.
      const stored = await loadWholeList((page, limit) => fetchRows(_id, page, limit));
      // Without a stored list to build on, nothing is sent.
      if (!canChange(stored)) return undefined;
      // Whoever counts the same room may have recorded another condition by now: only a pick takes its place.
      const isAsListed = (row: InventoryAssetRow) =>
        listed.some((one) => one._id === row._id && one.maTinhTrangSuDung === row.maTinhTrangSuDung);
      // Say a row was listed with A and is now stored with B. Unpicked, it is left out, so B
      // stays; picked as C, it is sent with C. A row that was neither listed nor picked is left
      // out too, as nobody here has seen it.
      const danhSachKiemKe = stored
        .filter((row) => picks[row._id] || isAsListed(row))
        .map((row) => checkOf(row, picks[row._id]));
      const answer = await putKiemKeTaiSan(dotKiemKeTaiSanId, { danhSachKiemKe });
      // An answer that reports failure gets its own message, with the server's text if there is
      // one. When there is no answer at all, no popup is opened here.
      const hasFailed = answer && !answer.status;
      if (hasFailed) popupOk(translate('tavlo:Notice_t'), answer.serverText || translate('tavlo:Da_co_loi_xay_ra'));
      return answer;
    },
    refresh: params.onRefresh,
    next: () => popupOk(translate('tavlo:Notice_t'), 'Kiểm kê thành công', leaveScreen),
  });
  // The set counts a row once even if it is both listed and picked. With 9 rows listed and a pick
  // for a tenth that has gone from the list, the question says 10. If the room's total is unknown,
  // the numbers are left out.
  const askToSend = (listed: InventoryAssetRow[]) => {
    // Further pages of the list may not have been loaded, or no longer be there after it was pulled down.
    const { size } = new Set([...listed.map(({ _id }) => _id), ...Object.keys(picks)]);
    popupCancel(
      translate('tavlo:Notice_t'),
      `Bạn có muốn kiểm kê tài sản${all === undefined ? '' : ` (${size} trên ${all})`}`,
      () => void save(listed),
    );
  };

  // Stays undefined until the conditions have loaded, and the rows then show no select.
  const options = conditions.data && choicesOf(conditions.data, 'tinhTrangSuDung', 'ma');
  return (
    <ScreenFrame
      title={translate('tavlo:Assets_check')}
      subTitle={phong?.ten}
      loading={isSaving}
      // Nothing can be recorded before the conditions are there to choose from.
      right={
        conditions.data &&
        rows.data && (
          <HeaderButton icon="send_2" label={translate('tavlo:Send')} onPress={() => askToSend(rows.data ?? [])} />
        )
      }
    >
      {conditions.hasFailed && <NotLoaded atEdge what="Tình trạng sử dụng" onRetry={conditions.reload} />}
      <PagedList
        list={rows}
        extraData={picks}
        renderItem={({ item }) => (
          <ItemTaiSanKiemKe
            item={item}
            listTinhTrang={options}
            picked={picks[item._id]}
            onChange={(code) => form.set(item._id, code)}
          />
        )}
      />
    </ScreenFrame>
  );
}

/**
 * An unpicked row passes undefined, so the default takes its stored condition and the entry says
 * that nothing changed. Picking the stored condition again gives the same entry. A row without any
 * condition, left unpicked, is sent as null and also counts as unchanged, because the comparison
 * comes before the null is put in.
 */
const checkOf = ({ _id, maTinhTrangSuDung }: InventoryAssetRow, picked = maTinhTrangSuDung): InventoryCheckEntry => ({
  _id,
  maTinhTrangSuDung: picked ?? null,
  giuNguyenHienTrang: picked === maTinhTrangSuDung,
});

/**
 * `picked` is undefined until the person chooses something for this row.
 */
type ItemProps = {
  item: InventoryAssetRow;
  listTinhTrang?: readonly OptionItem[];
  picked?: string;
  onChange: (code: string) => void;
};

/**
 * A pick goes before the listed condition, so a row that is drawn again after scrolling or
 * reloading still shows what was chosen. The code is made a string because the picks are kept as
 * strings and compared with the row's own code.
 */
const ItemTaiSanKiemKe = ({ item, listTinhTrang, picked, onChange }: ItemProps) => (
  <ListCard title={`${item.taiSan?.ten ?? ''}${item.maTaiSan ? ` (${item.maTaiSan})` : ''}`}>
    {listTinhTrang && (
      <SingleSelect
        marginBottom={0}
        label="Tình trạng hiện tại:"
        placeholder="Chọn tình trạng hiện tại"
        data={listTinhTrang}
        defaultValue={picked ?? item.maTinhTrangSuDung}
        onChangeValue={(code) => onChange(String(code))}
      />
    )}
  </ListCard>
);
