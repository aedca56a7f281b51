import { parseArgs } from 'node:util';
import { PASSWORD, people } from './people';
import { startGateway } from './server';

const { values } = parseArgs({
  options: {
    port: { type: 'string', default: '4000' },
    'outside-port': { type: 'string', default: '0' },
    app: { type: 'string' },
    state: { type: 'string' },
    json: { type: 'boolean', default: false },
  },
});

const { address, outside } = await startGateway({
  port: Number(values.port),
  outsidePort: Number(values['outside-port']),
  app: values.app,
  stateFile: values.state,
});

if (values.json) console.log(JSON.stringify({ gateway: address, outside }));
else {
  console.log(`Stand-in gateway: ${address}\nMật khẩu của mọi tài khoản: ${PASSWORD}`);
  for (const { username, about } of people) console.log(`  ${username}  ${about}`);
}
