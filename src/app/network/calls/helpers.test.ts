/*
 * Checks that `path` leaves the endpoint and fixed text untouched while it encodes the values put
 * between them.
 */
import { API_ENDPOINTS } from '../endpoints';
import { path } from './helpers';

// An endpoint that ends in a slash gives a double one before `65f`, and none is added before `7`.
// Colons in times survive, while `/`, `?`, `=` and `#` in a value are encoded.
test.each([
  ['a survey', path`${API_ENDPOINTS.GET_KHAO_SAT_BY_ID}/${'65f'}`, '/sotay/khaosat-v2//65f'],
  ['a class to leave', path`${API_ENDPOINTS.DEL_LOP_DAY}${7}`, '/sotay/lop/giang-vien/leave/7'],
  [
    'a range of times',
    path`${API_ENDPOINTS.LICH_SV_FROM_TO}/${'2024-05-01T00:00:00.000Z'}/to/${'2024-05-31T16:59:59.999Z'}`,
    `${API_ENDPOINTS.LICH_SV_FROM_TO}/2024-05-01T00:00:00.000Z/to/2024-05-31T16:59:59.999Z`,
  ],
  [
    'a scanned code that reaches further',
    path`${API_ENDPOINTS.TAI_SAN_VAT_TU}/qr/${'../x?y=1#z'}`,
    `${API_ENDPOINTS.TAI_SAN_VAT_TU}/qr/..%2Fx%3Fy%3D1%23z`,
  ],
  ['a role', path`${API_ENDPOINTS.TAI_SAN_VAT_TU}/${'Sinh viên'}`, `${API_ENDPOINTS.TAI_SAN_VAT_TU}/Sinh%20vi%C3%AAn`],
])('the path of %s keeps its slashes and its values apart', (_, written, expected) => {
  expect(written).toBe(expected);
});
