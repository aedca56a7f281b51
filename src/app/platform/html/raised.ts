const signs = '0123456789+-=()abcdefghijklmnoprstuvwxyzABDEGHIJKLMNOPRTUW';
const raised = {
  sup: mapOf('⁰¹²³⁴⁵⁶⁷⁸⁹⁺⁻⁼⁽⁾ᵃᵇᶜᵈᵉᶠᵍʰⁱʲᵏˡᵐⁿᵒᵖʳˢᵗᵘᵛʷˣʸᶻᴬᴮᴰᴱᴳᴴᴵᴶᴷᴸᴹᴺᴼᴾᴿᵀᵁᵂ'),
  sub: mapOf('₀₁₂₃₄₅₆₇₈₉₊₋₌₍₎ₐ   ₑ  ₕᵢⱼₖₗₘₙₒₚᵣₛₜᵤᵥ ₓ  '),
};

function mapOf(letters: string) {
  return new Map(
    Array.from(letters, (letter, i): [string, string] => [signs[i]!, letter]).filter(([, to]) => to !== ' '),
  );
}

const term = String.raw`(?:\d+(?:[.,]\d+)?[a-zα-ω]*|[a-zα-ω]+)`;
/** "1,5", "n/2" or "−λt", but not the "3/h" of "m³/h". */
const power = new RegExp(String.raw`^(?!\d+/[a-z])[-+−–]?${term}(?:[-+−–/·]${term})*(?=[\s.,;:]*$)`);
/** What a power stands at. After a word, the same signs are the mark of a footnote. */
const base = /(\d|(?<![A-Za-zÀ-ỹ])[A-Za-zα-ω])\)*$/;
const needsNoBrackets = /^([-+−–]?[\d.,]+|.)$/;

/**
 * Phones can't raise a part of a line, so that 10⁹ would read "109": these signs stand high or low by themselves. A power
 * with other signs stands behind "^". There is nothing for any other text.
 */
export function lift(text: string, how: 'sup' | 'sub', before: string) {
  const whole = signsOf(text, how);
  if (whole) return whole;
  const isPower = how === 'sup' && power.test(text) && base.test(before);
  // Else the number of "m³/h" or "37⁰C".
  const lifted = text.replace(
    isPower ? power : /^\d+(?=\D*$)/,
    (part) => signsOf(part, how) ?? (needsNoBrackets.test(part) ? `^${part}` : `^(${part})`),
  );
  return lifted === text ? undefined : lifted;
}

function signsOf(text: string, how: 'sup' | 'sub') {
  const letters = Array.from(text, (letter) =>
    /\s/.test(letter) ? letter : raised[how].get(letter.replace(/[−–]/, '-')),
  );
  return letters.includes(undefined) ? undefined : letters.join('');
}
