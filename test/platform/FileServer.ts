/*
 * Serves files from a temporary folder over HTTP and can cut chosen ones short, while writeFiles
 * fills such a folder. The address is empty until start has finished, and stop also deletes the
 * folder. A path is recorded before its file is looked up, so requests that end in 404 count as
 * asked.
 */
import { mkdirSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import { createServer } from 'node:http'
import type { AddressInfo } from 'node:net'
import { tmpdir } from 'node:os'
import { dirname, join } from 'node:path'

/** Serves a folder of its own over real HTTP. */
export class FileServer {
  readonly folder = mkdtempSync(join(tmpdir(), 'files-'))
  /** Paths in the order in which they were asked for. */
  readonly asked: string[] = []
  /** Files that break off half-way. */
  readonly broken = new Set<string>()
  address = ''
  readonly #http = createServer(({ url = '' }, response) => {
    const path = decodeURIComponent(url.split('?', 1)[0] ?? '')
    this.asked.push(path)
    let bytes: Uint8Array
    try {
      bytes = readFileSync(join(this.folder, path))
    } catch {
      response.writeHead(404).end()
      return
    }
    response.writeHead(200, { 'Content-Length': bytes.length, Connection: 'close' })
    // The header promises the full length, yet the connection is destroyed after half: of 10 bytes
    // 5 are sent, so the client sees a broken transfer.
    if (this.broken.has(path)) response.write(bytes.subarray(0, bytes.length / 2), () => response.destroy())
    else response.end(bytes)
  })

  async start(): Promise<void> {
    // Port 0 lets the system pick a free port, which is known only once the server listens.
    await new Promise<void>(done => this.#http.listen(0, '127.0.0.1', done))
    this.address = `http://127.0.0.1:${(this.#http.address() as AddressInfo).port}`
  }

  async stop(): Promise<void> {
    // Closing waits for open connections, so they are cut first.
    this.#http.closeAllConnections()
    await new Promise(done => this.#http.close(done))
    rmSync(this.folder, { recursive: true, force: true })
  }
}

/** Writes files, by their paths below a folder. */
export function writeFiles(folder: string, files: Readonly<Record<string, string | Uint8Array>>): void {
  for (const [path, content] of Object.entries(files)) {
    const file = join(folder, path)
    mkdirSync(dirname(file), { recursive: true })
    writeFileSync(file, content)
  }
}
