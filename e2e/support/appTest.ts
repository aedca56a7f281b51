import { type App, type AppOptions, startApp } from './startApp';

type Options = AppOptions & {
  /** Who has signed in already. */
  as?: string;
};

/**
 * A test with an app of its own; those of one file run side by side. When one fails, dist/failures has a picture of
 * what the page showed.
 */
export function appTest(name: string, run: (app: App) => Promise<void>, { as, ...options }: Options = {}) {
  test.concurrent(name, async () => {
    const app = await startApp(options);
    try {
      if (as) await app.enter(as);
      await run(app);
    } catch (error) {
      await app.page.screenshot({ path: `dist/failures/${name.replace(/[^\p{L}\d]+/gu, '-')}.png` });
      throw error;
    } finally {
      await app.close();
    }
  });
}
