/*
 * Turns a record into titled sections of label and value rows. A tab's own `details` come first;
 * without them the rows are derived from its form fields, so that form and view share one
 * description.
 */
import { isEmpty } from '@/common/components/fields/rules';
import { EKieuDuLieu } from '@/core/constants/formFields';
import { numberText } from '@/core/utils/numbers';

import { type AnyRecord, fieldsOf, unlisted } from '../fields/description';
import { type Field, isBound } from '../fields/field';
import { day } from '../records/parts';
import type { Detail } from '../records/recordKind';
import type { ProfileTab } from './profileTab';

/** A long value stands below its label. */
type ProfileDetail = Detail & { multiLine?: boolean };

/**
 * Has no title when its rows come before the first heading.
 */
type Section = { title?: string; rows: ProfileDetail[] };

/** The rows that a tab shows of a record, under their headings. */
export function sectionsOf(tab: ProfileTab, record: AnyRecord): Section[] {
  const details = tab.details?.(record) ?? fieldsOf(tab, unlisted(record)).map((field) => detailOf(field, record));
  const sections: Section[] = [];
  // A row joins the latest heading: A, heading H, false, B gives an untitled section with A and a
  // section H with B.
  for (const detail of details) {
    // Conditional rows arrive as false.
    if (!detail) continue;
    if (detail.isHeading) sections.push({ title: detail.label, rows: [] });
    else if (sections.length) sections.at(-1)!.rows.push(detail);
    else sections.push({ rows: [detail] });
  }
  return sections;
}

function detailOf(field: Field, record: AnyRecord): ProfileDetail {
  if (!isBound(field)) return { label: field.label, isHeading: true };
  const { as, name, label = '' } = field;
  const held = record[name];
  // In numbers such as the weight, 0 stands for what was never measured.
  if (isEmpty(held) || held === 0) return { label, multiLine: as === 'area' };
  const text = String(held);
  // Dates and numbers are formatted from text; other kinds, choices included, show the held value
  // itself.
  const value = as === 'date' ? day(text) : as === 'number' ? numberText(text, field.kind ?? EKieuDuLieu.NUMBER) : text;
  return { label, value, multiLine: as === 'area' };
}
