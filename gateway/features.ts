import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import { compileRoutes, findRoute, type Call, type Routes } from './routes';

const folder = join(import.meta.dirname, 'features');

/** Every file in gateway/features answers for one feature. One that doesn't load takes none of the others with it. */
export async function loadFeatures() {
  const routes: Routes = {};
  for (const file of readdirSync(folder).filter((name) => /^[^.]+\.ts$/.test(name))) {
    try {
      const feature = (await import(pathToFileURL(join(folder, file)).href)) as { routes: Routes };
      for (const key of Object.keys(feature.routes)) {
        if (key in routes) console.error(`gateway/features/${file}: "${key}" has an answer in another file already`);
      }
      Object.assign(routes, feature.routes);
    } catch (error) {
      console.error(`gateway/features/${file} is left out: ${String(error)}`);
    }
  }
  const compiled = compileRoutes(routes);

  return async (method: string, path: string, call: Omit<Call, 'params'>): Promise<unknown> => {
    const route = findRoute(compiled, method, path);
    return route ? route.handle({ ...call, params: route.params }) : usualAnswer(method, path, call);
  };
}

/** The calls that no feature answered, for tests and for whoever is about to write the answer. */
export const unanswered = new Set<string>();

/**
 * A screen whose answers don't exist yet shows its empty state, and what it saves counts as saved.
 * It is said once, so that a misspelt path doesn't look like an empty list.
 */
function usualAnswer(method: string, path: string, { query, body }: Omit<Call, 'params'>) {
  const call = `${method} ${path}`;
  if (!unanswered.has(call)) console.log(`No file in gateway/features answers ${call}`);
  unanswered.add(call);
  if (method !== 'GET') return body;
  const paged = /\/page(able)?(\/|$)/.test(path) || 'page' in query || 'limit' in query;
  return paged ? { result: [], total: 0 } : [];
}
