/*
 * Holds the texts of the offer screens by their id, with {0} standing where a value goes.
 */
import type { LangRow } from '#db/langDB.ts'
import type { Rows } from '#model/db.ts'

/**
 * `satisfies` checks the rows while keeping the exact ids in the type. Integer keys are enumerated
 * in ascending order, so the order written here doesn't matter. Colour tags and {0} must survive
 * any rewording.
 */
export const rows = {
  1334: { content: '是否花费{0}元购买' },
  1336: { content: '仙玉' },
  1466: { content: '限购' },
  1620: { content: '第{0}天' },
  1867: { content: '<color=#8fe07a>{0}分钟</c>后补货' },
  1868: { content: '<color=#8fe07a>{0}小时</c>后补货' },
  1869: { content: '<color=#8fe07a>{0}天</c>后补货' },
  1870: { content: '获取福缘' },
  1980: { content: '还差{0}元' },
  1981: { content: '明日再来' },
  1982: { content: '前往充值' },
  2015: { content: '今日已领取，明日再来吧' },
  2233: { content: '请先领取前面的礼包' },
  58401: { content: '第{0}天' },
  1983: { content: '尚未到达这一阶段' },
  1984: { content: '阶段' },
  2269: { content: '内含{0}，不可错过' },
  2298: { content: '单买共{0}元' },
  2299: { content: '每领取一天，幸运值便会上升；幸运值越高，越易得大奖' },
  2300: { content: '幸运值已满，下次领取必得大奖' },
  2312: {
    content:
      '1.每日5点起，当日累计充值满{0}元，即可领取当天的宝藏。\n2.聚宝盆九天一轮，错过的日子不能补领。\n3.领取时有机会额外获得大奖，机会与幸运值相同；幸运值满时必得大奖，随后重新累积。\n4.一轮结束后换上新的聚宝盆，幸运值归零。',
  },
} satisfies Rows<LangRow>
