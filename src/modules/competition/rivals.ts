import { PlayerAvatar } from '#common/PlayerAvatar.ts'
import { TouXian } from '#common/TouXian.ts'
import type { Node } from '#engine'
import { DBMgr } from '#managers/DBMgr.ts'
import type { RivalTeamData } from '#model/scene/RivalTeam.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Num } from '#types'
import type { ShownTeam } from './teams.ts'

interface Person {
  uId: Num
  name?: string
  pic?: Num
  lv?: Num
  frame?: Num
  serial?: string
  title?: Num
}

interface NameStyle {
  size: number
  color: string
  /** 1 lets the name end at its place. */
  anchor?: number
}

/** Fills the "PlayerAvatar" and "TouXian" under a node. */
export function showPerson(holder: Node, person: Person, style: NameStyle, clickable = true): void {
  const { uId, pic, lv, frame, serial, title, name = '' } = person
  holder.need('PlayerAvatar', PlayerAvatar).updateView(uId, pic, lv, frame, null, clickable, serial)
  const tag = holder.need('TouXian', TouXian)
  tag.updateView(title, name)
  tag.userNameFontSize = style.size
  tag.userNameColor = style.color
  if (style.anchor !== undefined) tag.anchorX = style.anchor
}

export function ownPerson(): Person {
  const user = UserModel.instance
  const { uId, name, userPicId: pic, userLv: lv, userPicFrame: frame, userHeadsFrameExt: serial } = user
  return { uId, name, pic, lv, frame, serial, title: user.maxTianDaoId }
}

/** A rival's team, as the server or the tables give it. */
export function rivalTeam(record: RivalTeamData | undefined): ShownTeam | undefined {
  if (!record) return undefined
  const { heroMap, team, creatur, gubaoMap, fightValue } = record
  return { heroMap, team, creature: creatur, power: fightValue, stars: gubaoMap?.[team.gubaoId ?? 0]?.star }
}

/** The teams of a made-up rival; none for a player. */
export const robotTeams = (rival: number): RivalTeamData[] | undefined => DBMgr.formatData(rival)
