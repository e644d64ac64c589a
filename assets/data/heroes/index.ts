import { baiyuan } from './baiyuan.ts'
import { change } from './change.ts'
import { chiyou } from './chiyou.ts'
import { dayu } from './dayu.ts'
import { fengbo } from './fengbo.ts'
import { hanba } from './hanba.ts'
import type { Hero } from './hero.ts'
import { houyi } from './houyi.ts'
import { huapi } from './huapi.ts'
import { jingwei } from './jingwei.ts'
import { kuafu } from './kuafu.ts'
import { mengpo } from './mengpo.ts'
import { nezha } from './nezha.ts'
import { niutou } from './niutou.ts'
import { nvjiao } from './nvjiao.ts'
import { nvwa } from './nvwa.ts'
import { shennong } from './shennong.ts'
import { shigandang } from './shigandang.ts'
import { wangliang } from './wangliang.ts'
import { wuchang } from './wuchang.ts'
import { xingtian } from './xingtian.ts'
import { xuanwu } from './xuanwu.ts'
import { yumin } from './yumin.ts'
import { yushi } from './yushi.ts'
import { zhongkui } from './zhongkui.ts'
import { ziya } from './ziya.ts'

/** All heroes, by ascending id. The tables take their rows from this list. */
export const heroes: readonly Hero[] = [
  houyi,
  xingtian,
  jingwei,
  kuafu,
  change,
  zhongkui,
  nvjiao,
  mengpo,
  shigandang,
  wangliang,
  fengbo,
  baiyuan,
  nezha,
  nvwa,
  ziya,
  shennong,
  dayu,
  xuanwu,
  yumin,
  niutou,
  wuchang,
  huapi,
  chiyou,
  hanba,
  yushi,
]
