import { gzipSync } from 'node:zlib'
import * as tables from '../assets/data/db/index.ts'

/** The config bundle "data/db": every table as JSON, packed with gzip. */
export function packDb(): Uint8Array<ArrayBuffer> {
  return new Uint8Array(gzipSync(JSON.stringify(tables), { level: 9 }))
}
