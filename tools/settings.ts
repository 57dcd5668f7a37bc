import type { Connect, Plugin } from 'vite';

/** Gives the client what the web server of an installation gives: `settings.json`, and while one works the manifest. */
export function settingsPlugin(settings: () => Promise<object>): Plugin {
  const answer = (middlewares: Connect.Server, file: string, content: () => object | Promise<object>) =>
    middlewares.use(`/${file}`, async (_request, response) => {
      response.setHeader('content-type', 'application/json');
      response.end(JSON.stringify(await content()));
    });
  return {
    name: 'settings',
    configureServer({ middlewares }) {
      answer(middlewares, 'settings.json', settings);
      // Files go by their own names here.
      answer(middlewares, 'version.json', () => ({}));
    },
  };
}
