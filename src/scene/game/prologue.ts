import type { SkillIcon } from '#common/SkillIcon.ts'
import { Node, Skeleton } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { namingCue } from '#modules/rename/cue.ts'
import type { Game } from '#src/Game.ts'
import { int } from '#utils/num.ts'
import { Enemy } from '../Enemy.ts'
import { startInPlace } from './opening.ts'

// The first fight of all: each wave teaches a longer run of cards, and a scroll ends it.

declare module '#types' {
  interface Events {
    /** Shows the pictures of a row of `FunctionDeclarationDB`; they have closed. */
    FUNDEC: [id: number | string]
    FUNDECHIDE: []
    /** The player may choose his name now. */
    PREFACERENAME: []
  }
}

/** From the left edge of the stage's view. */
const FIRST_WAVE_X = 200
const SCROLL_Y = -360
const Scroll = { arrives: '1', waits: '2', opens: '3' } as const

export function startPreface(game: Game): void {
  if (!SceneModel.preface || !SceneModel.starting) return
  startInPlace(game)
  game.showStart()
  const { right } = game._scene
  for (const node of right.children) if (node instanceof Enemy) node.x = FIRST_WAVE_X - right.x
  game._skillcell.init()
  game._skillcell.locked = true
  game._skillcell.stop = false
}

/** One card in the first wave, two in the second, three in the third. */
export function dealGuideCards({ _skillcell: conveyor, _battleList: [hero] }: Game): void {
  SceneModel.canclear = false
  for (let card = 0; card < SceneModel.round; card++) conveyor.createIcon(int(hero))
  conveyor.prefaceIcon = true
}

/** The wave's cards have come to rest: asks the conveyor which they are. */
export function prefaceSkillIcon(game: Game): void {
  MsgMgr.on('SKILLLINKED', game.skillLinked)
  MsgMgr.emit('GETSKILLICON', SceneModel.round)
}

export function skillLinked(game: Game, node: SkillIcon, node2?: SkillIcon, node3?: SkillIcon): void {
  MsgMgr.off('SKILLLINKED', game.skillLinked)
  const hints = [
    DBMgr.getLang(1946 /* 点击技能卡，英雄就会… */),
    DBMgr.getLang(1947 /* 两张相连的技能卡，威… */),
    DBMgr.getLang(1948 /* 三张相连，释放最强一… */),
  ]
  MsgMgr.emit('PREFACEGUIDE', { lb: hints[SceneModel.round - 1] ?? '', node, node2, node3 })
}

export function prefaceEnd(game: Game): void {
  if (game._prefaceeff) return
  const node = game.node.add(new Node('scroll'))
  node.y = SCROLL_Y
  game._prefaceeff = node.use(Skeleton)
  // The window waits unseen until the scroll has opened.
  namingCue.isGiven = false
  UIMgr.show(UIEnums.RENAME)
  ResMgr.loadSpine('effect/xinshouyindao_juanzhuo', game._prefaceeff, scroll => play(scroll, Scroll.arrives, game.pcmp))
}

function play(scroll: Skeleton, animation: string, done?: () => void): void {
  scroll.setCompleteListener(done)
  scroll.setAnimation(0, animation, !done)
}

/** The scroll has arrived and waits for a tap. */
export function pcmp(game: Game): void {
  const scroll = game._prefaceeff
  if (!scroll) return
  play(scroll, Scroll.waits)
  // It hangs from the lower edge; a tap anywhere on the screen opens it.
  scroll.node.resize(game.node.width, game.node.height)
  scroll.node.anchorY = 0
  scroll.node.once('touchend', game.prefaceHandler)
  MsgMgr.emit('PREFACEGUIDE', { lb: DBMgr.getLang(1949 /* 画卷在发光，点一点它… */), node: scroll.node, effect: true })
}

export function prefaceHandler(game: Game): void {
  MsgMgr.emit('PREFACEGUIDEEND')
  if (game._prefaceeff) play(game._prefaceeff, Scroll.opens, game.pcmp1)
}

/** The end of the fight takes the scroll away. */
export function pcmp1(): void {
  namingCue.isGiven = true
  MsgMgr.emit('PREFACERENAME')
  MsgMgr.emit('ENDGAME')
}
