import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { AWKWARD_GUILD, inGuild, GUILD_PLAYER as player } from '#src/dev/guilds.ts'
import type { Sample } from '#src/dev/sample.ts'
import { AWKWARD_NAME } from '#src/dev/social.ts'

const open = () => UIMgr.dispatch(UIEnums.GUILD, 'GUILDd', SceneModel.guildInfo ?? {})

function openLong(): void {
  const { guild } = SceneModel.guildInfo ?? {}
  if (guild) Object.assign(guild, { name: AWKWARD_GUILD, notice: AWKWARD_NAME, cdrName: AWKWARD_NAME })
  open()
}

export default [
  { name: 'member', player, open: inGuild(open) },
  { name: 'founder', player, open: inGuild(open, true) },
  { name: 'long', player, open: inGuild(openLong) },
] satisfies Sample[]
