import { fullName } from '../data/people';
import { Answer, type Routes } from '../routes';

export const routes: Routes = {
  // The names stand beside the record, as in the identity provider's own claims. A parent is told of the parent.
  'GET /tavlo/user/me': ({ person }) =>
    new Answer({
      family_name: person.familyName,
      given_name: person.givenName,
      preferred_username: person.username,
      data: {
        _id: `user-${person.username}`,
        ssoId: person.ssoId,
        username: person.username,
        email: `${person.username}@vuxa.example`,
        fullname: fullName(person),
      },
    }),
};
