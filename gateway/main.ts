import { parseArgs } from 'node:util';
import { PASSWORD, people } from './data/people';

const { values } = parseArgs({
  options: {
    port: { type: 'string', default: '4000' },
    'outside-port': { type: 'string', default: '0' },
    app: { type: 'string' },
    state: { type: 'string' },
    json: { type: 'boolean', default: false },
  },
});

// Started by a test: a run that breaks off must leave no gateway behind, nor one that is still starting.
process.on('disconnect', () => process.exit());

// The identity provider's package would warn about Node 20 at every start; it runs well there.
const { warn } = console;
console.warn = () => {};
const { startGateway } = await import('./server');
console.warn = warn;

const { address, outside } = await startGateway({
  port: Number(values.port),
  outsidePort: Number(values['outside-port']),
  app: values.app,
  stateFile: values.state,
});

const accounts = people.filter(({ about }) => about).map(({ username, about }) => ({ username, about }));
const facts = { address, outside, password: PASSWORD, people: accounts };
console.log(JSON.stringify(facts, null, values.json ? 0 : 2));

process.send?.(facts);
