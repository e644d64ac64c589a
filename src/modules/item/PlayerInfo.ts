/*
 * Shows a rival from the arena with his portrait, title, team, treasure and creature, and offers
 * one button against him. All of it is drawn from the RivalInfo that PLAYERINFO carries, and
 * nothing is asked of the server here. The button does not start a fight itself: it emits
 * playerInfoFight with the rival's location and closes the window, leaving the rest to whoever
 * listens.
 */
import { PlayerAvatar } from '#common/PlayerAvatar.ts'
import { TouXian } from '#common/TouXian.ts'
import { Label, Sprite } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance, Layer } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { RivalInfo } from '#managers/tip/events.ts'
import { RoleHeadView } from '#modules/HeroView/RoleHeadView.ts'
import type { Num } from '#types'
import { GameTool } from '#utils/GameTool.ts'

declare module '#types' {
  interface Events {
    /** The player challenges or sweeps the rival at this place of the arena's list. */
    playerInfoFight: [location: Num]
  }
}

const CHALLENGE = {
  frame: 'btn_common_yellow',
  color: '#FFF7DD',
  outline: '#A15E2A',
  // A function, so that the text is looked up when the button is drawn and not while the module
  // loads.
  text: () => DBMgr.getLang(1528 /* 挑战 */),
}
const SWEEP = {
  frame: 'btn_common_blue',
  color: '#E3FAFF',
  outline: '#4A6C7C',
  text: () => DBMgr.getLang(1577 /* 碾压 */),
}

/** A rival of the arena, and the button to fight him. */
export class PlayerInfo extends UIBase {
  protected override layer = Layer.TOP

  override init(): void {
    this.popup = Entrance.ZOOM
    this.openOn('PLAYERINFO', rival => {
      this.showPlayer(rival)
      this.showTeam(rival)
      this.showAction(rival)
    })
    this.tap('bg', this.hide)
  }

  private showPlayer(rival: RivalInfo): void {
    const { uId, userPic, userLv, userPicFrame, userHeadsFrameExt } = rival
    // A missing or empty frame falls back to frame '1'.
    this.need('PlayerAvatar', PlayerAvatar).updateView(
      uId,
      userPic,
      userLv,
      userPicFrame || '1',
      undefined,
      true,
      userHeadsFrameExt,
    )
    const tag = this.need('TouXian', TouXian)
    tag.updateView(rival.tianDaoId, rival.userName)
    // With the anchor at the left edge, names of different lengths all begin at x = -140.
    tag.anchorX = 0
    tag.node.x = -140
    tag.userNameFontSize = 24
    tag.userNameColor = '#E1D9EC'
    this.need('power', Label).text = rival.fightingValue
  }

  private showTeam({ team: { teamHeroIdList, gubaoId = 0 }, heroMap, teamCreatur }: RivalInfo): void {
    // The ids come either as an array or as one string with commas: '101,205' becomes two ids. An
    // id that heroMap lacks adds no head, so an unfilled place leaves no gap.
    const ids = typeof teamHeroIdList === 'string' ? teamHeroIdList.split(',') : teamHeroIdList
    for (const { roleId, lv, starLv } of ids.flatMap(id => heroMap[id] ?? [])) {
      this.need('heroes').add(RoleHeadView.create()).show(roleId, lv, starLv)
    }
    // Without a treasure, or with an id that has no row, the icon is blank and the lock shows
    // instead.
    const treasure = gubaoId > 0 ? DBMgr.row('ActiveGubaoDB', gubaoId) : undefined
    this.need('gubao/icon', Sprite).src = treasure ? `icon/${treasure.icon}` : ''
    this.need('gubao/lock').active = !treasure
    for (const part of ['quality', 'head']) this.need(`creatur/${part}`).active = Boolean(teamCreatur)
    if (teamCreatur) GameTool.updateCreatur(this.need('creatur'), teamCreatur)
  }

  private showAction({ freeNum, currRank, rank, location }: RivalInfo): void {
    const button = this.need(freeNum > 0 ? 'btnFree' : 'btnCost')
    // A smaller number is a better rank. With currRank 50 and rank 12 the button reads as a
    // challenge; with 12 against 50, or equal ranks, as a sweep. Only the look differs, since the
    // tap emits the same event for both.
    const { frame, color, outline, text } = currRank > rank ? CHALLENGE : SWEEP
    const label = button.need('lb', Label)
    button.active = true
    button.need('', Sprite).src = `ui/public#${frame}`
    label.text = text()
    label.outline = outline
    label.node.color = color
    this.tap(button, () => {
      MsgMgr.emit('playerInfoFight', location)
      this.hide()
    })
  }
}
