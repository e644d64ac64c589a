/*
 * Supplies fixed texts: the notices that the gateway answers with before play, and a line that
 * scrolls in the game after login.
 */
import { DAY_MS } from '#koru/utils/time.ts'
import type { Notices } from '#platform/gateway.ts'
import { defineFeature } from '#server/kit.ts'

const noticeMap: Notices['noticeMap'] = {
  1: {
    title: '初入沧海',
    content: [
      '各位道友，沧海已开，群山在望。',
      '',
      '<color=#b9422f><b>如何进入游戏</b></color>',
      '一、点击“点击选服”可以挑选服务器，绿色的最为流畅。',
      '二、勾选“我已详细阅读并同意”。',
      '三、点击“开始游戏”，结识伙伴，踏上寻仙之路。',
      '',
      '再次登录时，您的角色会在原来的服务器等候。',
    ].join('\n'),
  },
  2: { title: '文明公约', content: '山海虽大，以和为贵。\n请勿泄露账号信息，谨防受骗上当。' },
}

export default defineFeature({
  gateway: { 10201: () => ({ noticeMap, auditVersion: '', channelAuditVersionLabel: '' }) },
  /** One rolls over the main screen, every ten minutes on the day of the login. */
  enter({ info }, { now }) {
    const content = '山海万里，<color=#ffd161>道友</color>且行且看。'
    // The whole map is replaced at each login, so lines don't pile up and the day starts again
    // from `now`. Start and end are in milliseconds, but the interval is in seconds.
    info.loopNoticeMap = { 1: { id: 1, content, startTime: now, endTime: now + DAY_MS, intervalTime: 600 } }
  },
})
