import { ink } from '../../../style.ts'
import type { Painter } from '../../brush.ts'
import { item } from '../../emblems.ts'
import type { Dyes, Layer } from '../pen.ts'
import { bell, mirror, sword, tripod } from './bronzes.ts'
import { cassia, hoop, shell } from './heirlooms.ts'
import { banner, fan, pearls, seal } from './wonders.ts'

/** The treasures that a team fires as its ultimate, and artifacts, by their keys or their heroes' in assets/data. */
const treasures: Readonly<Record<string, readonly Layer[]>> = {
  fantianyin: seal,
  dinghaizhu: pearls,
  kunlunjing: mirror,
  feilianshan: fan,
  zaohuading: tripod,
  zhaoyaofan: banner,
  donghuangzhong: bell,
  xuanyuanjian: sword,

  change: cassia,
  nezha: hoop,
  xuanwu: shell,
}

const BOX = 100
/** Below this size it is an icon among others. */
const LARGE = 110

/** The treasure that `text` names; one without a drawing shows its motif. */
export const treasure: Painter = (ctx, width, height, look) => {
  const drawing = treasures[look.text ?? '']
  if (!drawing) return item(ctx, width, height, look)
  const size = Math.min(width, height)
  const scale = size / BOX
  const dyes: Dyes = size < LARGE ? { rim: ink.deep } : {}
  ctx.save()
  ctx.translate(width / 2, height / 2)
  ctx.scale(scale, scale)
  ctx.translate(-BOX / 2, -BOX / 2)
  for (const layer of drawing) layer(ctx, dyes)
  ctx.restore()
}
