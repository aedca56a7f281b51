import type { PersonnelRecord } from '@/core/store/types';
import { rowsOf } from '@/network/calls/answers';
import { getDSCanBo } from '@/network/calls/staff';
import { getDSSinhVien } from '@/network/calls/studentLookups';
import type { Answer, ApiResult, Filter, Page, PageQuery } from '@/network/http/types';
import type { StudentRecord } from '@/network/records/lookups';

/** What a person search screen is opened with. It calls back once, and then leaves. */
export type PersonPickParams<Person = PersonnelRecord> = { getNhanSu: (person: Person) => void };

/** Those whom a field can name. */
export type People<Person> = {
  /** A page of those whose name holds the text; nothing after a failure. */
  withName: (text: string, page: number) => Promise<Person[] | undefined>;
  /** The one with exactly this value: null when there is none, nothing after a failure. */
  find: (field: keyof Person & string, value: string) => Promise<Person | null | undefined>;
};

export const PEOPLE_PER_PAGE = 20;

type Ask<Person> = (query: PageQuery) => Promise<ApiResult<Answer<Page<Person>>> | undefined>;

function people<Person>(ask: Ask<Person>, nameField: string, condition?: PageQuery['condition']): People<Person> {
  const pageOf = (filter: Filter, page = 1): Promise<Person[] | undefined> =>
    rowsOf(ask({ page, limit: PEOPLE_PER_PAGE, condition, filters: [filter] }));
  return {
    withName: (text, page) => pageOf({ field: nameField, values: [text], operator: 'contain' }, page),
    async find(field, value) {
      const found = await pageOf({ active: true, field, values: [value], operator: 'in' });
      return found && (found.find((person) => person[field] === value) ?? null);
    },
  };
}

/** Staff, each by their approved record, not by one that is still being checked. */
export const staff = people<PersonnelRecord>(getDSCanBo, 'hoTen', { trangThaiChinhSua: 'Duyệt - đang áp dụng' });

/** The records of students hold the whole name in one field. */
export const students = people<StudentRecord>(getDSSinhVien, 'ten');
