/*
 * Loads the proposal that is edited in place of the record and, once it is there, lets its fields
 * be typed into as one form spread over several tabs. A save sends the difference between the form
 * and what was last stored. Handing in goes on to another screen, after a save if something may
 * not be stored yet. The portrait goes through the same store as the fields, but has a saving
 * state of its own.
 */
import { useState } from 'react';

import { useFormState } from '@/common/components/fields/formState';
import { StandIn } from '@/common/components/load/StandIn';
import { useLoad } from '@/common/components/load/useLoad';
import { usePerson } from '@/common/components/load/usePerson';
import { MenuComponent } from '@/common/components/modal/MenuComponent';
import { useSaveForm } from '@/common/components/save/useSaveForm';
import { FailedView } from '@/common/components/screen/FailedView';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { TabbarLong } from '@/common/components/tabs/TabbarLong';
import { BaseButtonNB } from '@/core/button/BaseButtonNB';
import { translate } from '@/core/i18n/translate';
import { navigateScreen } from '@/core/navigation/navigation';
import { APP_SCREEN } from '@/core/navigation/screens';
import { popupCancel } from '@/core/utils/interaction';
import { openGallery } from '@/core/utils/photos';
import { WIDTH } from '@/core/utils/sizing';
import { recordIfAny } from '@/network/calls/answers';
import { getThongTinChinhSua } from '@/network/calls/personnel';
import type { ProfileEditProposal } from '@/network/records/staff';
import { HStack } from '@/platform/kit/Box';

import { changes, settled } from '../fields/description';
import { EditTab } from './EditTab';
import { Portrait } from './Portrait';
import { bodyOfProfile, profileTabs, startOfProfile, tabWithField } from './profileTabs';
import { general } from './tabs/general';
import { usePortrait } from './usePortrait';
import { useProposal } from './useProposal';

const title = translate('tavlo:HR_records');

/** The proposal that stands for the record until it is approved. */
export function EditMode({ onSent }: { onSent: () => void }) {
  // Awards and disciplines are kept with their owner's account id, too.
  const person = usePerson({ byId: true });
  // The answer has three outcomes: a proposal opens the editor, null means that there is none and
  // gets its own text with a retry, and as long as there is neither, StandIn takes the place. The
  // editor is mounted only with data, so its states can start from the loaded proposal.
  const proposal = useLoad(() => recordIfAny(getThongTinChinhSua()), [], { after: person });
  if (proposal.data) return <Editor loaded={proposal.data} onSent={onSent} />;
  return (
    <ScreenFrame title={title} loading={proposal.isRefreshing}>
      {proposal.data === null ? (
        <FailedView text="Chưa có bản chỉnh sửa nào để cập nhật" onRetry={() => void proposal.reload()} />
      ) : (
        <StandIn for={proposal} />
      )}
    </ScreenFrame>
  );
}

function Editor({ loaded, onSent }: { loaded: ProfileEditProposal; onSent: () => void }) {
  const { proposal, isInDoubt, store } = useProposal(loaded);
  // Made once, because the same object is the form's first content, the baseline for settled() and
  // a prop of the memoised content of the tabs, which a new object on each render would draw
  // again.
  const [start] = useState(() => startOfProfile(loaded));
  const portrait = usePortrait(store);
  const form = useFormState(start);
  const [index, setIndex] = useState(0);

  // The body as last stored. It starts from the same conversion that bodyNow() uses, so the
  // conversion itself doesn't count as a change.
  const [saved, setSaved] = useState(() => bodyOfProfile(start));
  const bodyNow = () => bodyOfProfile(settled(form.values(), start));
  const hasTyped = () => Object.keys(changes(saved, bodyNow())).length > 0;

  const { save, isSaving } = useSaveForm({
    // What is handed in has the portrait that is still on its way.
    check: (isHandedIn: boolean) => !isHandedIn || portrait.isSettled(),
    // The body is taken once, before the wait, so whatever the form holds beyond it afterwards
    // still counts as changed. After a failure the baseline stays, and the next save sends the
    // same changes again. The flag travels in the result because next decides by it.
    send: async (isHandedIn) => {
      const body = bodyNow();
      const status = await store(changes(saved, body));
      if (status) setSaved(body);
      return { status, isHandedIn };
    },
    next: ({ isHandedIn }) => isHandedIn && handIn(),
  });
  // Returns a function, which suits onPress, while askToSend calls it at once. If a field is
  // refused, the tab with the first such field comes to the front.
  const submit = (isHandedIn: boolean) =>
    form.submit(
      () => save(isHandedIn),
      (first) => setIndex(tabWithField(first, form.values())),
    );

  // Stores nothing itself. askToSend calls it directly if nothing is in doubt, on its way or
  // typed. Otherwise it runs as the step after the save.
  const handIn = () => navigateScreen(APP_SCREEN.GUIBANCHINHSUA, { proposalId: proposal._id ?? '', onSent });
  const askToSend = () =>
    popupCancel(translate('tavlo:Notice_t'), 'Bạn có chắc chắn muốn gửi bản yêu cầu chỉnh sửa này?', () =>
      isInDoubt || portrait.isSaving || hasTyped() ? submit(true)() : handIn(),
    );

  // Both actions stand in the menu and at the foot of the tabs, and both are disabled while the
  // form is being saved.
  const now = { title: translate('tavlo:Send_now'), isDisabled: isSaving, onPress: askToSend };
  const later = { title: translate('tavlo:Save_to_send_later'), isDisabled: isSaving, onPress: submit(false) };
  const foot = (
    <HStack justifyContent="space-between">
      <BaseButtonNB variant="outline" width={WIDTH(165)} {...later} />
      <BaseButtonNB width={WIDTH(165)} {...now} />
    </HStack>
  );

  return (
    <ScreenFrame title={title} right={<MenuComponent listFunction={[now, later]} />} loading={isSaving}>
      <TabbarLong
        index={index}
        onIndexChange={setIndex}
        tabs={profileTabs.map((tab) => ({
          title: tab.title,
          page: (
            <EditTab tab={tab} form={form} start={start} proposalId={proposal._id} foot={foot}>
              {tab === general && (
                <Portrait
                  record={proposal}
                  isBusy={portrait.isSaving}
                  onChange={() => void openGallery(portrait.change)}
                />
              )}
            </EditTab>
          ),
        }))}
      />
    </ScreenFrame>
  );
}
