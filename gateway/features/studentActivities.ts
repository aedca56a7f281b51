/*
 * Hands out the owner's activities just as activitiesOf gives them.
 */
import { activitiesOf } from '../data/studentActivities';
import type { Routes } from '../routes';

export const routes: Routes = {
  'GET /tavlo/sv-hd-ctsv/my': ({ owner }) => activitiesOf(owner),
};
