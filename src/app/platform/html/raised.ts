const signs = '0123456789+-=()abcdefghijklmnoprstuvwxyz';
const raised = {
  sup: mapOf('⁰¹²³⁴⁵⁶⁷⁸⁹⁺⁻⁼⁽⁾ᵃᵇᶜᵈᵉᶠᵍʰⁱʲᵏˡᵐⁿᵒᵖʳˢᵗᵘᵛʷˣʸᶻ'),
  sub: mapOf('₀₁₂₃₄₅₆₇₈₉₊₋₌₍₎ₐ   ₑ  ₕᵢⱼₖₗₘₙₒₚᵣₛₜᵤᵥ ₓ  '),
};

function mapOf(letters: string) {
  return new Map(
    Array.from(letters, (letter, i): [string, string] => [signs[i]!, letter]).filter(([, to]) => to !== ' '),
  );
}

/**
 * Phones can't raise a part of a line, so that 10⁹ would read "109": these signs stand high or low by themselves. There
 * is nothing for a text with other letters.
 */
export function lift(text: string, how: 'sup' | 'sub') {
  const letters = Array.from(text, (letter) =>
    /\s/.test(letter) ? letter : raised[how].get(letter === '−' ? '-' : letter),
  );
  return letters.includes(undefined) ? undefined : letters.join('');
}
