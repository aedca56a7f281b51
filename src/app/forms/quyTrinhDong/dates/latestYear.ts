/** Requests and research are planned ahead: in December somebody asks for a pause from January. */
export const latestYear = () => new Date().getFullYear() + 10;
