import { API_ENDPOINTS } from '../endpoints';
import type { StudentActivity } from '../records/events';
import { asResult, get } from './helpers';

/** The student-affairs activities that the person takes part in. */
export const getSuKienMe = () => asResult<StudentActivity[]>(get(API_ENDPOINTS.SU_KIEN_ME));
