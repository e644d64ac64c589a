/*
 * Lays out the main screen along its edges and fills the top bar from the player's data. initPos
 * computes every position from the stage width and does so again on each size change. The update
 * functions keep no values of their own: they copy what UserModel holds at that moment, so they
 * have to be called again after a change. Where one needs another, as updateTop needs updateFight,
 * it goes through the screen.
 */
import { serialText } from '#common/PlayerAvatar.ts'
import { TouXian } from '#common/TouXian.ts'
import { Label, Layout, Sprite, stage } from '#engine'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { Global } from '#src/Global.ts'
import type { MainUI } from '#src/MainUI.ts'
import { showImage } from '#utils/showImage.ts'

const EXP_WIDTH = 175
const NAME = { x: 98, size: 20, color: '#ffffff' } as const

/** Long screens have round corners and a notch. */
const inset = () => (Global.isLong ? Global.longdis : 0)

/** Puts the bars at the edges of the screen, and keeps them there when a browser's window changes. */
export function initPos(screen: MainUI): void {
  const column = screen._activitys.need('', Layout)
  // The padding and the button's x are read once, before the first placing. Read inside place,
  // they would already contain the inset, which would then add up with each resize.
  const { paddingRight } = column
  const trusteeshipX = screen._trusteeshipBtn.x
  const place = () => {
    // x counts from the middle: a stage 1600 wide with an inset of 50 puts the edges at -750 and
    // 750. The activity column goes to the full 800 instead and takes the inset as padding.
    placeAtEdges(screen, stage.width / 2 - inset())
    screen._activitys.x = stage.width / 2
    column.paddingRight = paddingRight + inset()
    screen._trusteeshipBtn.x = trusteeshipX + inset()
    screen.moveBg(0)
  }
  place()
  screen.node.on('size', place)
}

function placeAtEdges(screen: MainUI, edge: number): void {
  const { _bottom, _mainTaskLayer, _chat } = screen
  _bottom.need('left').x = -edge
  _bottom.need('right').x = edge
  screen._topleft.x = -edge + 16
  screen._topright.x = edge - 14
  screen._uiLeft.x = -edge + 102
  _mainTaskLayer.x = -edge + _mainTaskLayer.width / 2 + 30
  // Follows the task layer, so the layer's x must be set first.
  screen.limitGiftBtn.x = _mainTaskLayer.x - 147
  _chat.x = -edge + 610
  _chat.need('faces').x = edge - 483
  // it goes for good once all of its rewards are claimed
  const clearanceEvent = screen._hangupnode.find('zandorActivity')
  if (clearanceEvent) clearanceEvent.x = edge - 140
}

export function updateTop(screen: MainUI): void {
  const user = UserModel.instance
  // 50 of 200 experience fills a quarter of the bar, 43.75 of 175; a surplus is capped at the full
  // width.
  const needed = DBMgr.data.LeaderLvUpDB[user.userLv]?.requirExp
  screen.updateFight()
  // the last level needs no more
  screen._head.need('bar').width = EXP_WIDTH * (needed ? Math.min(1, user.userExp / needed) : 1)
  screen._head.need('touXiang/lblLv', Label).text = user.userLv
  screen._topright.need('gold', Label).text = user.formatGold
  screen._topright.need('coin', Label).text = user.formatCoin
  Global.platform?.setSuperProperties()
}

export function updateFight(screen: MainUI): void {
  screen._fight.text = AttMgr.totalFight
}

export function updateHead(screen: MainUI): void {
  // The map's portrait is optional, hence find and the check in the loop.
  const onMap = screen._hangupnode.find('scroll/mask/bg/my/head/img', Sprite)
  for (const portrait of [screen._headicon, onMap]) {
    if (portrait) showImage(portrait, `icon/${UserModel.instance.userPic}`)
  }
  screen.updateHeadFrame()
}

export function updateHeadFrame({ _headFrameSkt: frame, _NoLab: label }: MainUI): void {
  const { userPicFrame, userHeadsFrameExt } = UserModel.instance
  const row = DBMgr.data.HeadsFrameDB[userPicFrame]
  // The label is a child of the frame's node, so without a row there is nothing left to fill.
  frame.node.active = !!row
  if (!row) return
  label.text = serialText(userHeadsFrameExt)
  label.node.active = label.text !== ''
  ResMgr.loadSpine(`headFrames/${row.icon}`, frame, () => frame.setAnimation(0, 'animation', true))
}

export function showName(screen: MainUI): void {
  const { maxTianDaoId, userName } = UserModel.instance
  const tag = screen._head.need('TouXian', TouXian)
  tag.updateView(maxTianDaoId, userName)
  tag.anchorX = 0
  tag.node.x = NAME.x
  tag.userNameFontSize = NAME.size
  tag.userNameColor = NAME.color
}
