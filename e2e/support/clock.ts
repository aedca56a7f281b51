/** A script that puts the clock of the engine which runs it so many milliseconds forward, or back. */
export const clockAhead = (milliseconds: number) => `
  Date = class extends Date {
    constructor(...parts) {
      super(...(parts.length ? parts : [Date.now()]));
    }
    static now() {
      return super.now() + ${milliseconds};
    }
  };
`;
