import { EditTries } from './edits';

type Trip = { diaDiem?: string | null; chiPhi?: number; files?: string[] };

const LOST = { status: false, isUnanswered: true };
const REFUSED = { status: false };
const SAVED = { status: true };

const opened: Trip = { chiPhi: 5 };
const edits = { opened, bodyOf: (trip: Trip) => trip };

it('takes back what unanswered tries may have stored, until a save succeeds', () => {
  const tries = new EditTries<Trip, Trip>();
  const first = { chiPhi: 5, diaDiem: 'Huế', files: ['sai.pdf'] };
  expect(tries.next(edits, opened, first)).toEqual(first);
  tries.end(LOST);

  // A refusal says nothing of the try before it. Somebody else has changed the costs meanwhile.
  const taken = { chiPhi: 7, diaDiem: null, files: null };
  expect(tries.next(edits, { ...first, chiPhi: 7 }, opened)).toEqual(taken);
  tries.end(REFUSED);
  expect(tries.next(edits, { ...first, chiPhi: 7 }, opened)).toEqual(taken);
  tries.end(LOST);

  // Neither seems to have arrived, but they may still be on their way.
  expect(tries.next(edits, { chiPhi: 7 }, { ...opened, diaDiem: 'Vinh' })).toEqual({ ...taken, diaDiem: 'Vinh' });
  expect(tries.isInDoubt).toBe(true);
  tries.end(SAVED);
  expect(tries.isInDoubt).toBe(false);

  // What was saved counts as opened from then on.
  expect(tries.next(edits, { chiPhi: 7, diaDiem: 'Vinh' }, opened)).toEqual({ chiPhi: 7, diaDiem: null });
  // Also where the gateway refuses to tell what is stored by now. The costs stay as others left them.
  expect(tries.next(edits, opened, { ...opened, diaDiem: 'Huế' })).toEqual({ chiPhi: 7, diaDiem: 'Huế' });
});
