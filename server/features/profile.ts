/*
 * Keeps the player's wardrobe of avatars, frames, titles and models, and lets him wear what he
 * owns. updateWardrobe runs on entering and after requests, compares the tables with his heroes
 * and checkpoints, and adds what is missing. Records stay after they expire; current filters them
 * out for lists and choices. News is tracked twice: by item in newest, and by tab in hasNews,
 * which feeds the badges.
 */
import { DAY_MS } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { OrnamentTag, OwnedOrnament, OwnedOrnaments } from '#modules/myinfo/messages.ts'
import { defineFeature, flag, optional, owned, type Player, whole } from '#server/kit.ts'

declare module '#server/types.ts' {
  interface Notes {
    /** By tab: all that the player ever got, and whether something has come since he last looked. */
    wardrobe: Record<OrnamentTag, { records: OwnedOrnaments; hasNews: boolean }>
  }
}

/**
 * What the four tables have in common. The time is in days, with 0 for no end, and numbered items
 * carry a serial number.
 */
interface Earned {
  id: number
  time: number
  numbered?: boolean
}

const TAGS = ['headTag', 'frameTag', 'titleTag', 'modelTag'] as const
const BADGES = { headTag: 35, frameTag: 34, titleTag: 96, modelTag: 97 } as const
const FIRST_MODEL = 1

/**
 * A hero of 0 or undefined stands for no condition, so such an item belongs to everybody.
 */
const hasHero = ({ info }: Player, hero: number | undefined) => !hero || !!info.heroMap[hero]
const hasPassed = ({ info }: Player, checkpoint: number) => info.mainLineInfoResult.maxCheckpointId >= checkpoint

const earned: Record<OrnamentTag, (player: Player) => Earned[]> = {
  headTag: player => DBMgr.heads.filter(({ condition1 }) => hasHero(player, condition1[0])),
  frameTag: player => DBMgr.headFrames.filter(({ checkpoint }) => hasPassed(player, checkpoint)),
  titleTag: player => DBMgr.headsTitle.filter(({ checkpoint }) => hasPassed(player, checkpoint)),
  // The first model is given whatever its roleId says, so nobody is left without one.
  modelTag: player => DBMgr.headsModel.filter(({ id, roleId }) => id === FIRST_MODEL || hasHero(player, roleId)),
}

/**
 * A function, so that each tab gets objects of its own and a record added to one does not appear
 * in the others.
 */
const emptyTab = () => ({ records: {}, hasNews: false })

/** The avatars, frames, titles and models of the profile. Heroes and checkpoints bring them. */
export default defineFeature({
  notes: { wardrobe: { headTag: emptyTab(), frameTag: emptyTab(), titleTag: emptyTab(), modelTag: emptyTab() } },
  messages: {
    11403: player => ({ headsMap: current(player, 'headTag') }),
    11407: player => ({ headsFrameMap: current(player, 'frameTag') }),
    11420: player => ({ headsTitleMap: current(player, 'titleTag') }),
    11430: player => ({ headsModelMap: current(player, 'modelTag') }),

    11404(player, { headsId }) {
      // Called for its check: it fails on anything the player does not own or that has expired,
      // before the picture is changed. The three handlers below rely on the same order.
      recordOf(player, 'headTag', headsId)
      player.info.baseInfo.userPic = whole(headsId)
    },
    11408(player, { frameId }) {
      // The serial number is copied along with the frame, as baseInfo holds what others see
      // without looking into the wardrobe.
      player.info.baseInfo.userHeadsFrameExt = recordOf(player, 'frameTag', frameId).ext ?? ''
      player.info.baseInfo.userHeadsFrame = whole(frameId)
    },
    11421(player, { titleId }) {
      recordOf(player, 'titleTag', titleId)
      player.info.baseInfo.headTitle = whole(titleId)
    },
    11431(player, { modelId }) {
      recordOf(player, 'modelTag', modelId)
      player.info.baseInfo.headModel = String(whole(modelId))
    },

    11410: (player, { headId }) => markSeen(player, 'headTag', headId),
    11409: (player, { frameId }) => markSeen(player, 'frameTag', frameId),
    11422: (player, { titleId }) => markSeen(player, 'titleTag', titleId),
    11432: (player, { modelId }) => markSeen(player, 'modelTag', modelId),

    11411({ notes }, shown) {
      // A tab that the request leaves out, or sends as false, keeps its news.
      for (const tag of TAGS) if (optional(shown[tag], flag)) notes.wardrobe[tag].hasNews = false
    },
  },

  enter: updateWardrobe,
  afterRequest: updateWardrobe,

  badges: ({ notes }) => Object.fromEntries(TAGS.map(tag => [BADGES[tag], notes.wardrobe[tag].hasNews])),
})

/**
 * True without an end and also without a record. Wearing nothing, with an id of 0, therefore does
 * not count as expired.
 */
const lasts = ({ now }: Player, record: OwnedOrnament | undefined) => !record?.endTime || record.endTime > now

/** What the player has of a kind, without what has expired. */
function current(player: Player, tag: OrnamentTag): OwnedOrnaments {
  const all = Object.entries(player.notes.wardrobe[tag].records)
  return Object.fromEntries(all.filter(([, record]) => lasts(player, record)))
}

/**
 * Returns the stored record itself and not a copy, which is why markSeen can write to it.
 */
const recordOf = (player: Player, tag: OrnamentTag, id: unknown) => owned(current(player, tag), id)

function markSeen(player: Player, tag: OrnamentTag, id: unknown): void {
  recordOf(player, tag, id).newest = 0
}

/** Gives what has been earned, and takes off what has expired. What a player sets out with is not new to him. */
function updateWardrobe(player: Player): void {
  const { wardrobe, lastLogin } = player.notes
  const { baseInfo } = player.info
  for (const tag of TAGS) {
    const tab = wardrobe[tag]
    for (const { id, time, numbered } of earned[tag](player)) {
      // An expired record counts as well, so a timed item is given once and does not come back
      // after its end.
      if (tab.records[id]) continue
      // A time of 0 stays 0, for no end, while 7 ends seven days from now. The serial number is
      // worked out before the record is stored, so the player is not among the owners yet: after 4
      // others he gets "5".
      tab.records[id] = {
        newest: lastLogin ? 1 : 0,
        endTime: time && player.now + time * DAY_MS,
        ext: numbered ? String(ownersOfFrame(player, id) + 1) : '',
      }
      if (lastLogin) tab.hasNews = true
    }
  }
  // Follows the grants and takes off a frame together with its serial number. The record remains
  // in the wardrobe.
  if (!lasts(player, wardrobe.frameTag.records[baseInfo.userHeadsFrame])) {
    Object.assign(baseInfo, { userHeadsFrame: 0, userHeadsFrameExt: '' })
  }
  if (!lasts(player, wardrobe.titleTag.records[baseInfo.headTitle])) baseInfo.headTitle = 0
}

/**
 * Counts within the player's own server. Owners whose frame has expired are included, so their
 * numbers are not handed out again.
 */
function ownersOfFrame({ turn, sId }: Player, frame: number): number {
  return turn.roles(sId).filter(({ notes }) => notes.wardrobe.frameTag.records[frame]).length
}
