import { marks, Skeleton, type SpineData } from '#engine'

declare module '../../engine/marks.ts' {
  interface Marks {
    /** The node's skeleton is ready for cached playback. */
    cacheCmp?: boolean
  }
}

/** The cache mode in which every frame is worked out as it plays. */
const REALTIME = 0

/**
 * The skeleton of fighters and skill effects. Its bone "colliderAtk" marks what a strike reaches: the middle by its
 * place, width and height by the entries a and d of its matrix.
 */
export class CtSkeleton extends Skeleton {
  setSkeletonData(data: SpineData): void {
    this.data = data
  }

  /** Prepares cached playback. The engine knows bones and events in every mode, so there is nothing to record first. */
  cache(mode: number, done?: () => void): void {
    if (mode === REALTIME || marks(this.node).cacheCmp) return
    marks(this.node).cacheCmp = true
    done?.()
  }
}
