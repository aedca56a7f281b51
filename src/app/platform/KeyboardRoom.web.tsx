// Browsers make room for the keyboard themselves.
export { Fragment as KeyboardRoom } from 'react';
