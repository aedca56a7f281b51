import { fullName } from '../data/people';
import { Answer, type Routes } from '../routes';

export const routes: Routes = {
  // The names stand beside the record, as in the identity provider's own claims.
  'GET /tavlo/user/me': ({ owner }) =>
    new Answer({
      family_name: owner.familyName,
      given_name: owner.givenName,
      preferred_username: owner.username,
      data: {
        _id: `user-${owner.username}`,
        ssoId: owner.ssoId,
        username: owner.username,
        email: `${owner.username}@vuxa.example`,
        fullname: fullName(owner),
      },
    }),
};
