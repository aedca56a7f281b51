/** Both lists of answers in one; where they answer the same question, the first list wins. */
export function handleCheckUniq<Answer extends { idCauHoi: string }>(first: Answer[], second: Answer[] = []) {
  const answers = new Map(first.map((answer) => [answer.idCauHoi, answer]));
  for (const answer of second) {
    if (!answers.has(answer.idCauHoi)) answers.set(answer.idCauHoi, answer);
  }
  return [...answers.values()];
}
