const speaker = 'M6 15H4a1 1 0 0 1-1-1v-4a1 1 0 0 1 1-1h2l3.5-4.5A.8.8 0 0 1 11 5v14a.8.8 0 0 1-1.5.5z';
const tray = 'M3 13h4.5l1.5 3h6l1.5-3H21v5a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2z';
const purse = 'M5 7h14a2 2 0 0 1 2 2v9a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2V9a2 2 0 0 1 2-2z';
const clasp = 'M21 10h-3.5a1.5 1.5 0 0 0 0 3H21';

/** Pictograms that the line icons lack, on the same 24 units. A part is path data or the name of another pictogram. */
export const ownDrawings: Record<string, string[]> = {
  'square-frame': ['M7 3h10a4 4 0 0 1 4 4v10a4 4 0 0 1-4 4H7a4 4 0 0 1-4-4V7a4 4 0 0 1 4-4z'],
  'circle-frame': ['circle'],
  'barcode-lines': ['M3.5 5v14', 'M7.75 5v10', 'M12 5v10', 'M16.25 5v10', 'M20.5 5v14'],
  broom: ['M20.5 3.5L13 11', 'M9.5 8.5l6 6c-.8 3.3-3 5.5-6.5 6.5L3 15c3.5-1 5.7-3.2 6.5-6.5z', 'M6.5 18.5l2.5-3'],
  chain: ['M9.5 8H7a4 4 0 0 0 0 8h2.5', 'M14.5 8H17a4 4 0 0 1 0 8h-2.5', 'M8.5 12h7'],
  'chain-upright': ['M8 9.5V7a4 4 0 0 1 8 0v2.5', 'M8 14.5V17a4 4 0 0 0 8 0v-2.5', 'M12 8.5v7'],
  'circle-leaving-arrow': ['M12.5 4A8.5 8.5 0 1 0 20 11.5', 'M12 12l9-9', 'M15.5 3H21v5.5'],
  'cloud-sunny': [
    'M9 20h8.5a3.5 3.5 0 0 0 .8-6.9 5.3 5.3 0 0 0-10.2-.8A3.9 3.9 0 0 0 9 20z',
    'M5.6 11.2a4 4 0 0 1 6.3-4.5',
    'M9 3v.5',
    'M3 9h.5',
    'M4.7 4.7l.4 .4',
  ],
  earbud: ['M11 4a4 4 0 0 1 4 4v10.5a1.5 1.5 0 0 1-3 0V12h-1a4 4 0 0 1 0-8z'],
  'fountain-pen': ['M12 3l6.5 7-2.5 8H8l-2.5-8z', 'M12 4v7', 'M12 11a1.5 1.5 0 1 0 0 3 1.5 1.5 0 0 0 0-3z', 'M8 21h8'],
  'grid-equal': [
    'M5 4h4a1 1 0 0 1 1 1v4a1 1 0 0 1-1 1H5a1 1 0 0 1-1-1V5a1 1 0 0 1 1-1z',
    'M15 4h4a1 1 0 0 1 1 1v4a1 1 0 0 1-1 1h-4a1 1 0 0 1-1-1V5a1 1 0 0 1 1-1z',
    'M5 14h4a1 1 0 0 1 1 1v4a1 1 0 0 1-1 1H5a1 1 0 0 1-1-1v-4a1 1 0 0 1 1-1z',
    'M14 15.5h6',
    'M14 18.5h6',
  ],
  'home-plain': ['M5 12H3l9-9 9 9h-2', 'M5 12v7a2 2 0 0 0 2 2h10a2 2 0 0 0 2-2v-7'],
  knob: [
    'M12 7a5 5 0 1 0 0 10 5 5 0 0 0 0-10z',
    'M12 7v2.5',
    'M12 3v.01',
    'M18.36 5.64v.01',
    'M21 12v.01',
    'M18.36 18.36v.01',
    'M12 21v.01',
    'M5.64 18.36v.01',
    'M3 12v.01',
    'M5.64 5.64v.01',
  ],
  'message-empty': ['M18 4a3 3 0 0 1 3 3v8a3 3 0 0 1-3 3h-5l-5 3v-3H6a3 3 0 0 1-3-3V7a3 3 0 0 1 3-3z'],
  'nested-vs': ['M3 8l9 13 9-13', 'M6.5 8l5.5 8L17.5 8', 'M9.9 8l2.1 3 2.1-3', 'M12 3v3'],
  'phone-minus': ['phone', 'M15 6h6'],
  purse: [purse, clasp],
  'purse-open': [purse, clasp, 'M4 7.3l9.8-4.1a1.5 1.5 0 0 1 2 .8L17 7'],
  'rings-linked': ['M3 12a5.5 5.5 0 1 0 11 0 5.5 5.5 0 1 0-11 0', 'M10 12a5.5 5.5 0 1 0 11 0 5.5 5.5 0 1 0-11 0'],
  'sound-bars': ['M4 10v4', 'M8 6.5v11', 'M12 3v18', 'M16 7.5v9', 'M20 10v4'],
  steps: [
    'M9 20V5a1 1 0 0 1 1-1h4a1 1 0 0 1 1 1v15',
    'M9 10H4a1 1 0 0 0-1 1v8a1 1 0 0 0 1 1h16a1 1 0 0 0 1-1v-4a1 1 0 0 0-1-1h-5',
  ],
  tray: [tray, 'M3.5 13L6 5.5A2 2 0 0 1 8 4h8a2 2 0 0 1 2 1.5l2.5 7.5'],
  'tray-down': [tray, 'M12 3v8', 'M9 8.5l3 3 3-3'],
  'tray-up': [tray, 'M12 11.5V3', 'M9 6l3-3 3 3'],
  'volume-dash': [speaker, 'M15.5 12H21'],
  'volume-plus': [speaker, 'M15 12h6', 'M18 9v6'],
  'wallet-body': ['M17 8V5a1 1 0 0 0-1-1H6a2 2 0 0 0 0 4h12a1 1 0 0 1 1 1v10a1 1 0 0 1-1 1H6a2 2 0 0 1-2-2V6'],
  'wallet-plain': [
    'M5 5h14a2 2 0 0 1 2 2v10a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2V7a2 2 0 0 1 2-2z',
    'M21 9.5h-4.5a2.5 2.5 0 0 0 0 5H21',
  ],
};
