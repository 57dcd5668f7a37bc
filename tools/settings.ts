import type { Connect, Plugin } from 'vite';

/** Gives the client its `settings.json`, as the web server of an installation does. */
export function settingsPlugin(settings: () => object | Promise<object>): Plugin {
  const install = ({ middlewares }: { middlewares: Connect.Server }) => {
    middlewares.use(async (request, response, next) => {
      if (!request.url?.split('?')[0].endsWith('/settings.json')) return next();
      response.setHeader('content-type', 'application/json');
      response.end(JSON.stringify(await settings()));
    });
  };
  return { name: 'settings', configureServer: install, configurePreviewServer: install };
}
