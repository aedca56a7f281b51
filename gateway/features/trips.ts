import { ownTrainings } from '../data/trips';
import type { Call, Routes } from '../routes';
import { table } from '../table';
import { routes as records, told } from './personnelRecords';

const ALL = '/tcns/qua-trinh-cu-di-dao-tao-boi-duong/me';
const PATH = '/tcns/qua-trinh-cu-di-dao-tao-boi-duong/me/gui-duyet';

const trainings = table(
  PATH,
  (owner) =>
    owner.post?.isNew ? [] : ownTrainings(owner).map((training, i) => ({ ...training, _id: `own-training-${i + 1}` })),
  told,
);

/** The office looks at a request each time that it is sent. */
const waiting = (call: Call): Call => ({ ...call, body: { ...call.body, trangThaiDuyet: 'Chờ xử lý' } });

export const routes: Routes = {
  ...trainings,
  [`POST ${PATH}`]: (call) => trainings[`POST ${PATH}`]!(waiting(call)),
  // One on which the university sent the person can be sent for approval, too.
  [`PUT ${PATH}/:id`]: (call) =>
    trainings[`PUT ${PATH}/:id`]!(waiting(call)) ?? records[`PUT ${ALL}/:id`]!(waiting(call)),
  [`DELETE ${PATH}/:id`]: (call) => trainings[`DELETE ${PATH}/:id`]!(call) ?? records[`DELETE ${ALL}/:id`]!(call),
};
