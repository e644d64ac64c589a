/*
 * Shows the old and the new title side by side after a rise, with the bonuses of both. A tap
 * closes the clouds over the comparison; behind them the content is hidden, the titles' window is
 * told to load anew and the reward is shown. When the clouds have parted, the window hides.
 */
import { Label, Skeleton } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { Answer } from '#types'
import { fillRows } from '#utils/fillRows.ts'
import { playOnce } from '#utils/playOnce.ts'
import { TianDaoTaskModel, type Title } from './TianDaoTaskModel.ts'

interface Rise {
  taskTb: Title
  rspd: Answer<12205>
}

declare module '#types' {
  interface Events {
    TIANDAOTASKLVUP: [rise: Rise]
  }
}

/** Compares the new title with the old one, and hands out its reward. */
export class TianDaoTaskLvUp extends UIBase {
  protected override undisturbed = true
  /** Until the player has tapped. */
  private rise: Rise | undefined

  override init(): void {
    this.popup = Entrance.ZOOM
    this.openOn('TIANDAOTASKLVUP', this.showHandler)
    this.tap('content/blackBg', this.playYunAction)
  }

  showHandler(rise: Rise): void {
    const next = rise.taskTb
    // Ids are taken to follow each other without gaps. Below the first title there is no row, so
    // the old side shows the word for none and bonuses of 0.
    const old = DBMgr.data.TiandaoTaskDB[next.id - 1]
    this.rise = rise
    this.showTitle('content/cur', old)
    this.showTitle('content/next', next)
    fillRows(this.need('content/attrs'), [...next.titleMarkup.entries()], (line, [index, [attribute, bonus]]) => {
      line.need('name', Label).text = DBMgr.getLang(attribute)
      // Old and new bonuses are paired by position, not by attribute, so neighbouring titles must
      // list their attributes in the same order.
      line.need('cur', Label).text = old?.titleMarkup[index]?.[1] ?? '0'
      line.need('next', Label).text = bonus
    })
  }

  private showTitle(path: string, title: Title | undefined): void {
    this.need(path, Label).text = title?.titleName ?? DBMgr.getLang(1057 /* 无 */)
    this.need(path).color = SceneModel.qualityColorHeidi[title?.titleQuality ?? 1] ?? '#ffffff'
  }

  playYunAction(): void {
    const { rise } = this
    if (!rise) return
    // Cleared before the animation starts, so further taps neither replay it nor show the reward
    // twice.
    this.rise = undefined
    const clouds = this.need('clouds', Skeleton)
    playOnce(clouds, 'dazhuanchang1', () => {
      this.need('content').opacity = 0
      MsgMgr.emit('TIANDAOTASKLVUPSUCESS')
      TipMgr.modifyRewardDataTip(rise.taskTb.reward, rise.rspd.shareResult)
      // The reply has served its purpose once the reward is shown; `rise` kept its own reference
      // to it until here.
      TianDaoTaskModel.successData = undefined
      playOnce(clouds, 'dazhuanchang3', () => this.hide())
    })
  }
}
