import type { LangRow } from '#db/langDB.ts'
import type { Rows } from '#model/db.ts'

/** Texts of the banquet and of the auctions. */
export const marketTexts = {
  1600: { content: '你今日已经入席，明日五点后可再赴宴' },
  1601: { content: '每日可入席一次：自己开席，或带礼到盟友的席上做客' },
  1607: { content: '这一桌已经坐满了' },
  1608: { content: '你今日已经入席' },
  1609: { content: '已在仙盟频道发出邀请' },
  1617: { content: '宾客已经坐满了' },
  2246: {
    content:
      '每日仙盟对决结束后，先开仙盟拍卖，再开世界拍卖。\n竞价时只冻结领先者的仙玉；被他人超越后，仙玉立即经邮件全数退回。\n一口价可立即买下拍品。拍得的物品经邮件送达。\n仙盟拍卖的成交收入，在拍卖结束后分给全体盟友，可在“分红”中领取。',
  },
  2270: { content: '即将开拍' },
  2271: { content: '已结束' },
  2276: { content: '出价成功' },
  2282: { content: '竞拍尚在进行' },
  2283: { content: '被他人拍走，仙玉已退回' },
  2284: { content: '竞价拍得，物品已由邮件送达' },
  2285: { content: '一口价买下，物品已由邮件送达' },
  2294: { content: '已关注，可在“我的关注”中查看' },
  2350: { content: '仙盟拍卖进行中' },
  2351: { content: '仙盟拍卖已结束' },
} satisfies Rows<LangRow>
