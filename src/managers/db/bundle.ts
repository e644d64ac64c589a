import { gunzipSync } from 'fflate'
import type { TableName, Tables } from '#model/db.ts'
import { tableNames } from './tableNames.ts'

export type BundleFault = 'absent' | 'packed' | 'text' | 'tables'

const messages: Record<BundleFault, string> = {
  absent: 'The config bundle was not loaded',
  packed: 'The config bundle is cut short or not packed as it should be',
  text: 'The config bundle is damaged',
  tables: 'The config bundle lacks tables',
}

/** Why the config tables can't be read; without them there is no game. */
export class BundleError extends Error {
  readonly fault: BundleFault

  constructor(fault: BundleFault, detail = '') {
    super(detail ? `${messages[fault]}: ${detail}` : messages[fault])
    this.name = 'BundleError'
    this.fault = fault
  }
}

/** Unpacks the gzip stream and reads the tables in it. */
export function readBundle(packed: Uint8Array | undefined): Tables {
  if (!packed) throw new BundleError('absent')
  const text = attempt('packed', () => new TextDecoder().decode(gunzipSync(streamOf(packed))))
  const tables = attempt('text', () => JSON.parse(text))
  if (!isBundle(tables)) throw new BundleError('tables', missing(tables).join(', '))
  return tables
}

/** A bundle kept as a text has one character for each byte: the second of the stream, 0x8b, takes two bytes in UTF-8. */
function streamOf(packed: Uint8Array): Uint8Array {
  const isText = packed[1] === 0xc2
  return isText ? Uint8Array.from(new TextDecoder().decode(packed), letter => letter.charCodeAt(0)) : packed
}

function attempt<T>(fault: BundleFault, work: () => T): T {
  try {
    return work()
  } catch (cause) {
    throw new BundleError(fault, cause instanceof Error ? cause.message : '')
  }
}

function isBundle(value: unknown): value is Tables {
  return missing(value).length === 0
}

function missing(value: unknown): TableName[] {
  const held = new Map(Object.entries(value ?? {}))
  return tableNames.filter(name => typeof held.get(name) !== 'object' || !held.get(name))
}
