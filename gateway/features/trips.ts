import { ownTrainings } from '../data/trips';
import type { Call, Routes } from '../routes';
import { table } from '../table';
import { told } from './personnelRecords';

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
  [`PUT ${PATH}/:id`]: (call) => trainings[`PUT ${PATH}/:id`]!(waiting(call)),
};
