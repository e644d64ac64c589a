import { Label, type Node, Sprite } from '#engine'
import { DBMgr } from '#managers/DBMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { DuelSides } from './messages.ts'
import { starBars } from './rules.ts'

/** The image of a guild's banner. */
const bannerOf = (flag: number | null | undefined) => `icon/${DBMgr.data.GuildIconDB[flag ?? 0]?.icon ?? ''}`

/** Shows both guilds under "self" and "rival" of a node: banner and name. A guild without a rival keeps that side blank. */
export function showGuilds(holder: Node, sides: DuelSides | undefined): void {
  const own = SceneModel.guildInfo?.guild
  const { rivalGuildName, rivalGuildFlag } = sides ?? {}
  for (const [side, name, flag] of [
    ['self', own?.name, own?.flag],
    ['rival', rivalGuildName, rivalGuildFlag],
  ] as const) {
    if (!flag) continue
    holder.need(`${side}/flag`, Sprite).src = bannerOf(flag)
    holder.need(`${side}/name`, Label).text = name ?? ''
  }
}

/** The race for stars over the duel's windows: who holds how many, as numbers and as bars. */
export function showStarRace(top: Node, sides: DuelSides): void {
  const { own, rival } = starBars(sides)
  top.need('self/bar').width = own
  top.need('rival/bar').width = rival
  top.need('self/stars', Label).text = sides.selfStarNum
  top.need('rival/stars', Label).text = sides.rivalStarNum ?? 0
  showGuilds(top, sides)
}
