import { Label, type Node } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { type Companion, EmbattleModel, type EmbattleTeam } from './EmbattleModel.ts'

// What cells do where several teams are edited together, and another one holds what they show.

export const CHANGE_EVENT = { gubaoId: 'EMBATTLEZHIBAOREFRESH', creaturId: 'EMBATTLECREATUREREFRESH' } as const

/** A single team goes without a name. */
export function holderName(holder: EmbattleTeam | undefined): string | undefined {
  const model = EmbattleModel.instance
  return holder && model.isMultiTeam ? model.teamIndexToName(model.getTeamIndex(holder.teamId)) : undefined
}

export function showTeamTag(tag: Node, name: string | undefined): void {
  tag.active = !!name
  tag.need('label', Label).text = name ?? ''
}

export function askToTake(what: string, holder: EmbattleTeam, take: () => void): void {
  TipMgr.embattleReplaceTip(DBMgr.getLang(2166 /* 该…已在…中上阵，是… */, what, holderName(holder) ?? ''), take)
}

/** The holder gets what the team on screen had, if anything. */
export function askToSwap(companion: Companion, id: number, what: string): void {
  const model = EmbattleModel.instance
  const team = model.getCurEmbattleTeam()
  const holder = model.holderOf(companion, id)
  if (!holder || holder === team) return
  askToTake(what, holder, () => {
    holder[companion] = team[companion]
    team[companion] = id
    MsgMgr.emit(CHANGE_EVENT[companion])
  })
}
