import { native } from './native.ts'

interface LoadOptions {
  /** Hears how many bytes have come. */
  progress?: (bytes: number) => void
}

/** Gets one JSON file by its address. */
export type JsonHandler = (
  url: string,
  options: LoadOptions,
  done: (error?: unknown, content?: unknown) => void,
) => void

/** One download for each file. */
export const loadJson: JsonHandler = (url, { progress }, done) => {
  native
    .download(url, progress)
    .then<unknown>(bytes => JSON.parse(new TextDecoder().decode(bytes)))
    .then(content => done(undefined, content), done)
}

/** How the engine's JSON files are fetched. */
export const downloader = { json: loadJson }

/** A JSON file among the game's resources, by its path without the ending. */
export function jsonAt(path: string): Promise<unknown> {
  return new Promise((resolve, reject) => {
    const url = `${import.meta.env.BASE_URL}resources/${path}.json`
    downloader.json(url, {}, (error, content) => (error ? reject(error) : resolve(content)))
  })
}
