/*
 * Draws a centred title with up to two parts below it: the status and period of a survey, and a
 * sub title under a dividing line. The caller's flags decide which parts show, and a missing title
 * gives way to a translated text. A sub title that is a string goes through WrittenText, while an
 * element is drawn as it was handed in.
 */
import type { ReactElement, Ref } from 'react';
import { StyleSheet, type Text as NativeText, View } from 'react-native';

import { translate } from '@/core/i18n/translate';
import { ThemeResources } from '@/core/theme/resources';
import { HEIGHT, WIDTH } from '@/core/utils/sizing';
import type { SurveyRound } from '@/network/records/surveys';
import { Badge } from '@/platform/kit/Badge';
import { Divider } from '@/platform/kit/Divider';
import { Heading } from '@/platform/kit/Text';

import { PeriodText } from '../cards/PeriodText';
import { surveyStatus } from '../cards/surveyStatus';
import { WrittenText } from './WrittenText';

type Props = {
  title?: string;
  /**
   * Handed straight to the Heading, so it stays unset while visible is false.
   */
  titleRef?: Ref<NativeText>;
  subTitle?: string | ReactElement;
  /**
   * Counts as true when left out; false removes the whole head, with its box and padding.
   */
  visible?: boolean;
  /** Above a text that is read at length: a larger title. */
  isArticle?: boolean;
  /** The evaluation of one lesson has no line below its title. */
  isTietHoc?: boolean;
  /** Adds whether the person has answered, and from when to when one can. */
  isKhaoSat?: boolean;
  /**
   * Shows only together with isKhaoSat. The three fields are all that is asked for, so a caller
   * needn't hold a whole survey round.
   */
  record?: Pick<SurveyRound, 'daLam' | 'thoiGianBatDau' | 'thoiGianKetThuc'>;
};

/** The head of an article, a notice or a survey. */
export function HeaderDetail(props: Props) {
  const { title, titleRef, subTitle, visible = true, isArticle = false } = props;
  const { isTietHoc = false, isKhaoSat = false, record } = props;
  // No hook is called in this component, so it may return early here. A hook that is added later
  // has to stand above this line.
  if (!visible) return null;
  // Worked out for articles and notices too, where record is missing. The badge reads scheme and
  // text without a check, so surveyStatus must return an object for undefined as well.
  const status = surveyStatus(record?.daLam);
  return (
    <View style={styles.box}>
      <Heading selectable ref={titleRef} fontSize={isArticle ? 'xl' : 'md'} color="black" style={styles.title}>
        {title || translate('tavlo:Chua_cap_nhat')}
      </Heading>
      {isKhaoSat && (
        <>
          <View style={styles.status}>
            <Badge scheme={status.scheme}>{status.text}</Badge>
          </View>
          <View style={styles.period}>
            <PeriodText period={record} />
          </View>
        </>
      )}
      {!isTietHoc && subTitle && (
        <>
          <Divider style={styles.divider} />
          {typeof subTitle === 'string' ? <WrittenText style={styles.subTitle}>{subTitle}</WrittenText> : subTitle}
        </>
      )}
    </View>
  );
}

/**
 * The box centres its children, which would shrink them to their content; status, period and
 * subTitle stretch themselves back to the full width. Theme parts are spread last, so their keys
 * win over equal ones above them.
 */
const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    padding: WIDTH(16),
    backgroundColor: ThemeResources.colors.white,
    ...ThemeResources.themes.shadowOffset,
  },
  title: { textAlign: 'center' },
  status: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    justifyContent: 'center',
    paddingVertical: HEIGHT(12),
    ...ThemeResources.themes.borderBottomDefault,
  },
  period: { alignSelf: 'stretch', marginTop: HEIGHT(12) },
  divider: { width: '100%', marginVertical: HEIGHT(16) },
  subTitle: {
    alignSelf: 'stretch',
    color: ThemeResources.colors.grayText,
    fontSize: 13,
    lineHeight: 20,
    textAlign: 'justify',
  },
});
