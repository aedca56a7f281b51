import { send } from '../../../gateway/send';

/** The address that phone bundles for tests are built with. */
const GATEWAY = 'https://gateway.test';

export type Ask = typeof send;

/** The phone's way to the network, which ends at the gateway. */
export const networkTo =
  (gateway: string, onForeign: (error: Error) => void): Ask =>
  async (address, question) => {
    const real = address.replace(GATEWAY, gateway);
    if (real.startsWith(gateway)) return send(real, question);
    const error = new Error(`Nobody but the gateway should be asked, not ${address}`);
    onForeign(error);
    throw error;
  };
