// Some browsers remember that an import has failed, and never ask for that file again, nor for any that imports it.
// So the file is fetched by hand and imported under an address of its own.

const RETRY_DELAY_MS = 1000
const IMPORT = /\b(from|import)(\s*\(?\s*)(["'`])(\.{0,2}\/[^"'`]+)\3/g

/** Address of a file that has failed -> that of its copy. There is one copy, so that all importers share the module. */
const copies = new Map<string, Promise<string>>()

/** Runs a dynamic import of one of the game's own files. If that fails, it is tried once more after a moment. */
export async function importWithRetry<Module>(load: () => Promise<Module>): Promise<Module> {
  try {
    return await load()
  } catch (error) {
    // browsers that remember the failure name the file
    const [address] = /https?:\/\/\S+/.exec(error instanceof TypeError ? error.message : '') ?? []
    if (!address || new URL(address).origin !== new URL(import.meta.url).origin) throw error
    const copy = await copyOf(address).catch(async () => {
      await new Promise(resolve => setTimeout(resolve, RETRY_DELAY_MS))
      return copyOf(address)
    })
    return import(/* @vite-ignore */ copy)
  }
}

function copyOf(address: string, importers: readonly string[] = []): Promise<string> {
  if (importers.includes(address)) return Promise.reject(new Error(`${address} is imported in a circle`))
  const copy = copies.get(address) ?? fetchCopy(address, [...importers, address])
  copies.set(address, copy)
  copy.catch(() => copies.delete(address))
  return copy
}

async function fetchCopy(address: string, importers: readonly string[]): Promise<string> {
  const answer = await fetch(address)
  if (!answer.ok) throw new Error(`${address}: status ${answer.status}`)
  const source = await answer.text()
  const targets = new Map<string, string>()
  for (const [, , gap = '', , path = ''] of source.matchAll(IMPORT)) {
    const target = new URL(path, address).href
    const isDynamic = gap.includes('(')
    const loads = isDynamic || (await import(/* @vite-ignore */ target).then(Boolean, () => false))
    targets.set(path, loads ? target : await copyOf(target, importers))
  }
  const code = source.replace(IMPORT, (_, word, gap, quote, path) => word + gap + quote + targets.get(path) + quote)
  return URL.createObjectURL(new Blob([code], { type: 'text/javascript' }))
}
