import type { OptionItem } from '@/core/constants/options';
import { translate } from '@/core/i18n/translate';
import { LoadingComponent } from '@/core/loading/LoadingComponent';
import { HEIGHT } from '@/core/utils/sizing';
import { Box, type BoxProps } from '@/platform/kit/Box';

import { SingleSelect } from '../fields/SingleSelect';

type Props<Value> = BoxProps & {
  data?: readonly { label: string; value: Value }[];
  /** Isn't told of the choice that shows at the start. */
  onChange?: (value: Value) => void;
  label?: string;
  /** What is chosen, for screen readers, where neither label nor placeholder says it. */
  name?: string;
  placeholder?: string;
  emptyText?: string;
  /** The first choice, unless there is another. */
  defaultValue?: Value;
  loading?: boolean;
};

/** One choice above a list that it filters. */
export function ViewFilterNB<Value = OptionItem['value']>(props: Props<Value>) {
  const { data = [], onChange, placeholder = translate('tavlo:Select'), emptyText, defaultValue, ...others } = props;
  const { loading = false, label, name, ...box } = others;
  return (
    <Box width="100%" marginBottom={HEIGHT(12)} {...box}>
      <SingleSelect
        label={label}
        name={name}
        marginBottom={0}
        data={data}
        defaultValue={defaultValue || data[0]?.value}
        placeholder={placeholder}
        emptyText={emptyText}
        onChangeValue={onChange}
      />
      {loading && <LoadingComponent size="small" />}
    </Box>
  );
}
