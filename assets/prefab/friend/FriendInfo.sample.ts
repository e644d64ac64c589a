/*
 * Opens the friend card in four states through the FRIENDINFO event, whose payload picks who is
 * shown: two runs on one bot, one on id -1005 and one on a stranger. The last overwrites parts of
 * the finished card by hand to stretch its layout.
 */
import { TouXian } from '#common/TouXian.ts'
import { Label } from '#engine'
import { DBMgr } from '#managers/DBMgr.ts'
import { showTeam } from '#modules/friend/teamCards.ts'
import type { Sample } from '#src/dev/sample.ts'
import { AWKWARD_NAME, STRANGER_BOT, STRONGEST_BOT } from '#src/dev/social.ts'
import { tapping } from '#src/dev/tapping.ts'

/**
 * Spread into both bot samples; `as const` keeps the event typed as the literal 'FRIENDINFO'
 * instead of plain string.
 */
const ofFriend = { player: { grown: true }, event: 'FRIENDINFO', payload: STRONGEST_BOT } as const

export default [
  { name: 'friend', ...ofFriend },
  { name: 'delete', ...ofFriend, after: tapping('an_friend_shanchu') },
  { name: 'robot', event: 'FRIENDINFO', payload: -1005, reads: { 'mingpian/fight': '8940' } },
  {
    name: 'long',
    event: 'FRIENDINFO',
    payload: STRANGER_BOT,
    // Writes straight into the nodes, so these values replace whatever the card put there for the
    // payload.
    after(root) {
      // Takes the first row of each table; an empty table gives undefined, which the && guards
      // below pass on instead of reading an id from it.
      const [treasure] = Object.values(DBMgr.data.ActiveGubaoDB)
      const [creature] = Object.values(DBMgr.data.CreaturroleDB)
      root.need('mingpian/TouXian', TouXian).updateView(6, AWKWARD_NAME)
      root.need('jcxx/gang', Label).text = '一个名字很长很长的仙盟…'
      root.need('jcxx/btnCopyGuild').active = true
      showTeam(root.need('zxzr'), {
        heroes: [{ roleId: 1001, lv: 240, starLv: 9 }],
        treasure: treasure && { id: treasure.id, star: 5 },
        creature: creature && { creaturNo: creature.id, quality: 5 },
      })
    },
  },
] satisfies Sample[]
