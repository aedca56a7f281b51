/*
 * Draws the two grid kinds as a list of rows, each with its own choice among the same columns.
 * `Grid` frames the whole and repeats the `Row` component it is given; a row binds itself to the
 * form under its own id. The rows are gathered into a single answer only on sending, by
 * `ConvertKhaoSat`.
 */
import type { ComponentType } from 'react';

import type { SurveyChoice } from '@/network/records/surveys';
import { CheckboxGroup } from '@/platform/kit/Checkbox';
import { RadioGroup } from '@/platform/kit/Radio';

import { optionsOf, readable } from './choices';
import { QuestionFrame } from './QuestionFrame';
import { type QuestionProps, useAnswer } from './useAnswer';

/**
 * Here `index` is the row's place in the grid, as `Grid` sets it after spreading the question's
 * props.
 */
type RowProps = QuestionProps & { row: SurveyChoice };

export const GridSingleChoice = (props: QuestionProps) =>
  !!props.data.noiDungCauHoi && <Grid {...props} Row={SubItemSingleGrid} />;

export const GridMultipleChoice = (props: QuestionProps) => <Grid {...props} Row={SubItemGrid} />;

/** Each row is a question of its own: it carries the star and the message. */
const Grid = ({ Row, ...props }: QuestionProps & { Row: ComponentType<RowProps> }) => (
  <QuestionFrame data={{ noiDungCauHoi: props.data.noiDungCauHoi }} index={props.index}>
    {props.data.luaChonHang?.map((row, index) => (
      <Row key={row._id} {...props} row={row} index={index} />
    ))}
  </QuestionFrame>
);

/**
 * The row's text stands in as the question text, while `batBuoc` comes from the grid: a required
 * grid needs an answer in each row.
 */
function SubItemSingleGrid({ row, index, ...props }: RowProps) {
  const { data, disabled } = props;
  // `idHang` becomes the field's key and part of its value. Choosing c1 in row r2 stores the
  // question's id with idHang r2 and idCot c1, leaving other rows alone.
  const { answer, error, give } = useAnswer({ ...props, idHang: row._id });
  return (
    <QuestionFrame table data={{ noiDungCauHoi: row.noiDung, batBuoc: data.batBuoc }} index={index} error={error}>
      <RadioGroup
        choices={readable(optionsOf(data.luaChonCot), disabled, [answer.idCot])}
        value={answer.idCot}
        onChange={(idCot) => give({ idCot })}
      />
    </QuestionFrame>
  );
}

/**
 * Holds all ticked columns of the row in `listCot`; on sending, c1 and c2 become two cells. With
 * every tick removed the list is empty, which a required row reports as missing.
 */
function SubItemGrid({ row, index, ...props }: RowProps) {
  const { data, disabled } = props;
  const { answer, error, give } = useAnswer({ ...props, idHang: row._id });
  return (
    <QuestionFrame table data={{ noiDungCauHoi: row.noiDung, batBuoc: data.batBuoc }} index={index} error={error}>
      <CheckboxGroup
        choices={readable(optionsOf(data.luaChonCot), disabled, answer.listCot)}
        values={answer.listCot ?? []}
        onChange={(listCot) => give({ listCot })}
      />
    </QuestionFrame>
  );
}
