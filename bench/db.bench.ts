/*
 * Compares the bare inflating and parsing of a large config bundle with the game's own way of
 * loading it. The bundle is made once, before the rounds.
 */
import { gzipSync } from 'node:zlib'
import { gunzipSync } from 'fflate'
import * as tables from '#db/index.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Bench } from '#src/dev/contract.ts'

const MEGABYTES = 24

/** The tables with more and more items, until the bundle's text has its full size. */
function largeBundle(): Uint8Array {
  const items: Record<string, object> = { ...tables.itemsDB }
  const samples = Object.values(tables.itemsDB)
  const bytes = (value: object) => Buffer.byteLength(JSON.stringify(value))
  // The bytes still lacking, divided by the mean size of an item.
  const count = Math.ceil((MEGABYTES * 1e6 - bytes(tables)) / (bytes(samples) / samples.length))
  // The samples repeat in turn, with ids from 1000000 upwards and differing icon names.
  for (let i = 0; i < count; i++)
    items[1e6 + i] = { ...samples[i % samples.length], id: 1e6 + i, icon: `Item_${i * 7}` }
  return gzipSync(JSON.stringify({ ...tables, itemsDB: items }))
}

const packed = largeBundle()

function time(what: string, work: () => void) {
  const start = performance.now()
  work()
  return { what, value: performance.now() - start, unit: 'ms' }
}

export default {
  name: `config bundle of ${MEGABYTES} MB`,
  rounds: 9,
  run: () => [
    time('inflate and parse', () => JSON.parse(new TextDecoder().decode(gunzipSync(packed)))),
    time('tables ready', () => {
      // Reset in each round, because the round before has already parsed the bundle.
      DBMgr.inited = false
      DBMgr.parse(packed)
    }),
  ],
} satisfies Bench
