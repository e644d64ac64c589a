import { type Atlas, SpriteFrame } from './frame.ts'
import { log } from './log.ts'
import type { StandIn } from './look.ts'
import type { ParticleData } from './particles.ts'
import type { Piece } from './piece.ts'
import type { SpineData } from './spinedata.ts'

/** What each kind of asset holds. */
export interface AssetKinds {
  prefab: Piece
  atlas: Atlas
  image: SpriteFrame
  /** Font families as CSS lists them. */
  font: string
  spine: SpineData
  particles: ParticleData
  bytes: Uint8Array
  json: unknown
}

export type AssetKind = keyof AssetKinds

/** A loaded asset. Who takes and gives back references is the game's decision. */
export class Asset<K extends AssetKind = AssetKind> {
  readonly kind: K
  readonly path: string
  readonly data: AssetKinds[K]
  refs = 0

  constructor(kind: K, path: string, data: AssetKinds[K]) {
    this.kind = kind
    this.path = path
    this.data = data
  }
}

/** Answers the data, a promise of it, or `undefined` for what this place does not have. */
export type Source<K extends AssetKind> = (path: string) => AssetKinds[K] | Promise<AssetKinds[K]> | undefined

export interface AssetRequest {
  readonly kind: AssetKind
  readonly path: string
}

const held = new Map<string, Asset>()
const waiting = new Map<string, Promise<Asset | undefined>>()
const keyOf = (kind: AssetKind, path: string) => `${kind}:${path}`

function of<K extends AssetKind>(kind: K, asset: Asset | undefined): Asset<K> | undefined {
  const fits = (one: Asset): one is Asset<K> => one.kind === kind
  return asset && fits(asset) ? asset : undefined
}

type Sources = { [K in AssetKind]?: Source<K> }

/** Where the assets come from; the game fills it at its start. */
export const sources: Sources & {
  standIn?: (path: string, frame: string) => StandIn | undefined
} = {}

/** An atlas without a file: every name exists, as far as the game has a look for it. */
function standInAtlas(path: string): Atlas {
  const known = new Map<string, SpriteFrame>()
  return {
    path,
    frame(name) {
      if (!name) return undefined
      let frame = known.get(name)
      const look = frame ? undefined : sources.standIn?.(path, name)
      if (look) {
        frame = new SpriteFrame(`${path}#${name}`, look)
        known.set(name, frame)
      }
      return frame
    },
    get frames() {
      return [...known.values()]
    },
  }
}

function standIn<K extends AssetKind>(kind: K, path: string): AssetKinds[K] | undefined
function standIn(kind: AssetKind, path: string): AssetKinds['atlas' | 'image'] | undefined {
  if (kind === 'atlas') return standInAtlas(path)
  const slash = path.lastIndexOf('/')
  const look =
    kind === 'image' ? sources.standIn?.(path.slice(0, Math.max(0, slash)), path.slice(slash + 1)) : undefined
  return look && new SpriteFrame(path, look)
}

function find<K extends AssetKind>(kind: K, path: string): AssetKinds[K] | Promise<AssetKinds[K]> | undefined {
  const own: Sources = sources
  return own[kind]?.(path) ?? standIn(kind, path)
}

export const assets = {
  /** The asset, if it is here already. */
  get<K extends AssetKind>(kind: K, path: string): Asset<K> | undefined {
    return of(kind, held.get(keyOf(kind, path)))
  },

  /**
   * Loads an asset and calls back: at once when it is here, with `undefined` (and a line in the log) when it can't be
   * had.
   */
  load<K extends AssetKind>(kind: K, path: string, done: (asset: Asset<K> | undefined) => void): void {
    const here = assets.get(kind, path)
    const pending = waiting.get(keyOf(kind, path))
    if (here) done(here)
    else if (pending) void pending.then(asset => done(of(kind, asset)))
    else begin(kind, path, done)
  },

  /** Loads several; `progress` hears how many are done, `done` gets them in the order of the requests. */
  loadAll(
    requests: readonly AssetRequest[],
    done: (assets: (Asset | undefined)[]) => void,
    progress?: (finished: number, total: number, request: AssetRequest) => void,
  ): void {
    const all: (Asset | undefined)[] = requests.map(() => undefined)
    let finished = 0
    if (!requests.length) done(all)
    requests.forEach((request, i) => {
      assets.load(request.kind, request.path, asset => {
        all[i] = asset
        finished++
        progress?.(finished, requests.length, request)
        if (finished === requests.length) done(all)
      })
    })
  },

  /** Forgets an asset; who still shows it keeps it until then. */
  release(asset: Asset): void {
    const key = keyOf(asset.kind, asset.path)
    if (held.get(key) === asset) held.delete(key)
  },

  /** The frame of a `src`, if its image or atlas is here or needs no file. */
  frame(src: string): SpriteFrame | undefined {
    const [path = '', name] = src.split('#')
    let frame: SpriteFrame | undefined
    if (name === undefined) assets.load('image', path, a => (frame = a?.data))
    else assets.load('atlas', path, a => (frame = a?.data.frame(name)))
    return frame
  },

  /** How many are on their way. */
  get loading(): number {
    return waiting.size
  },

  get count(): number {
    return held.size
  },
}

function begin<K extends AssetKind>(kind: K, path: string, done: (asset: Asset<K> | undefined) => void): void {
  const found = path ? find(kind, path) : undefined
  if (found instanceof Promise) {
    const key = keyOf(kind, path)
    const loading = found
      .then(data => keep(kind, path, data))
      .catch(cause => void log.error(`${kind} "${path}" could not be loaded`, cause))
      .finally(() => waiting.delete(key))
    waiting.set(key, loading)
    void loading.then(asset => done(asset ?? undefined))
  } else if (found === undefined) {
    log.warn(`there is no ${kind} "${path}"`)
    done(undefined)
  } else done(keep(kind, path, found))
}

function keep<K extends AssetKind>(kind: K, path: string, data: AssetKinds[K]): Asset<K> {
  const asset = new Asset(kind, path, data)
  held.set(keyOf(kind, path), asset)
  return asset
}

/** Who keeps count of what shows an asset; the game's resource manager puts itself in. */
export const holders = {
  add: (_asset: Asset, _host: { readonly valid: boolean }): void => {},
}
