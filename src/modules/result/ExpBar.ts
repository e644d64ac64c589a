import { Label, type Node, Skeleton, tween } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { int } from '#utils/num.ts'

const WIDTH = 446
const FILL_SECONDS = 0.5
const LEVEL_UP_SOUND = 3008

/** 0 at the top level. */
const needed = (level: number) => int(DBMgr.data.LeaderLvUpDB[level]?.requirExp)
const widthOf = (exp: number, level: number) => WIDTH * (needed(level) ? Math.min(1, exp / needed(level)) : 1)

/** The player's experience after a fight of the main line: it fills, and starts anew for each level that he gained. */
export class ExpBar {
  readonly node: Node
  readonly #bar: Node
  readonly #effect: Skeleton
  _addExp = 0
  /** The level that the animation is at. */
  _curLv = 0

  constructor(node: Node) {
    this.node = node
    this.#bar = node.need('bar')
    this.#effect = node.need('barEff', Skeleton)
  }

  get lab(): number {
    return int(this.node.need('lb_4', Label).text)
  }

  set lab(exp: number) {
    this.node.need('lb_4', Label).text = Math.floor(exp)
  }

  /** Shows how things stood before the fight. */
  fill(): void {
    const { userLv, userExp } = UserModel.instance
    if (!SceneModel.plv) {
      SceneModel.plv = userLv
      SceneModel.pexp = userExp
    }
    const { plv, pexp } = SceneModel
    this._addExp = userExp - pexp
    for (let level = plv; level < userLv; level++) this._addExp += needed(level)
    this._curLv = plv
    this.node.need('lb_3', Label).text = `+${this._addExp}`
    this.lab = pexp
    this.#bar.width = widthOf(pexp, plv)
    this.#showLevel(plv)
  }

  #showLevel(level: number): void {
    this.node.need('lb_2', Label).text = `${DBMgr.getLang(1001 /* 等级 */)}:${level}`
    this.node.need('lb_5', Label).text = needed(level) ? `/${needed(level)}` : ''
  }

  /** One level's share of the animation; it goes on by itself. */
  grow(): void {
    const { userLv, userExp } = UserModel.instance
    const level = this._curLv++
    this.#effect.node.active = level <= userLv
    if (level > userLv) return
    const passes = level < userLv
    const exp = passes ? needed(level) : userExp
    const width = widthOf(exp, level)
    this.#showLevel(level)
    if (passes) MsgMgr.emit('SOUND', LEVEL_UP_SOUND)
    if (level > SceneModel.plv) {
      this.lab = 0
      this.#bar.width = 0
    }
    const from = this.lab
    this.#effect.setAnimation(0, 'animation')
    // on the node, so that it ends with the window
    tween(this.#bar)
      .parallel(
        bar => bar.to(FILL_SECONDS, { width }),
        count =>
          count.custom(FILL_SECONDS, () => share => {
            this.lab = from + (exp - from) * share
          }),
      )
      .call(() => this.grow())
      .start()
  }
}
