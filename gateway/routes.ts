import type { Person } from './data/people';

type Method = 'GET' | 'POST' | 'PUT' | 'DELETE';

export type Fields = Record<string, unknown>;

export type Call = {
  /** Who signed in. */
  person: Person;
  /** Whose data is asked for: the child that a parent has chosen, else the person. */
  owner: Person;
  /** The ":name" pieces of the path. */
  params: Record<string, string>;
  /** JSON values are parsed, "name[0]" entries gathered into a list. */
  query: Fields;
  /** The JSON body, or the `file` of an upload. */
  body: Fields;
  /** The gateway's own address, for links to files. */
  origin: string;
};

/**
 * What a feature answers, by method and path. The value a handler gives goes out as {"data": value};
 * nothing at all means "not found", and a file goes out as it is. For anything else there is `Answer`.
 */
export type Routes = Record<`${Method} /${string}`, (call: Call) => unknown>;

/** A whole answer, for the few calls that don't wrap their payload or that refuse something. */
export class Answer {
  constructor(
    readonly body: unknown,
    readonly status = 200,
  ) {}
}

export const refuse = (message: string, status = 400) => new Answer({ message }, status);

type Route = { method: string; pattern: RegExp; handle: Routes[`GET /`] };

export function compileRoutes(routes: Routes): Route[] {
  return Object.entries(routes).map(([key, handle]) => {
    const [method = '', path = ''] = key.split(' ');
    const pattern = path.replace(/[.*+?^${}()|[\]\\]/g, '\\$&').replace(/:(\w+)/g, '(?<$1>[^/]*)');
    return { method, pattern: new RegExp(`^${pattern}$`), handle };
  });
}

export function findRoute(routes: Route[], method: string, path: string) {
  for (const route of routes) {
    const match = route.method === method && route.pattern.exec(path);
    if (match) return { handle: route.handle, params: decodeAll(match.groups) };
  }
  return undefined;
}

const decodeAll = (groups: Record<string, string> = {}) =>
  Object.fromEntries(Object.entries(groups).map(([name, value]) => [name, decodeURIComponent(value)]));
