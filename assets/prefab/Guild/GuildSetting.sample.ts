import { sendTouch } from '#engine'
import { AWKWARD_GUILD, aGuild } from '#src/dev/guilds.ts'
import type { Sample } from '#src/dev/sample.ts'
import { AWKWARD_NAME } from '#src/dev/social.ts'

export default [
  { name: 'usual', event: 'GUILDSETTING', payload: aGuild(1, '四海盟') },
  {
    name: 'options',
    event: 'GUILDSETTING',
    payload: aGuild(4, AWKWARD_GUILD, { notice: AWKWARD_NAME, joinLowestLv: 40 }),
    after: root => sendTouch(root.need('shenpi/btn_gonghui_xuanxiang')),
    reads: { lv: '40' },
  },
] satisfies Sample[]
