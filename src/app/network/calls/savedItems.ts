/*
 * Lists, adds and removes the items that a person keeps for later. The lists read from the
 * person's own endpoint, while adding and removing go to the shared base.
 */
import { API_ENDPOINTS } from '../endpoints';
import { MESSAGE_CODE } from '../http/messages';
import type { Page, PageQuery } from '../http/types';
import type { SavedItem, SavedKind } from '../records/savedItems';
import { asResult, del, get, path, post } from './helpers';

export const getDSXemSau = (query: PageQuery) => asResult<Page<SavedItem>>(get(API_ENDPOINTS.XEM_SAU_ME, query));

/**
 * The kind is nested under condition, not sent as a parameter of its own.
 */
export const getDSXemSauMany = (loaiThongTin: SavedKind) =>
  asResult<SavedItem[]>(get(`${API_ENDPOINTS.XEM_SAU_ME}/many`, { condition: { loaiThongTin } }));

/**
 * The item goes out without an _id; the answer is typed with one.
 */
export const saveItem = (item: Omit<SavedItem, '_id'>) =>
  asResult<SavedItem>(post(API_ENDPOINTS.XEM_SAU, item, MESSAGE_CODE.LUU));

export const deleteItemSaved = (id: string) => asResult(del(path`${API_ENDPOINTS.XEM_SAU}/${id}`, MESSAGE_CODE.BO_LUU));
