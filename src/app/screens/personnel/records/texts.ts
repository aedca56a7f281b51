/*
 * Puts a date or a yes-or-no value into short text; null counts as no.
 */
import { type DateValue, formatDate } from '@/core/utils/dateText';

export const day = (date: DateValue) => formatDate(date, 'DD-MM-YYYY');

export const tick = (isSo?: boolean | null) => (isSo ? '✅' : '❌');
