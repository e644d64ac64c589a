import { Label, type Node, Skeleton, Sprite } from '#engine'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Num } from '#types'
import { num } from '#utils/num.ts'
import { PlayerAvatar } from '../PlayerAvatar.ts'
import { TouXian } from '../TouXian.ts'

/** A player in a ranking. Messages have several names for id, name and picture; any of them will do. */
export interface RankedPlayer {
  id?: Num
  uId?: Num
  userId?: Num
  name?: string
  userName?: string
  pic?: Num
  userPic?: Num
  userHeadsFrame?: Num
  userHeadsFrameExt?: string | null
  tianDaoId?: Num
  userTitle?: Num | null
  userModel?: Num | null
}

const ROW_NAME_SIZE = 22
const PODIUM_NAME_SIZE = 20
const LAST_NUMBERED_RANK = 100
/** Asks a ranking for hardly more than the player's own place. */
export const OWN_RANK = { minRank: 0, maxRank: 1 }

/** A copy that is filled up with free places to `length`; a longer list is cut, unless `cuts` is off. */
export function padRanks<T>(list: readonly T[] | null | undefined, length: number, cuts = true): (T | undefined)[] {
  return Array.from({ length: cuts ? length : Math.max(length, list?.length ?? 0) }, (_, index) => list?.[index])
}

/** "未上榜", the number, or "100+" beyond the last rank that is numbered. */
export function rankText(rank: number | undefined, last = LAST_NUMBERED_RANK): string {
  if (!rank || rank < 1) return DBMgr.getLang(1114 /* 未上榜 */)
  return rank > last ? `${last}+` : String(rank)
}

/** The player himself, as a ranking would list him. */
export function ownEntry(): RankedPlayer {
  const { uId, name, userPicId, userPicFrame, userHeadsFrameExt, maxTianDaoId } = UserModel.instance
  return { uId, name, pic: userPicId, userHeadsFrame: userPicFrame, userHeadsFrameExt, tianDaoId: maxTianDaoId }
}

function showName(holder: Node, player: RankedPlayer, size: number): void {
  const tag = holder.need('TouXian', TouXian)
  tag.updateView(player.tianDaoId, player.userName ?? player.name ?? '')
  tag.userNameFontSize = size
}

/** Fills the "PlayerAvatar" and "TouXian" under a node; the level shows where one is given. */
export function showRankedPlayer(holder: Node, player: RankedPlayer, level?: Num): void {
  const id = player.uId ?? player.userId ?? player.id ?? 0
  const avatar = holder.need('PlayerAvatar', PlayerAvatar)
  avatar.updateView(
    id,
    player.userPic ?? player.pic,
    level,
    player.userHeadsFrame,
    null,
    true,
    player.userHeadsFrameExt,
  )
  showName(holder, player, ROW_NAME_SIZE)
}

/** A medal for the first three places, and the number for the others. */
export function showPlace(medal: Node, number: Node, place: number): void {
  const frame = SceneModel.rankIcon[place]
  medal.active = frame !== undefined
  number.active = !medal.active
  number.need('', Label).text = place
  if (frame) medal.need('', Sprite).src = `ui/public#${frame}`
}

/**
 * Fills the kit's `RankRow` for the index of a list, with a level where one is given. Answers the node of the window's own
 * columns.
 */
export function showRankRow(row: Node, index: number, player: RankedPlayer | undefined, level?: Num): Node {
  const main = row.need('main')
  const body = main.find('hasBody') ?? main.need('hasbody')
  showPlace(main.need('rankImg'), main.find('lab_rank') ?? main.need('rankLbl'), index + 1)
  main.need('nobody').active = !player
  body.active = player !== undefined
  if (player) showRankedPlayer(body, player, level)
  return body
}

/** Fills the kit's `OwnRank`; without a rank it says so. Answers the node that holds the window's own columns. */
export function showOwnRank(own: Node, rank: Num | undefined, player = ownEntry()): Node {
  const body = own.need('hasRank')
  body.active = typeof rank === 'string' || (rank ?? 0) > 0
  own.need('notRank').active = !body.active
  body.need('rankLbl', Label).text = rank ?? ''
  if (body.active) showRankedPlayer(body, player)
  return body
}

/** Lets a player's chosen figure stand in "q_role" and his head title play in "appellation", where he has them. */
export function showFigure(holder: Node, { userModel, userTitle }: RankedPlayer): void {
  const title = holder.need('appellation', Skeleton)
  title.node.active = num(userTitle ?? 0) > 0
  if (userTitle) SceneModel.loadHeadTitle(userTitle, title, holder)
  const figure = holder.need('q_role', Skeleton)
  figure.node.active = num(userModel ?? 0) > 0
  if (!userModel || !figure.node.active) return
  ResMgr.loadSpine(UserModel.instance.heroSetQForm(userModel), figure, () => figure.setAnimation(0, 'wait', true))
}

/** Fills the kit's `Podium` from the head of a list. Answers the "hasBody" of each place. */
export function showPodium(podium: Node, players: readonly (RankedPlayer | undefined)[]): Node[] {
  return [0, 1, 2].map(place => {
    const player = players[place]
    const body = podium.need(`top${place}/hasBody`)
    body.active = player !== undefined
    podium.need(`top${place}/noBody`).active = !player
    if (player) {
      showName(body, player, PODIUM_NAME_SIZE)
      showFigure(body, player)
    }
    return body
  })
}
