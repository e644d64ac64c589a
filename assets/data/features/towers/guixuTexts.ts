/*
 * Holds texts by their id in `langDB`, in four groups that are merged at the end. `{0}` marks the
 * place of a value.
 */
import type { LangRow } from '#db/langDB.ts'
import type { Rows } from '#model/db.ts'

const tower = {
  1225: { content: '领取' },
  1453: { content: '未达成' },
  1586: { content: '下一座仙山' },
  2148: { content: '剩余时间' },
} satisfies Rows<LangRow>

const races = {
  1013: { content: '排行榜' },
  2118: { content: '今日已通关：{0}' },
  2120: { content: '今日通关层数已达上限' },
  2125: { content: '该塔今日未开放' },
  2126: {
    content:
      '1.五座种族塔各在固定的日子开放，周六与周日全部开放。\n2.出战队伍须有足够的本族英雄，层数越高，要求越多。\n3.每座塔每日最多通关十层，次日五点重置。\n4.战力足够时可直接碾压；要求变多的那一层必须亲自挑战。\n5.每通关五层，可领取一份首领奖励。',
  },
  2144: { content: '已通关{0}全部层数' },
} satisfies Rows<LangRow>

const ranks = {
  1117: { content: '尚未有道友达成' },
} satisfies Rows<LangRow>

const search = {
  2331: { content: '自动登仙中' },
  2332: { content: '已至第{0}关' },
  2419: { content: '点击领取登顶之礼' },
  2420: { content: '登顶之礼已领' },
  2421: { content: '昆仑已登顶，静待新路开启' },
} satisfies Rows<LangRow>

/**
 * In a merge by spread a later group silently replaces an id of an earlier one, so the four must
 * not share ids, and they don't.
 */
export const guixuTexts = { ...tower, ...races, ...ranks, ...search }
