import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { inDuel } from '#src/dev/duels.ts'
import { GUILD_PLAYER, inGuild, showWindow } from '#src/dev/guilds.ts'
import type { Sample } from '#src/dev/sample.ts'

const [WORLD, DIVIDENDS] = [1, 2]
const showPage = (page: number) => inDuel('settling', () => UIMgr.jumpPage(UIEnums.AUCTION, page))

export default [
  { name: 'closed', player: GUILD_PLAYER, open: inGuild(showWindow(UIEnums.AUCTION)) },
  { name: 'guild', player: GUILD_PLAYER, open: inDuel('settling', showWindow(UIEnums.AUCTION)) },
  { name: 'world', player: GUILD_PLAYER, open: showPage(WORLD) },
  { name: 'dividends', player: GUILD_PLAYER, open: showPage(DIVIDENDS) },
] satisfies Sample[]
