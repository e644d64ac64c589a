import {
  type Asset,
  type AssetKind,
  type AssetRequest,
  type Atlas,
  assets,
  holders,
  type Label,
  log,
  make,
  type Node,
  type Skeleton,
  type Sprite,
  type SpriteFrame,
} from '#engine'
import { Global } from '#src/Global.ts'
import { flog } from '../utils/flog.ts'

/** What shows an asset: it holds one reference until it is destroyed. */
export interface Host {
  readonly valid: boolean
}

/** A run of pictures, one after the other. */
export interface AnimationClip {
  readonly frames: readonly SpriteFrame[]
  /** Frames a second. */
  readonly rate: number
  readonly loop: boolean
}

/** Pictures that store versions of the game replace for the review. */
const auditFigures: Record<string, string> = {
  'roleBig/Hero_fuyou': 'roleBig/Hero_fuyou_1',
  'roleBig/Hero_hulei': 'roleBig/Hero_hulei_1',
}

/** What lies where; all else is an image. */
const kindsByPath: readonly (readonly [RegExp, AssetKind])[] = [
  [/^prefab\//, 'prefab'],
  [/^ui\//, 'atlas'],
  [/^(role|roleBig|effect|headFrames|headTitles)\//, 'spine'],
  [/^ttf\//, 'font'],
  [/^data\/db$/, 'bytes'],
  [/^(data|json)\//, 'json'],
]

/** Loads the game's assets and gives them back: every 10 s, those that nothing shows any more. */
export class ResMgr {
  static assets = new Map<string, Asset>()
  static hosts = new Map<string, Set<Host>>()
  /** Loads under way: their paths are left alone. */
  static loadings = new Map<string, number>()
  /** Paths that are never given back. */
  static resident: Record<string, boolean | undefined> = {}
  /** The skeletons of the fight that is on. */
  static gamespines = new Map<string, Asset<'spine'>>()
  private static _cache = new Map<string, Asset>()
  /** Seconds between two passes. */
  static gctime = 10
  static _passtime = 0
  /** Released since the last call for a clean-up of the engine's memory. */
  static count = 0

  /** Pictures and figures that load themselves are counted too. */
  static init(): void {
    holders.add = (asset, host) => ResMgr.loadCmp(asset.path, host, asset)
  }

  static instantiatePrefab(prefab: Asset<'prefab'>): Node {
    const node = make(prefab.data, prefab.path)
    ResMgr.loadCmp(prefab.path, node, prefab)
    return node
  }

  static releaseAsset(asset: Asset): void {
    assets.release(asset)
  }

  static addLoadings(path: string): void {
    ResMgr.loadings.set(path, (ResMgr.loadings.get(path) ?? 0) + 1)
  }

  static delLoadings(path: string): void {
    const left = (ResMgr.loadings.get(path) ?? 0) - 1
    if (left > 0) ResMgr.loadings.set(path, left)
    else ResMgr.loadings.delete(path)
  }

  /** Notes that a host shows the asset of a path. */
  static loadCmp(path: string, host: Host | undefined, asset: Asset): void {
    if (!host?.valid) return
    if (ResMgr.resident[path]) {
      asset.refs++
      return
    }
    const hosts = ResMgr.hosts.get(path) ?? new Set()
    if (hosts.has(host)) return
    asset.refs++
    hosts.add(host)
    ResMgr.hosts.set(path, hosts)
    ResMgr.assets.set(path, asset)
  }

  /** Lets time pass; after `gctime` seconds, gives back what has no live host left. */
  static checkGc(seconds: number): void {
    ResMgr._passtime += seconds
    if (ResMgr._passtime < ResMgr.gctime) return
    ResMgr._passtime = 0
    for (const path of [...ResMgr.hosts.keys()]) if (!ResMgr.loadings.has(path)) releaseIdle(path)
    if (ResMgr.count < 20) return
    ResMgr.count = 0
    flog.log('执行回收！')
  }

  /** Gives back the skeletons of a fight; one that is still shown stays until its next chance. */
  static relaeseGameSpine(): void {
    for (const [path, asset] of ResMgr.gamespines) {
      asset.refs--
      ResMgr.gamespines.delete(path)
      if (asset.refs <= 0) ResMgr.releaseAsset(asset)
    }
  }

  static loadPrefab(path: string, callback: (prefab: Asset<'prefab'>) => void, failed?: () => void): void {
    assets.load('prefab', path, prefab => {
      if (prefab) callback(prefab)
      else failed?.()
    })
  }

  static loadFont(path: string, label?: Label, callback?: (font: string) => void): void {
    assets.load('font', path, font => {
      if (!font) return
      if (label?.valid) label.font = path
      callback?.(path)
    })
  }

  static loadSpine(path: string, skeleton: Skeleton, callback?: (skeleton: Skeleton) => void): void {
    const wanted = (Global.audit && auditFigures[path]) || path
    const current = skeleton.claim()
    track('spine', wanted, asset => {
      if (!asset || !current()) return
      ResMgr.loadCmp(wanted, skeleton, asset)
      skeleton.data = asset.data
      callback?.(skeleton)
    })
  }

  /** Shows a frame of an atlas; of several requests for one sprite, the last one holds. */
  static loadSpriteFrame(
    path: string,
    name: string,
    sprite: Sprite,
    callback?: (frame: SpriteFrame | undefined) => void,
  ): void {
    const cached = ResMgr.getCache(path)
    if (cached?.kind === 'atlas') {
      sprite.frame = (cached.data as Atlas).frame(name)
      callback?.(sprite.frame)
      return
    }
    const current = sprite.claim()
    track('atlas', path, asset => {
      if (!asset || !current()) return
      ResMgr.loadCmp(path, sprite, asset)
      const frame = asset.data.frame(name)
      if (!frame) return
      sprite.frame = frame
      callback?.(frame)
    })
  }

  static loadImage(path: string, sprite: Sprite, callback?: (frame: SpriteFrame) => void): void {
    const current = sprite.claim()
    track('image', path, asset => {
      if (!asset || !current()) return
      sprite.frame = asset.data
      ResMgr.loadCmp(path, sprite, asset)
      callback?.(asset.data)
    })
  }

  static preloadAtlas(path: string): void {
    assets.load('atlas', path, atlas => flog.log(atlas ? '图集预加载完成' : `预加载图集失败:${path}`))
  }

  /** Loads an asset of whatever kind its folder holds. */
  static loadRes(path: string, callback: (error: Error | undefined, asset: Asset | undefined) => void): void {
    const kind = kindsByPath.find(([paths]) => paths.test(path))?.[1] ?? 'image'
    assets.load(kind, path, asset => callback(asset ? undefined : new Error(`could not be loaded: ${path}`), asset))
  }

  static loadTypeRes<K extends AssetKind>(
    path: string,
    kind: K,
    callback: (asset: Asset<K> | undefined) => void,
  ): void {
    assets.load(kind, path, callback)
  }

  static loadResArray(
    paths: readonly string[],
    kind: AssetKind,
    callback: (assets: readonly (Asset | undefined)[]) => void,
  ): void {
    assets.loadAll(
      paths.map(path => ({ kind, path })),
      callback,
    )
  }

  static loadResArrayTypes(
    requests: readonly AssetRequest[],
    progress: ((done: number, total: number) => void) | undefined,
    completed: (error: Error | undefined, assets: readonly (Asset | undefined)[]) => void,
  ): void {
    assets.loadAll(
      requests,
      all => {
        const missing = requests.filter((_, i) => !all[i]).map(r => r.path)
        completed(missing.length ? new Error(`could not be loaded: ${missing.join(', ')}`) : undefined, all)
      },
      progress,
    )
  }

  static getRes<K extends AssetKind>(path: string, kind: K): Asset<K> | undefined {
    return assets.get(kind, path)
  }

  static getAnimationClip(
    path: string,
    prefix: string,
    count: number,
    callback: (clip: AnimationClip | undefined) => void,
    rate = 30,
    loop = true,
  ): void {
    assets.load('atlas', path, atlas => {
      if (!atlas) log.error('getAnimationClip Error:', path)
      callback(atlas && { frames: ResMgr.getAssignPrefixSpriteFrames(atlas.data, prefix, count), rate, loop })
    })
  }

  /** The frames prefix + "1", "2"... up to the count; without a count, all whose name has the prefix in it. */
  static getAssignPrefixSpriteFrames(atlas: Atlas, prefix: string, count = 0): SpriteFrame[] {
    if (count <= 0) return atlas.frames.filter(frame => new RegExp(prefix).test(frame.name))
    return Array.from({ length: count }, (_, i) => atlas.frame(`${prefix}${i + 1}`)).filter(
      frame => frame !== undefined,
    )
  }

  /** Loads an asset and keeps it for the whole run. */
  static cacheRes(path: string, kind: AssetKind): void {
    assets.load(kind, path, asset => {
      if (!asset) return
      asset.refs++
      ResMgr.addCache(path, asset)
    })
  }

  static addCache(path: string, asset: Asset): void {
    ResMgr._cache.set(path, asset)
  }

  static getCache(path: string): Asset | undefined {
    return ResMgr._cache.get(path)
  }
}

/** A load whose path the release passes leave alone. */
function track<K extends AssetKind>(kind: K, path: string, done: (asset: Asset<K> | undefined) => void): void {
  ResMgr.addLoadings(path)
  assets.load(kind, path, asset => {
    ResMgr.delLoadings(path)
    done(asset)
  })
}

function releaseIdle(path: string): void {
  const asset = ResMgr.assets.get(path)
  const hosts = ResMgr.hosts.get(path)
  if (!asset || !hosts) return
  for (const host of hosts) {
    if (host.valid) continue
    hosts.delete(host)
    asset.refs--
  }
  if (hosts.size) return
  flog.log('资源释放：', path, asset.refs)
  if (asset.refs <= 0) {
    flog.log('直接释放：', path)
    ResMgr.releaseAsset(asset)
    ResMgr.count++
  }
  ResMgr.assets.delete(path)
  ResMgr.hosts.delete(path)
}
