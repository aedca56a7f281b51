/** Both lists of answers in one; where they answer the same question, the first list wins. */
export function handleCheckUniq<Answer extends { idCauHoi: string }>(first: Answer[], second: Answer[] = []) {
  const answers = new Map(first.map((answer) => [answer.idCauHoi, answer]));
  for (const answer of second) {
    if (!answers.has(answer.idCauHoi)) answers.set(answer.idCauHoi, answer);
  }
  return [...answers.values()];
}

type Form<Question> = { danhSachKhoi?: { danhSachCauHoi?: Question[] }[] };

/** The questions of all blocks of a form. */
export const questionsOf = <Question>({ danhSachKhoi }: Form<Question>) =>
  (danhSachKhoi ?? []).flatMap(({ danhSachCauHoi }) => danhSachCauHoi ?? []);
