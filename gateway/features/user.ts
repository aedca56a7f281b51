import { fullName } from '../people';
import { Answer, type Call, type Routes } from '../routes';

const record = ({ person, owner }: Call) => ({
  _id: `user-${owner.username}`,
  ssoId: owner.ssoId,
  username: owner.username,
  email: `${owner.username}@vuxa.example`,
  fullname: fullName(owner),
  systemRole: person.portals.includes('cong-can-bo') ? 'NhanVien' : 'SinhVien',
});

export const routes: Routes = {
  // The names stand beside the record, as in the identity provider's own claims.
  'GET /tavlo/user/me': (call) =>
    new Answer({
      family_name: call.owner.familyName,
      given_name: call.owner.givenName,
      preferred_username: call.owner.username,
      data: record(call),
    }),
  'PUT /notification/one-signal/user': () => ({}),
  'DELETE /notification/one-signal/user': () => ({}),
};
