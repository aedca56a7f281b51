/*
 * Picks the component for a question by its `loai` and passes the props on unchanged, which works
 * because the components in the table all take `QuestionProps`.
 */
import type { ComponentType } from 'react';

import { EQUESTION_TYPE } from '@/core/constants/surveys';

import { MultipleChoice, NumbericRange, SingleChoice } from './choices';
import { GridMultipleChoice, GridSingleChoice } from './grids';
import { TextQuestion, TextShortQuestion, UploadFileKS } from './texts';
import type { QuestionProps } from './useAnswer';

/**
 * DropdownMenu has no entry, so it isn't drawn; `startOf` still keeps an earlier answer to it.
 * `Partial` makes the compiler treat a lookup as possibly undefined.
 */
const renderers: Partial<Record<string, ComponentType<QuestionProps>>> = {
  [EQUESTION_TYPE.SingleChoice]: SingleChoice,
  [EQUESTION_TYPE.MultipleChoice]: MultipleChoice,
  [EQUESTION_TYPE.GridSingleChoice]: GridSingleChoice,
  [EQUESTION_TYPE.GridMultipleChoice]: GridMultipleChoice,
  [EQUESTION_TYPE.NumbericRange]: NumbericRange,
  [EQUESTION_TYPE.Text]: TextQuestion,
  [EQUESTION_TYPE.RENDER_INPUT]: TextShortQuestion,
  [EQUESTION_TYPE.UploadFile]: UploadFileKS,
};

/** A question of any kind. One that the app doesn't know isn't drawn. */
export function RenderItemServey(props: QuestionProps) {
  const Renderer = renderers[props.data.loai ?? ''];
  return Renderer && <Renderer {...props} />;
}
