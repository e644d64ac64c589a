import { Label, type Node } from '#engine'
import { TeamEnums } from '#enums/TeamEnums.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { GuildDuelModel } from '../guild/guiildDuel/GuildDuelModel.ts'
import { WorldMapScene } from '../WorldMap/WorldMapScene.ts'

// Strongholds and guild duels let each hero fight only so often.

const USED_UP_COLOR = '#e83636'

export interface FightsLeft {
  left: number
  allowed: number
}

/** How often a hero may fight in this mode; nothing where there is no limit. */
export function fightsAllowed(teamType: number): number | undefined {
  if (teamType === TeamEnums.PVE_WORLDMAP) return DBMgr.strongholdHeroFerquency
  return teamType === TeamEnums.GUILDDUEL ? DBMgr.guildBattleUseHeroTime : undefined
}

export function fightsLeft(teamType: number, hero: number): FightsLeft | undefined {
  const allowed = fightsAllowed(teamType)
  if (allowed === undefined) return undefined
  const mode = teamType === TeamEnums.GUILDDUEL ? GuildDuelModel : WorldMapScene.instance
  return { left: mode.heroChallengRemaining(hero), allowed }
}

/** Draws the counter "use_pro" of a card or a slot, or hides it where there is no limit. */
export function showFightsLeft(counter: Node, fights: FightsLeft | undefined, color: string): void {
  counter.active = !!fights
  if (!fights) return
  const label = counter.need('lb_1', Label)
  label.text = `${fights.left}/${fights.allowed}`
  label.node.color = fights.left > 0 ? color : USED_UP_COLOR
}
