/*
 * Loads one period's declaration, spreads it over three tabs and saves it as a draft or sends it.
 * The tabs share one form, which is filled from the loaded record, and the kind of period decides
 * which tabs there are. Before a save the gateway is asked again, so that the typed values are
 * merged with what is stored now and an update isn't mistaken for a new declaration. `isNew`
 * travels with the record through all of this and finally picks between creating and updating.
 */
import { useState } from 'react';

import { useFormState } from '@/common/components/fields/formState';
import { InputNBForm } from '@/common/components/fields/InputNBForm';
import { Loaded } from '@/common/components/load/Loaded';
import { useLoad } from '@/common/components/load/useLoad';
import { usePerson } from '@/common/components/load/usePerson';
import { MenuComponent } from '@/common/components/modal/MenuComponent';
import { storedIn } from '@/common/components/save/storedIn';
import { useSaveForm } from '@/common/components/save/useSaveForm';
import { FormScroll } from '@/common/components/screen/FormScroll';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { TabbarLong } from '@/common/components/tabs/TabbarLong';
import { EnumLoaiKeKhai, ETrangThaiDuyetKeKhaiTaiSan } from '@/core/constants/staffReviews';
import { translate } from '@/core/i18n/translate';
import type { ScreenProps } from '@/core/navigation/screens';
import { popupCancel } from '@/core/utils/interaction';
import { recordIfAny, recordOf } from '@/network/calls/answers';
import { getDetailKeKhai, getInfoKeKhaiTaiSan, saveKhaiBao, saveNewKhaiBao } from '@/network/calls/assetDeclarations';
import { unlessRefused } from '@/network/http/refusals';
import type { AssetDeclaration, AssetDeclarationPeriod } from '@/network/records/assetDeclarations';

import { BienDongTaiSan } from './BienDongTaiSan';
import {
  type DeclarationValues,
  declarationWith,
  fetchPeriods,
  isChange,
  startValues,
  type TabProps,
} from './declaration';
import { MoTaVeTaiSan } from './MoTaVeTaiSan';
import { ThongTinChung } from './ThongTinChung';

declare module '@/core/navigation/screens' {
  // Adds this screen's parameters to the shared list, which is what types `params` below.
  interface ScreenParams {
    DETAILKEKHAI: {
      data: AssetDeclarationPeriod;
      /** Called once the declaration was saved or sent. */
      onRefresh?: () => void;
    };
  }
}

/** A person's declaration of assets and income in one period. */
export default function DetailKeKhai({ route: { params } }: ScreenProps<'DETAILKEKHAI'>) {
  const { data: period, onRefresh } = params;
  const person = usePerson();
  const form = useFormState<DeclarationValues>();
  const [tab, setTab] = useState(0);

  const load = useLoad(
    async () => {
      // In any state but `CHUA_KE_KHAI` a stored declaration is to be expected, and the request is
      // told so.
      const isBegun = period.trangThaiDuyet !== ETrangThaiDuyetKeKhaiTaiSan.CHUA_KE_KHAI;
      const found = await askForDeclaration(period, isBegun);
      // Filled as part of loading, so the inputs have their values when the tabs first appear.
      if (found) form.fill(startValues(found.declaration));
      return found;
    },
    [period, form],
    { after: person },
  );
  const opened = load.data;
  const { save, isSaving } = useSaveForm({
    edits: opened && {
      opened,
      // What the screen opened with may be out of date by the time of a save, so both the
      // declaration and the period are fetched afresh, side by side.
      stored: async () => {
        const [found, listed] = await Promise.all([
          unlessRefused(() => askForDeclaration(period), opened),
          unlessRefused(() => storedIn(fetchPeriods, period._id), period),
        ]);
        // The right to change comes from the fresh list, not from the period passed to the screen.
        // If either answer is missing, the result is empty too.
        return listed && found && { ...found, canChange: listed.chinhSua };
      },
      isNew: ({ isNew }) => isNew,
      // `isNew` isn't a form field. It is put among the values so that the merge can correct it,
      // from true to false, when a first try was stored after all.
      bodyOf: ({ isNew, declaration }) => ({ isNew, ...declarationWith(declaration) }),
      // Of what was added: how much it is, its worth, and where that comes from.
      together: [['soLuong', 'giaTri', 'giaiTrinh']],
      // Gives false while changes are allowed and the reason otherwise. A missing `canChange`
      // counts as closed.
      whyClosed: ({ canChange }) => !canChange && 'Bản kê khai đã được gửi từ trước, hoặc đợt kê khai đã kết thúc.',
    },
    send: async (isSent: boolean, _, merged) => {
      if (!load.data) return undefined;
      // A first try may have been stored although its answer got lost. Another new one would stand beside it.
      const { isNew, ...declaration } = merged({
        isNew: load.data.isNew,
        ...declarationWith(load.data.declaration, form.values()),
      });
      // `isNew` was split off above and stays out of the body. `gui` tells a sent declaration from
      // a draft.
      const body = { ...declaration, gui: isSent };
      if (!isNew) return saveKhaiBao(declaration._id ?? period._id, body, isSent);
      // A new declaration has no record yet, so it must name its period and its person.
      return saveNewKhaiBao({ ...body, dotKeKhaiId: period._id, thongTinNhanSuId: person.account?._id }, isSent);
    },
    refresh: onRefresh,
  });

  // Only sending asks for a confirmation; saving for later goes ahead at once.
  const askToSend = () =>
    popupCancel(translate('tavlo:Notice_t'), 'Bạn có chắc chắn muốn gửi bản kê khai này?', () => void save(true));

  const isSupplement = period.loai === EnumLoaiKeKhai.KE_KHAI_BO_SUNG;
  // Must match the order of the tabs below: a supplement has general, changes, description, so 1;
  // the others have general, assets, changes, so 2.
  const changesTab = isSupplement ? 1 : 2;
  const showFirst = (wrongField: string) => setTab(isChange(wrongField) ? changesTab : 1);
  // Both actions pass through `form.submit`, which calls `showFirst` instead when a field can't be
  // read. They stay disabled until something has loaded and while a save is under way.
  const actions = [
    { title: translate('tavlo:Send_now'), onPress: form.submit(askToSend, showFirst) },
    { title: translate('tavlo:Save_to_send_later'), onPress: form.submit(() => save(false), showFirst) },
  ].map((action) => ({ ...action, isDisabled: !load.data || isSaving }));

  // Locks the inputs and also takes the menu away, so a closed period can only be read.
  const isReadOnly = !period.chinhSua;
  const changes = {
    title: 'Biến động tài sản, thu thập, giải trình nguồn gốc của tài sản, thu nhập tăng thêm',
    page: <BienDongTaiSan form={form} isReadOnly={isReadOnly} />,
  };
  const assets = {
    title: 'Thông tin mô tả về tài sản',
    page: <MoTaVeTaiSan form={form} isReadOnly={isReadOnly} />,
  };
  const description = {
    title: 'Thông tin mô tả về tài sản, thu nhập tăng thêm',
    page: <MoTaBienDong form={form} isReadOnly={isReadOnly} />,
  };
  return (
    <ScreenFrame
      title={translate('tavlo:Asset_declaration')}
      right={!isReadOnly && <MenuComponent listFunction={actions} />}
      loading={isSaving}
    >
      <Loaded of={load}>
        {({ declaration }) => (
          <TabbarLong
            index={tab}
            onIndexChange={setTab}
            tabs={[
              { title: 'Thông tin chung', page: <ThongTinChung declaration={declaration} /> },
              ...(isSupplement ? [changes, description] : [assets, changes]),
            ]}
          />
        )}
      </Loaded>
    </ScreenFrame>
  );
}

type Found = {
  declaration: AssetDeclaration;
  /**
   * True when nothing is stored, in which case `declaration` only holds what a new one starts
   * with.
   */
  isNew: boolean;
  /** Asked for only before a save. */ canChange?: boolean;
};

/** What the person has declared so far, or else what a new declaration starts with. */
async function askForDeclaration({ _id }: AssetDeclarationPeriod, isKnown?: boolean): Promise<Found | undefined> {
  // Null means that nothing is stored, and only then is the starting content fetched. An undefined
  // answer gives undefined as a whole, so a failed lookup never passes for a new declaration.
  const stored = await recordIfAny(getDetailKeKhai(_id), isKnown);
  const declaration = stored === null ? await recordOf(getInfoKeKhaiTaiSan(_id)) : stored;
  return declaration ? { declaration, isNew: !stored } : undefined;
}

/** What a supplementary declaration says in place of its tables. */
const MoTaBienDong = ({ form, isReadOnly }: TabProps) => (
  <FormScroll style={{ paddingTop: 0 }}>
    <InputNBForm textArea control={form} name="moTaBienDong" isDisabled={isReadOnly} />
  </FormScroll>
);
