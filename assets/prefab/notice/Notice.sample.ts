/*
 * Shows the notice window with one short notice, with twelve long ones and with none, by giving a
 * fresh platform a made-up notice map.
 */
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import type { Notices } from '#platform/gateway.ts'
import { PlatformBase } from '#platform/PlatformBase.ts'
import type { Sample } from '#src/dev/sample.ts'
import { Global } from '#src/Global.ts'

/**
 * The doubled backslash puts a backslash and an "n" into the text, not a real line break.
 */
const story = '山海之间有异兽，其状如牛，苍身而无角，一足，出入水则必风雨，其光如日月，其声如雷，其名曰夔。\\n'
const notice = (title: string, content: string) => ({ title, content })

const cases: Record<string, Notices['noticeMap']> = {
  short: { 1: notice('欢迎公告', '沧海已开，群山在望。') },
  many: Object.fromEntries(
    Array.from({ length: 12 }, (_, i) => [
      i + 1,
      notice(`第${i + 1}次更新公告`, `<b>更新内容</b>\\n${story.repeat(20)}`),
    ]),
  ),
  none: {},
}

export default Object.entries(cases).map(
  ([name, noticeMap]): Sample => ({
    name,
    event: 'GAMENOTICE',
    payload: true,
    after() {
      // The platform and its notices must be in place before the event goes out, or its listeners
      // would find the old ones.
      Global.platform = new PlatformBase()
      Global.platform.notices = { noticeMap }
      MsgMgr.emit('GAMENOTICE')
    },
  }),
)
