import type { Links } from '#model/db.ts'
import { byId } from '../byId.ts'
import { resourceKinds } from '../features/welfare/community.ts'

/** A kind of resources whose gain of a day the player can look up. */
export interface ResourcesbenefitRow {
  id: number
  /** 1: `param` lists the items of the kind. 2: it is [type, quality], for all items that have both. */
  type: number
  param: number[]
  /** The item that stands for the kind. */
  itemid: number
  /** Largest count that is shown as one stack. */
  maxnum: number
}

export const links: Links<ResourcesbenefitRow> = { itemid: 'itemsDB' }

export const rows = byId(resourceKinds)
