import { ActEnums } from '#enums/ActEnums.ts'
import { CampEnums } from '#enums/CampEnums.ts'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { Flash } from '#koru/shadertool/Flash.ts'
import type { RoleBase } from '../RoleBase.ts'

const CLONE_COLOR = '#00ffbd'
const FLASH_SECONDS = 0.2
/** A boss is hit all the time, and must not be a white shape throughout. */
const FLASH_STRENGTH = 0.55
/** A hero whose artifact has more stars than this wears its skin. */
const PLAIN_SKIN_STARS = 3

/** A fighter's figure: which one it is, its skin, its animation and its flash when he is hit. */
export class Body {
  readonly #fighter: RoleBase
  /** The animation that plays. */
  _act = ''
  private _loop = true
  /** His own figure, to come back to after a transformation. */
  private _prevurl = ''
  private _flash: Flash | undefined

  constructor(fighter: RoleBase) {
    this.#fighter = fighter
  }

  load(): void {
    const fighter = this.#fighter
    this._prevurl = fighter.url
    ResMgr.loadSpine(this._prevurl, fighter.skt, skt => {
      this.changeSkin()
      fighter.doAction(this._act, this._loop, true)
      if (fighter.vo.isImage) skt.node.color = CLONE_COLOR
      else this._flash ??= new Flash(skt, FLASH_STRENGTH)
    })
  }

  play(name: string, loop: boolean, force: boolean): boolean {
    if (name === this._act && !force) return false
    this._act = name
    this._loop = loop
    this.#fighter.stun = name === ActEnums.STUN
    this.#fighter.skt.setAnimation(0, name, loop)
    return true
  }

  changeSkin(): void {
    const { objectType, skt, vo } = this.#fighter
    if (objectType !== CampEnums.PLAYER) return
    const wanted = (vo.weapon?.starLv ?? 0) > PLAIN_SKIN_STARS ? 'yibao' : 'yuanshi'
    if (skt.data?.skins.some(skin => skin.name === wanted)) skt.skin = wanted
  }

  turn(): void {
    const form = this.#fighter.vo.turnedrole
    if (form) this.#become(`role/${form.actorID}`, true)
  }

  restore(): void {
    if (this.#fighter.vo.turnedrole) this.#become(this._prevurl, false)
  }

  #become(figure: string, turned: boolean): void {
    const fighter = this.#fighter
    ResMgr.loadSpine(figure, fighter.skt, () => {
      fighter.vo.turned = turned
      fighter.vo.playerPassive(false)
      fighter.list = []
      if (!turned) this.changeSkin()
      fighter.idle()
    })
  }

  flash(): void {
    if (this._flash) this._flash.duration = FLASH_SECONDS
  }

  endFlash(): void {
    this._flash?.restore()
  }
}
