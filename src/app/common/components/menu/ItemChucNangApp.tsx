import type { Account } from '@/core/store/types';

import { FunctionRow, type FunctionRowProps } from './FunctionRow';
import { type MenuFunctionItem, openFunction } from './functionScreens';

type Props = Omit<FunctionRowProps, 'colorIcon'> & { account?: Account | null; item?: MenuFunctionItem };

/** A function row that opens the screen of its title. */
export const ItemChucNangApp = ({ account, item, ...row }: Props) => (
  <FunctionRow {...row} onPress={() => openFunction({ title: row.content, item, account })} />
);
