import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { type RedDotKey, RedDotKeys } from '#managers/RedDotKeys.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { Row } from '#model/db.ts'
import { UserModel } from '#model/UserModel.ts'
import { sameId } from '#utils/num.ts'
import type { OrnamentTag, OwnedOrnament, OwnedOrnaments } from './messages.ts'

/** What the rows of the four tables have in common. */
export interface Ornament {
  id: number
  /** Days that it lasts; 0 for ever. */
  time: number
  /** Not 0: it is listed only for who owns it. */
  show: number
}

/** One tab of the ornament window. */
export interface OrnamentKind<R extends Ornament = Ornament> {
  panel: string
  tag: OrnamentTag
  badge: RedDotKey
  selectEvent: 'HEARDITEMHANDLE' | 'HEARDFRAMEITEMHANDLE' | 'HEARDTITLEITEMHANDLE' | 'HEARDMODELITEMHANDLE'
  /** The fields of `MyOrnamentChange` that hold its listed rows, its selected index and what the player owns. */
  list: 'headsTbArr' | 'headsFramesTbArr' | 'headsTitleTbArr' | 'HeadsModelTbArr'
  selected: 'headsSelectIdx' | 'headFrameSelectIdx' | 'titleSelectIdx' | 'modelSelectIdx'
  owned: 'rspdHeadsMap' | 'rspdHeadsFrameMap' | 'rspdHeadsTitleMap' | 'rspdHeadsModelMap'

  rows(): readonly R[]
  load(done: (owned: OwnedOrnaments | null | undefined) => void): void
  howToObtain(row: R): string
  isWorn(row: R): boolean
  /** Whether it is listed before the rest; without this, if it is owned. */
  isWithinReach?(row: R): boolean
  /** Asks the server; only if that agrees does the player wear it. */
  wear(id: number, record: OwnedOrnament, done: () => void): void
  sendSeen(id: number): void
}

const user = () => UserModel.instance

export const avatars: OrnamentKind<Row<'HeadsDB'>> = {
  panel: 'head',
  tag: 'headTag',
  badge: RedDotKeys.MYHEAD,
  selectEvent: 'HEARDITEMHANDLE',
  list: 'headsTbArr',
  selected: 'headsSelectIdx',
  owned: 'rspdHeadsMap',
  rows: () => DBMgr.heads,
  load: done => Http.send(11403, {}, reply => done(reply.headsMap)),
  howToObtain: row => row.des,
  isWorn: row => row.icon === user().userPic,
  isWithinReach: row => !!user().heroMap[row.condition1[0] ?? 0],
  wear: (headsId, _, done) =>
    Http.send(11404, { headsId }, () => {
      user().userPic = headsId
      done()
      TipMgr.langTip(1578 /* 头像更换成功 */)
      MsgMgr.emit('HEADCHANGE')
    }),
  sendSeen: headId => Http.send(11410, { headId }),
}

export const frames: OrnamentKind<Row<'HeadsFrameDB'>> = {
  panel: 'headFrame',
  tag: 'frameTag',
  badge: RedDotKeys.MYHEADFRAME,
  selectEvent: 'HEARDFRAMEITEMHANDLE',
  list: 'headsFramesTbArr',
  selected: 'headFrameSelectIdx',
  owned: 'rspdHeadsFrameMap',
  rows: () => DBMgr.headFrames,
  load: done => Http.send(11407, {}, reply => done(reply.headsFrameMap)),
  howToObtain: row => row.describe,
  isWorn: row => sameId(row.id, user().userPicFrame),
  wear: (frameId, { ext }, done) =>
    Http.send(11408, { frameId }, () => {
      user().userHeadsFrameExt = ext ?? ''
      user().userPicFrame = frameId
      done()
      TipMgr.langTip(1619 /* 头像框更换成功 */)
      MsgMgr.emit('HEADFRAMECHANGE')
    }),
  sendSeen: frameId => Http.send(11409, { frameId }),
}

export const titles: OrnamentKind<Row<'HeadsTitleDB'>> = {
  panel: 'headTitle',
  tag: 'titleTag',
  badge: RedDotKeys.MYHEADTITLE,
  selectEvent: 'HEARDTITLEITEMHANDLE',
  list: 'headsTitleTbArr',
  selected: 'titleSelectIdx',
  owned: 'rspdHeadsTitleMap',
  rows: () => DBMgr.headsTitle,
  load: done => Http.send(11420, {}, reply => done(reply.headsTitleMap)),
  howToObtain: row => row.desc1,
  isWorn: row => sameId(row.id, user().headTitle),
  wear: (titleId, record, done) =>
    Http.send(11421, { titleId }, () => {
      markSeen(titles, titleId, record)
      user().headTitle = titleId
      done()
      TipMgr.langTip(1920 /* 称号更换成功 */)
      MsgMgr.emit('HEADTITLECHANGE')
    }),
  sendSeen: titleId => Http.send(11422, { titleId }),
}

export const models: OrnamentKind<Row<'HeadsModelDB'>> = {
  panel: 'headModel',
  tag: 'modelTag',
  badge: RedDotKeys.MYHEADMODEL,
  selectEvent: 'HEARDMODELITEMHANDLE',
  list: 'HeadsModelTbArr',
  selected: 'modelSelectIdx',
  owned: 'rspdHeadsModelMap',
  rows: () => DBMgr.headsModel,
  load: done => Http.send(11430, {}, reply => done(reply.headsModelMap)),
  howToObtain: row => row.desc,
  isWorn: row => sameId(row.id, user().headModel),
  wear: (modelId, _, done) =>
    Http.send(11431, { modelId }, () => {
      user().headModel = String(modelId)
      done()
      TipMgr.langTip(1921 /* 形象更换成功 */)
      MsgMgr.emit('HEADMODELCHANGE')
    }),
  sendSeen: modelId => Http.send(11432, { modelId }),
}

/** In the order of the tabs. */
export const ornamentKinds: readonly OrnamentKind[] = [avatars, frames, titles, models]

/** Takes the "new" mark off an ornament that has one, here at once and then on the server. */
export function markSeen(kind: OrnamentKind, id: number, record: OwnedOrnament | undefined): void {
  if (!record?.newest) return
  record.newest = 0
  kind.sendSeen(id)
}
