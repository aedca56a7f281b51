/**
 * An outside service whose client loads when it is first used, and not at all while `load` gives nothing.
 * No failure of the service reaches the app: the answer is then undefined.
 */
export function lateService<Client>(load: () => Promise<Client> | undefined) {
  let loading: Promise<Client> | undefined;
  return async <Answer>(action: (client: Client) => Answer): Promise<Awaited<Answer> | undefined> => {
    try {
      const client = await (loading ??= load());
      return client && (await action(client));
    } catch {
      return undefined;
    }
  };
}
