/*
 * Opens the banquet page in two states: as a guild member with no banquet of his own, and as a
 * host whose timer is running.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { GUILD_PLAYER, inGuild, joinGuild, showWindow } from '#src/dev/guilds.ts'
import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'free to choose', player: GUILD_PLAYER, open: inGuild(showWindow(UIEnums.GUILDBANQUET)) },
  {
    name: 'host',
    player: GUILD_PLAYER,
    async open(wait) {
      await joinGuild(wait)
      Http.send(12531, { dish: 3 })
      // The reply to the send needs time to arrive, because the page is checked for the host's
      // timer as soon as it is open.
      await wait()
      UIMgr.show(UIEnums.GUILDBANQUET)
    },
    reads: { btn_ghyh_yanhuikaixi: '', 'dk_ghyh_yaoqing/lab_timer': /^16:59:/ },
  },
] satisfies Sample[]
