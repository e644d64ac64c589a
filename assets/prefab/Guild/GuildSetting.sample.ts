/*
 * Opens the guild settings for two made-up guilds: a plain one, and one with awkward texts and a
 * minimum level of 40.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import type { GuildRecord } from '#model/scene/records.ts'
import { AWKWARD_GUILD, aGuild, inGuild, GUILD_PLAYER as player } from '#src/dev/guilds.ts'
import type { Sample } from '#src/dev/sample.ts'
import { AWKWARD_NAME } from '#src/dev/social.ts'
import { tapping } from '#src/dev/tapping.ts'

/** Only a guild's leader can save what he sets. */
const openFor = (guild: GuildRecord) => inGuild(() => UIMgr.dispatch(UIEnums.GUILDSETTING, 'GUILDSETTING', guild), true)

/**
 * The second case taps the approval knob once the window is open, so that the two choices unfold,
 * and checks that joinLowestLv 40 reaches the level field.
 */
export default [
  { name: 'usual', player, open: openFor(aGuild(1, '四海盟')) },
  {
    name: 'options',
    player,
    open: openFor(aGuild(4, AWKWARD_GUILD, { notice: AWKWARD_NAME, joinLowestLv: 40 })),
    after: tapping('shenpi/btn_gonghui_xuanxiang'),
    reads: { lv: '40' },
  },
] satisfies Sample[]
