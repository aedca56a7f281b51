import type { EventSurveyKind, SurveyResponse, SurveyRound } from '@/network/records/surveys';
import { collection } from '../collections';
import { inDays } from '../dates';
import { eventWith } from './events';
import { isNewcomer } from './people';
import { semester } from './semesters';
import { type KeptAnswer, pastAnswers } from './surveyForms';

export const roundOf = (ago: number) => `round-${semester(ago).code}`;

/** The survey of a semester's last weeks. */
export const serviceSurvey = (ago: number) =>
  ({
    _id: roundOf(ago),
    ten: `Khảo sát dịch vụ ${semester(ago).name}`,
    idKhaoSat: 'form-services',
    thoiGianBatDau: inDays(semester(ago).start + 50, 8),
    thoiGianKetThuc: inDays(semester(ago).start + 100, 17),
  }) satisfies SurveyRound;

export const eventSurvey = (eventId: string, kind: EventSurveyKind) => `${eventId} ${kind}`;

/** Kept as sent: with null for a question that the app couldn't ask. */
export type Kept<Response extends SurveyResponse = SurveyResponse> = Omit<Response, 'danhSachTraLoi'> & {
  danhSachTraLoi?: (KeptAnswer | null)[];
};

/** What people answered, by the survey's round, or by the event and which of its surveys it is. */
export const surveyAnswers = collection((owner): Record<string, Kept> => {
  if (isNewcomer(owner)) return {};
  const given = (formId: string, day: number) => ({
    danhSachTraLoi: pastAnswers(formId, owner.username),
    updatedAt: inDays(day, 20),
  });
  const { forms, id, ends } = eventWith('event-safety');
  return {
    ...(owner.study && { [roundOf(1)]: given('form-services', semester(1).start + 90) }),
    ...Object.fromEntries(
      Object.entries(forms).map(([kind, form]) => [eventSurvey(id, kind as EventSurveyKind), given(form, ends[0])]),
    ),
  };
});
