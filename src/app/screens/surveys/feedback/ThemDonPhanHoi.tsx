/*
 * Shows a form for sending feedback: a topic, a description and, if wanted, a photo. The topics
 * are loaded when the screen opens and listed behind the fixed entry `other`, which needs no
 * answer from the gateway. A press on the button takes the values through `form.submit` to `ask`,
 * which asks for confirmation and then calls `save`. That deals with the files first and hands
 * their results to `send`, so the feedback can carry the photo's URL. The route's `onRefresh` and
 * the move to the history are left to `useSaveForm`.
 */
import { StyleSheet } from 'react-native';

import { Card } from '@/common/components/cards/Card';
import { useFormState, useFormValue } from '@/common/components/fields/formState';
import { InputNBForm } from '@/common/components/fields/InputNBForm';
import { SingleSelectForm } from '@/common/components/fields/SingleSelectForm';
import { useLoad } from '@/common/components/load/useLoad';
import { sendOnce } from '@/common/components/save/sendOnce';
import { useSaveForm } from '@/common/components/save/useSaveForm';
import { FormScroll } from '@/common/components/screen/FormScroll';
import { HeaderButton } from '@/common/components/screen/HeaderButton';
import { NotLoaded } from '@/common/components/screen/NotLoaded';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { MixPanelEvent, trackEvent } from '@/core/analytics/analytics';
import { BaseButtonNB } from '@/core/button/BaseButtonNB';
import { ELoaiPhanHoi } from '@/core/constants/surveys';
import { translate } from '@/core/i18n/translate';
import { navigateScreen, replaceScreen } from '@/core/navigation/navigation';
import { APP_SCREEN, type ScreenProps } from '@/core/navigation/screens';
import { popupCancel } from '@/core/utils/interaction';
import { HEIGHT } from '@/core/utils/sizing';
import { rowsOf } from '@/network/calls/answers';
import { getLinhVucPhanHoi, getPhanHoi, guiPhanHoi } from '@/network/calls/feedback';
import { MESSAGE_CODE } from '@/network/http/messages';
import type { FeedbackTopic } from '@/network/records/feedback';
import type { LocalFile } from '@/network/records/files';

import { ImportImage } from './ImportImage';

declare module '@/core/navigation/screens' {
  interface ScreenParams {
    THEMDONPHANHOI: {
      /** Called once the feedback was sent. */
      onRefresh?: () => void;
    };
  }
}

/**
 * `chuDe` holds the whole topic, not its id, because `send` reads `maDonVi` from it and compares
 * it with `other`.
 */
type Feedback = { chuDe: FeedbackTopic; Motachude: string; noiDung: string; dinhKem: LocalFile[] };

/** Whatever has no topic goes to the office for students. */
const other: FeedbackTopic = { maDonVi: 'PSV1' };

/** Feedback to one of the university's units, with a photo if need be. */
export default function ThemDonPhanHoi({ route: { params } }: ScreenProps<'THEMDONPHANHOI'>) {
  const form = useFormState<Feedback>();
  // Neither the loading nor a failure blocks the form: the select is disabled while the topics
  // load, and after a failure it still offers `other`, with a retry below it.
  const topics = useLoad(() => rowsOf(getLinhVucPhanHoi()), []);
  // Compared by identity, so a loaded topic with the same `maDonVi` still counts as an ordinary
  // one. The form must therefore give back the very object that the select was given. With nothing
  // chosen the value is undefined and the extra field stays hidden.
  const isOther = useFormValue(form, 'chuDe') === other;

  const { save, isSaving } = useSaveForm({
    // Without a photo `dinhKem` is undefined and becomes an empty list; `photo` in `send` is then
    // undefined, and so is `urlPhanAnh`.
    files: ({ dinhKem = [] }: Partial<Feedback>) => ({ dinhKem }),
    send: async ({ chuDe = other, Motachude, noiDung = '' }, { dinhKem: [photo] }) => {
      // `content` names the fields by which this feedback is looked for in `history` when its
      // answer was lost. `loaiPhanHoi` isn't among them: it is the same for whatever is sent from
      // here and tells nothing apart.
      const result = await sendOnce(
        {
          noiDungPhanHoi: noiDung,
          // It may have been typed before another topic was chosen.
          tieuDe: chuDe === other ? Motachude : undefined,
          maDonVi: chuDe.maDonVi ?? '',
          loaiPhanHoi: ELoaiPhanHoi.KHAC,
          urlPhanAnh: photo?.url,
        },
        {
          send: guiPhanHoi,
          history: getPhanHoi,
          content: ['noiDungPhanHoi', 'tieuDe', 'maDonVi', 'urlPhanAnh'],
          message: MESSAGE_CODE.THEM_MOI,
        },
      );
      // Built on success too, but used only on failure. A result without `msg` gives a text that
      // ends in a pair of empty quotes.
      const errors = `User submit failed with message: ${JSON.stringify(result?.msg ?? '')}`;
      // A missing result counts as a failure, like one with a falsy `status`. If `sendOnce`
      // throws, nothing is tracked.
      trackEvent(MixPanelEvent.GUI_PHAN_HOI, result?.status ? undefined : { errors });
      return result;
    },
    refresh: params.onRefresh,
    // Replaces the form instead of opening the history on top of it, so that going back doesn't
    // lead to feedback that was already sent.
    next: () => replaceScreen(APP_SCREEN.PHANHOI),
  });
  // Nothing is saved before the popup is confirmed. `void` drops the promise, as the popup's
  // callback has no use for it.
  const ask = (feedback: Partial<Feedback>) =>
    popupCancel(translate('tavlo:Notice_t'), translate('tavlo:Want_to_send_response'), () => void save(feedback));

  // `isSaving` marks both the frame and the button as busy. The select lists `other` first: two
  // loaded topics make three entries, a failed load leaves one.
  return (
    <ScreenFrame
      title={translate('tavlo:Add_feedback')}
      loading={isSaving}
      right={
        <HeaderButton icon="task_square" label="Lịch sử phản hồi" onPress={() => navigateScreen(APP_SCREEN.PHANHOI)} />
      }
    >
      <FormScroll style={styles.page}>
        <Card>
          <SingleSelectForm
            required
            control={form}
            name="chuDe"
            marginBottom={0}
            label={translate('tavlo:Chu_de')}
            placeholder={translate(topics.isLoading ? 'tavlo:Loading' : 'tavlo:Select_topic')}
            isDisabled={topics.isLoading}
            data={[
              { label: translate('tavlo:Other'), value: other },
              ...(topics.data ?? []).map((topic) => ({ label: topic.tenLinhVuc ?? '', value: topic })),
            ]}
          />
          {topics.hasFailed && <NotLoaded what={translate('tavlo:Chu_de')} onRetry={topics.reload} />}
        </Card>
        <Card>
          {isOther && (
            <InputNBForm required control={form} name="Motachude" label={translate('tavlo:Noi_dung_chu_de')} />
          )}
          <InputNBForm required textArea control={form} name="noiDung" label={translate('tavlo:Mo_ta_chi_tiet')} />
          <ImportImage control={form} name="dinhKem" />
        </Card>
        <BaseButtonNB
          marginTop={0}
          title={translate('tavlo:Send_feedback')}
          isLoading={isSaving}
          onPress={form.submit(ask)}
        />
      </FormScroll>
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({ page: { gap: HEIGHT(16), paddingTop: HEIGHT(16) } });
