/*
 * Shows one piece of feedback that arrives complete in the route's parameters, so nothing is
 * loaded here. The question comes first, then either a link to the request it is about or its
 * attachment, and last the answer with the name of whoever wrote it. `loaiPhanHoi` decides between
 * link and attachment, which never show together. The title, question and answer share `TextView`,
 * so a change there alters all three.
 */
import { StyleSheet } from 'react-native';

import { Card } from '@/common/components/cards/Card';
import { WrittenText } from '@/common/components/html/WrittenText';
import { BoxHSNS } from '@/common/components/rows/BoxHSNS';
import { PageScroll } from '@/common/components/screen/PageScroll';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { ELoaiPhanHoi } from '@/core/constants/surveys';
import { translate } from '@/core/i18n/translate';
import { navigateScreen } from '@/core/navigation/navigation';
import { APP_SCREEN, type ScreenProps } from '@/core/navigation/screens';
import { formatDate } from '@/core/utils/dateText';
import { fileNameOf } from '@/core/utils/files';
import { popupOk } from '@/core/utils/interaction';
import { showLink } from '@/core/utils/showLink';
import { HEIGHT } from '@/core/utils/sizing';
import type { FeedbackItem } from '@/network/records/feedback';
import { Link, Text } from '@/platform/kit/Text';

declare module '@/core/navigation/screens' {
  interface ScreenParams {
    /**
     * The record is passed whole, so the screen shows it as it was when the screen was opened.
     */
    THONGTINPHANHOI: { item: FeedbackItem };
  }
}

/** A piece of feedback with its answer. */
export default function ThongTinPhanHoi({ route: { params } }: ScreenProps<'THONGTINPHANHOI'>) {
  // The fields about the reply stay together in `answer`; those about the question are taken out
  // by name.
  const { tieuDe, noiDungPhanHoi, thoiGianHoi, loaiPhanHoi, idDonDVMC, urlPhanAnh, ...answer } = params.item;
  // Whatever isn't `KHAC` counts as being about a request, also a record without `loaiPhanHoi`.
  // Such a record gets the link to the details, and its `urlPhanAnh` isn't shown.
  const isAboutRequest = loaiPhanHoi !== ELoaiPhanHoi.KHAC;
  // The answer depends on `daTraLoiPhanHoi`, not on its text, while the respondent's name depends
  // on itself alone and can show before there is an answer.
  return (
    <ScreenFrame title={translate('tavlo:Info_feedback')}>
      <PageScroll>
        <TextView title="TIÊU ĐỀ" content={tieuDe?.trim()} />
        <TextView
          title={translate('tavlo:Question_val').toUpperCase()}
          content={noiDungPhanHoi?.trim()}
          thoiGian={thoiGianHoi}
        />
        {isAboutRequest && <DetailLinkView idDonDVMC={idDonDVMC} />}
        {!isAboutRequest && urlPhanAnh && <AttachmentView url={urlPhanAnh} />}
        {answer.daTraLoiPhanHoi && (
          <TextView
            title={translate('tavlo:Answer').toUpperCase()}
            content={answer.noiDungTraLoiPhanHoi}
            thoiGian={answer.thoiGianTraLoi}
          />
        )}
        {!!answer.tenChuyenVien && (
          <Text fontSize="xs" italic color="blue.600" style={styles.right}>
            {translate('tavlo:Respondent', { user: answer.tenChuyenVien })}
          </Text>
        )}
      </PageScroll>
    </ScreenFrame>
  );
}

type TextViewProps = { title: string; content?: string; thoiGian?: string };

/**
 * The titled box is drawn even when `content` is missing, so the sections keep their places. Only
 * the line with the time is left out when there is none.
 */
const TextView = ({ title, content, thoiGian }: TextViewProps) => (
  <BoxHSNS title={title} customeStyle={styles.section}>
    <Card style={styles.text}>
      <WrittenText color="black">{content}</WrittenText>
      {thoiGian && (
        <Text fontSize="xs" color="gray.500" style={styles.right}>
          {formatDate(thoiGian)}
        </Text>
      )}
    </Card>
  </BoxHSNS>
);

/**
 * The link shows whether or not there is an id; that is checked only on the press, so that
 * somebody is told why nothing opens.
 */
function DetailLinkView({ idDonDVMC }: Pick<FeedbackItem, 'idDonDVMC'>) {
  const open = () => {
    // The next screen gets a record that holds nothing but `_id`, so it can't count on other
    // fields of the request from here.
    if (idDonDVMC) navigateScreen(APP_SCREEN.CACBUOCKHAIBAO, { banGhiDon: { _id: idDonDVMC } });
    else popupOk(translate('tavlo:Notice_t'), translate('tavlo:Doc_not_found'));
  };
  return (
    <Link style={[styles.right, styles.link]} onPress={open}>
      {translate('tavlo:See_details')}
    </Link>
  );
}

/**
 * Only the file's name is shown, cut to one line, while the press hands the full `url` to
 * `showLink`.
 */
const AttachmentView = ({ url }: { url: string }) => (
  <Card style={styles.attachment}>
    <Text fontWeight="500">{translate('tavlo:Attachments')}</Text>
    <Link numberOfLines={1} style={styles.link} onPress={() => showLink(url)}>
      {fileNameOf(url)}
    </Link>
  </Card>
);

/**
 * In `text`, `space-between` matters only while the content is lower than `minHeight`: it then
 * pushes the time to the bottom of the card. With longer content the `gap` alone keeps them apart.
 */
const styles = StyleSheet.create({
  section: { marginBottom: 0 },
  text: { minHeight: HEIGHT(100), justifyContent: 'space-between', gap: 12 },
  attachment: { paddingBottom: 4 },
  // High enough for a finger.
  link: { paddingVertical: 10 },
  right: { textAlign: 'right' },
});
