import { ownTrainings } from '../data/trips';
import type { Routes } from '../routes';
import { table } from '../table';
import { told } from './personnelRecords';

export const routes: Routes = table(
  '/tcns/qua-trinh-cu-di-dao-tao-boi-duong/me/gui-duyet',
  (owner) =>
    owner.post?.isNew ? [] : ownTrainings(owner).map((training, i) => ({ ...training, _id: `own-training-${i + 1}` })),
  (training, call) => ({ trangThaiDuyet: 'Chờ xử lý', ...told(training, call) }),
);
