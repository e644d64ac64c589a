import type { Painter } from '../../brush.ts'
import * as buzhou from './buzhou.ts'
import * as dungeons from './dungeons.ts'
import * as eastSea from './eastSea.ts'
import * as fields from './fields.ts'
import * as guildLairs from './guildLairs.ts'
import * as kunlun from './kunlun.ts'
import * as labyrinth from './labyrinth.ts'
import * as qingqiu from './qingqiu.ts'
import * as realm from './realm.ts'
import * as secretArea from './secretArea.ts'
import * as tenSuns from './tenSuns.ts'
import * as towers from './towers.ts'
import * as worldBoss from './worldBoss.ts'
import * as youdu from './youdu.ts'

/** From far to near. A layer joins itself at its sides; one that is left out is empty. */
export type Ground = { readonly [layer in 'sky' | 'far' | 'middle' | 'clouds' | 'floor' | 'front']?: Painter } & {
  /** What stands beside the route where a chapter's map shows this place. */
  readonly wayside?: Painter
}

/** Battlegrounds by their folders under "bgs/". */
const grounds = {
  ...tenSuns,
  ...qingqiu,
  ...eastSea,
  ...kunlun,
  ...youdu,
  ...buzhou,
  ...towers,
  ...dungeons,
  ...fields,
  ...labyrinth,
  ...realm,
  ...secretArea,
  ...worldBoss,
  ...guildLairs,
} satisfies Record<string, Ground>

export type Place = keyof typeof grounds

const places: Readonly<Record<string, Ground>> = grounds

/** One layer; `text` names the place and the layer. */
export const ground: Painter = (ctx, w, h, look) => {
  const [place = '', layer = ''] = look.text?.split(' ') ?? []
  places[place]?.[layer as keyof Ground]?.(ctx, w, h, look)
}
