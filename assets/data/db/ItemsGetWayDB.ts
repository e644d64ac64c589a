import type { Links, Pair, Rows } from '#model/db.ts'
import type { Num } from '#types'

/** Where something is to be had, and the way there. */
export interface ItemsGetWayRow {
  id: number
  /** 1 a place, 3 use another item, 4 buy it, 5 a page of the hero window. */
  type: number
  desc: string
  /** Feature that must be open; 0 for none. */
  functionId: number
  /** Activity template that must run; 0 for none. */
  activeId: number
  /** Window without "prefab/", and its page after "_". */
  droptype: string
  droptype1: Pair[]
  droptype2: number[]
  /** 0: other windows close first. */
  closeJudge: number
  guide: Num[][]
}

export const links: Links<ItemsGetWayRow> = { droptype1: 'pairs' }

export const rows: Rows<ItemsGetWayRow> = {
  1: { id: 1, type: 1, desc: '闯荡主线关卡', functionId: 0, activeId: 0, droptype: 'HangUp', droptype1: [], droptype2: [], closeJudge: 0, guide: [] },
  2: { id: 2, type: 1, desc: '日常任务', functionId: 6, activeId: 0, droptype: 'tasklist/Daily', droptype1: [], droptype2: [], closeJudge: 0, guide: [] },
  3: { id: 3, type: 1, desc: '仙阁求仙', functionId: 1, activeId: 0, droptype: 'summon/Summon', droptype1: [], droptype2: [], closeJudge: 0, guide: [] },
  4: {
    id: 4, type: 4, desc: '坊市购买，今日还可购买{}次，共{}次', functionId: 9, activeId: 0, droptype: '', droptype1: [], droptype2: [1], closeJudge: 0,
    guide: [],
  },
  5: { id: 5, type: 1, desc: '归墟探险', functionId: 12, activeId: 0, droptype: 'guixu/Guixu', droptype1: [], droptype2: [], closeJudge: 0, guide: [] },
  6: { id: 6, type: 1, desc: '英雄养成', functionId: 0, activeId: 0, droptype: 'herolist/Herolist', droptype1: [], droptype2: [], closeJudge: 0, guide: [] },
  7: { id: 7, type: 1, desc: '英雄派遣', functionId: 7, activeId: 0, droptype: 'paiqian/Paiqian', droptype1: [], droptype2: [], closeJudge: 0, guide: [] },
  8: { id: 8, type: 1, desc: '斗法台', functionId: 8, activeId: 0, droptype: 'arena/Arena', droptype1: [], droptype2: [], closeJudge: 0, guide: [] },
  9: { id: 9, type: 1, desc: '历练副本', functionId: 11, activeId: 0, droptype: 'dailyCopy/DailyCopy', droptype1: [], droptype2: [], closeJudge: 0, guide: [] },
  10: { id: 10, type: 1, desc: '充值', functionId: 114, activeId: 0, droptype: 'pay/Pay', droptype1: [], droptype2: [], closeJudge: 0, guide: [] },
  11: { id: 11, type: 5, desc: '神兵养成', functionId: 13, activeId: 0, droptype: 'yibao/yibao', droptype1: [], droptype2: [], closeJudge: 0, guide: [] },
}
