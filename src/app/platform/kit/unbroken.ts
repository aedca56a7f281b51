/** Keeps numbers on one line with what belongs to them: "2026 - 2027", "Học kỳ 1", "(20 điểm)". */
export const unbroken = (text: string) =>
  // A hyphen lets a line end behind it, even before a space that doesn't; the word joiner keeps it from that.
  text.replace(/học kỳ \d+|\d+(?: - \d+| điểm| giờ| tín chỉ)+/gi, (part) =>
    part.replaceAll(' ', '\u00A0').replaceAll('-', '-\u2060'),
  );
