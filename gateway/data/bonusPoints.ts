import { sum } from '@/core/utils/numbers';
import type { BonusPoint } from '@/network/records/bonusPoints';
import { shared } from '../collections';
import { inDays } from '../dates';
import { chance, oneOf } from './chance';
import { allClasses } from './classes';
import type { Person } from './people';

type Given = BonusPoint & { classId: string };

const reasons = ['Phát biểu xây dựng bài', 'Chữa bài tập trên bảng', 'Nộp sớm bài tập lớn', undefined];

/** A few students don't have an account yet, and can't be given any points. */
export const hasAccount = ({ username, about }: Person) => !!about || chance(`${username} account`) > 0.03;

/** The bonus points of all classes; in the running ones about every sixth student has some. */
export const bonusPoints = shared(() =>
  allClasses()
    .filter(({ ago }) => ago === 0)
    .flatMap(({ id, students }) =>
      students
        .filter(hasAccount)
        .map(({ ssoId }) => ({ ssoId, key: `${id} ${ssoId} bonus` }))
        .filter(({ key }) => chance(key) < 1 / 6)
        .map(({ ssoId, key }): Given => ({
          _id: key.replaceAll(' ', '-'),
          classId: id,
          sinhVienSsoId: ssoId,
          diemCong: oneOf([0.5, 1, 2], `${key} points`),
          chuThich: oneOf(reasons, `${key} reason`),
          updatedAt: inDays(-5, 9, 40),
        })),
    ),
);

export function bonusOf(classId: string, ssoId: string) {
  const given = bonusPoints().filter((point) => point.classId === classId && point.sinhVienSsoId === ssoId);
  return given.length ? sum(given.map(({ diemCong = 0 }) => diemCong)) : undefined;
}
