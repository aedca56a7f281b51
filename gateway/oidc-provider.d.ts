// What the stand-in uses of the package, which brings no types of its own.
declare module 'oidc-provider' {
  import type { IncomingMessage, ServerResponse } from 'node:http';

  // The provider's own context is much wider; code that needs another field has to declare it here
  // first.
  export type Context = {
    body: unknown;
    type: string;
    oidc: {
      params: Record<string, string | undefined>;
      /**
       * Both lookups may give undefined, for someone not signed in or a client without a grant, so
       * callers must handle that.
       */
      session: { accountId?: string; grantIdFor(clientId: string): string | undefined };
      client: { clientId: string };
      result?: Record<string, Record<string, string> | undefined>;
    };
  };

  type Token = { accountId: string };
  type Grant = { addOIDCScope(scope: string): void; save(): Promise<string> };

  export class Provider {
    /**
     * A plain object type lets a misspelt setting pass the type check.
     */
    constructor(issuer: string, configuration: object);
    callback(): (request: IncomingMessage, response: ServerResponse) => Promise<void>;
    interactionDetails(
      request: IncomingMessage,
      response: ServerResponse,
    ): Promise<{ prompt: { name: string }; session?: { accountId?: string } }>;
    interactionFinished(request: IncomingMessage, response: ServerResponse, result: object): Promise<void>;
    /**
     * The event's name picks the overload, and with it the type of the listener's second argument.
     */
    on(event: 'authorization.success', listener: (context: Context, answer: Record<string, string>) => void): void;
    on(event: 'server_error', listener: (context: Context, error: Error) => void): void;
    AccessToken: { find(token: string): Promise<Token | undefined> };
    Grant: {
      /**
       * Grant is a type above and a class here: `new` makes one, and `save` gives the id that
       * `find` takes later.
       */
      new (fields: { accountId?: string; clientId: string }): Grant;
      find(id: string): Promise<Grant | undefined>;
    };
  }

  export namespace interactionPolicy {
    class Check {
      /**
       * The prompt is shown when the function returns true.
       */
      constructor(reason: string, description: string, check: (context: Context) => boolean);
    }
    class Prompt {
      constructor(settings: { name: string; requestable: boolean }, ...checks: Check[]);
    }
    function base(): {
      get(name: string): { checks: { remove(reason: string): void } };
      add(prompt: Prompt): void;
    };
  }
}
