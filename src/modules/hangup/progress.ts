import { PiaoZiEffect } from '#common/PiaoZiEffect.ts'
import { make, platform, stopTweens, tween } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { TickerMgr } from '#koru/ticker/TickerMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { GuideMgr } from '#managers/GuideMgr.ts'
import { isMainScreenClear } from '#managers/guide/windows.ts'
import { PlotMgr } from '#managers/PlotMgr.ts'
import { PlotTrigger } from '#managers/plot/kinds.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { RATES_A_MINUTE, ratesOf } from '#modules/mainpanel/rates.ts'
import type { HangUp } from '#src/HangUp.ts'
import { avatarPlace, isPlace, onMap, routeShare, travelledRoute } from './chapterMap.ts'
import {
  chapterOf,
  checkpointBefore,
  checkpointOf,
  currentCheckpoint,
  isMainLinePassed,
  sectionOf,
} from './checkpoints.ts'
import { heroesOf, walkOn } from './march.ts'
import { Pace } from './StripState.ts'
import { Sound } from './sounds.ts'

/** What the device stores while a new chapter waits to be entered. */
export const CHAPTER_WAITS = '2'
const WALK_SECONDS = 1
const ARRIVAL_SECONDS = 0.5
const RATE_TIP_GAP = 0.25

/** Finds out where the avatar stands, and so which chapter the map shows. */
export function restoreChapter(strip: HangUp): void {
  const { curCheckpointId } = UserModel.instance
  const before = checkpointBefore(curCheckpointId)
  if (before && platform.storage.get(strip._passkey) === CHAPTER_WAITS) SceneModel.newChapter = true
  // In the middle of a chapter only an old box holds the player back, and that may have been claimed since.
  if (before?.chapterId === chapterOf(curCheckpointId) && SceneModel.newChapter) {
    SceneModel.newChapter = false
    platform.storage.remove(strip._passkey)
  }
  standAt(strip, before && (strip._nextplot || SceneModel.newChapter) ? before.id : curCheckpointId)
  strip.updateLv()
}

/** Puts the avatar at a checkpoint, unless an old box holds it further back. */
export function standAt(strip: HangUp, checkpointId: number): void {
  strip._curCheckpointId = checkpointId
  strip.checkBoxReward(checkpointId)
  strip._chapterindex = chapterOf(strip._curCheckpointId) - 1
}

/** After every fight, before `endGame` or `hide`. */
export function checkNext(strip: HangUp): void {
  strip._nextplot = false
  if (!SceneModel.winCheckpoint) return
  strip._nextplot = checkpointOf(UserModel.instance.maxCheckpointId)?.plotPoint !== currentCheckpoint()?.plotPoint
  strip.updateNext()
}

/** The player is back from a fight that returns to the strip. */
export function endGame(strip: HangUp): void {
  const { winCheckpoint, newChapter, funopenshow, fcNotChapter } = SceneModel
  if (winCheckpoint) {
    const somethingWaits = strip._nextplot || newChapter || GuideMgr.guiding || funopenshow || fcNotChapter
    if (isMainLinePassed()) strip.updateCheckPointState()
    else if (!somethingWaits) SceneModel.openCheckPointinfo(true)
    showNewRates(strip)
  }
  // The fight's end has put the city back, also where the strip counts as shown.
  strip.forceShow()
  strip.updateBoxEffect()
  strip.updatabZandorActivity()
  SceneModel.winCheckpoint = SceneModel.fcNotChapter = false
}

function showNewRates({ _node: root }: HangUp): void {
  const { threadCheckpoints, maxCheckpointId } = UserModel.instance
  const before = ratesOf(checkpointBefore(maxCheckpointId))
  ResMgr.loadPrefab('prefab/common/PiaoZiEffect', prefab => {
    for (const [index, rate] of ratesOf(threadCheckpoints).entries()) {
      const item = rate && DBMgr.data.itemsDB[rate.item]
      const isEmptyDailyRate = index === RATES_A_MINUTE && !Number(rate?.amount)
      if (!item || isEmptyDailyRate) continue
      TickerMgr.setTimeout(RATE_TIP_GAP * (index + 1), () => {
        // over a window they would cover its words
        if (!root.valid || !isMainScreenClear()) return
        const tip = root.add(make(prefab.data)).need('', PiaoZiEffect)
        tip.updateView(item.icon, item.name, String(before[index]?.amount ?? 0), `${rate.amount}/${rate.unit}`)
      })
    }
  })
}

export function toNextPlot(strip: HangUp): void {
  const target = currentCheckpoint()
  if (!target) return
  MsgMgr.emit('SOUND', Sound.WALK)
  strip._nextplot = false
  strip._curCheckpointId = strip.drawnCheckpointId = target.id
  strip._moveSpeed = Pace.MARCH
  heroesOf(strip).forEach(walkOn)

  const path = sectionOf(checkpointBefore(target.id))[0]?.coordinate ?? []
  const bends = path.slice(1).filter(isPlace)
  const stops = [...bends.map(bend => onMap(strip, bend)), avatarPlace(strip, target)]
  stopTweens(strip.avatar)
  const walk = tween(strip.avatar)
  for (const { x, y } of stops) walk.to(WALK_SECONDS / Math.max(path.length, 1), { x, y })
  walk
    .delay(ARRIVAL_SECONDS)
    .call(() => arrive(strip))
    .start()
  tween(travelledRoute(strip))
    .to(WALK_SECONDS, { fill: routeShare(strip, target) })
    .start()
  strip.updateNext()
}

function arrive(strip: HangUp): void {
  MsgMgr.emit('PLOTSOUND', 'daodaxinweizhi')
  strip.changeChapterBg()
  strip.createEnemy()
  PlotMgr.check(PlotTrigger.WALK_ENDED)
  strip.blocksInput = false
}
