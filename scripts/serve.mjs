/**
 * Says where the game runs as soon as it has the players, and ends it well, so that the next start needs no wait.
 * @param {import('vite').ViteDevServer | import('vite').PreviewServer} server that listens
 * @param {(address: string) => string} describe
 */
export async function serve(server, describe) {
  // Vite itself sees to SIGTERM. A terminal sends Ctrl+C twice, once through npm, so a second one must not cut this short.
  for (const signal of ['SIGINT', 'SIGHUP']) {
    process.on(signal, async () => {
      setTimeout(() => process.exit(1), 3000).unref()
      await server.close()
      process.exit()
    })
  }
  /** @type {import('../server/plugin.ts').LocalServerApi | undefined} */
  const localServer = server.config.plugins.find(({ name }) => name === 'local-server')?.api
  await localServer?.claimed()
  // Ctrl+C may have come first.
  if (server.httpServer?.listening) console.log(describe(server.resolvedUrls?.local[0] ?? ''))
}
