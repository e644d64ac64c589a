import type { Painter } from '../../brush.ts'
import { buzhou, tianmen } from './buzhou.ts'
import { danxiagu, jubaodong, leize, wanyaozhong, zhujianchi } from './dungeons.ts'
import { haibin, liubo } from './eastSea.ts'
import { leitai, nanshan, shan, shengwei, xishan, yunxia } from './fields.ts'
import { xueling, zhongshan } from './kunlun.ts'
import * as lairs from './lairs.ts'
import { qingqiu, sanglin } from './qingqiu.ts'
import { jiaotu, tanggu } from './tenSuns.ts'
import { dengxian, guixu, haiyan, penglai, zhongzuta } from './towers.ts'
import { huangquan, youdu } from './youdu.ts'

/** From far to near. A layer joins itself at its sides; one that is left out is empty. */
export type Ground = { readonly [layer in 'sky' | 'far' | 'middle' | 'clouds' | 'floor' | 'front']?: Painter }

/** Battlegrounds with a composition of their own, by their folders under "bgs/". */
const grounds = {
  ...{ jiaotu, tanggu },
  ...{ sanglin, qingqiu },
  ...{ haibin, liubo },
  ...{ xueling, zhongshan },
  ...{ huangquan, youdu },
  ...{ tianmen, buzhou },
  ...{ shan, leitai, nanshan, xishan, yunxia, shengwei },
  ...{ jubaodong, danxiagu, leize, wanyaozhong, zhujianchi },
  ...lairs,
  ...{ guixu, haiyan, zhongzuta, dengxian, penglai },
} satisfies Record<string, Ground>

export type Place = keyof typeof grounds

const places: Readonly<Record<string, Ground>> = grounds

/** One layer; `text` names the place and the layer. */
export const ground: Painter = (ctx, w, h, look) => {
  const [place = '', layer = ''] = look.text?.split(' ') ?? []
  places[place]?.[layer as keyof Ground]?.(ctx, w, h, look)
}
