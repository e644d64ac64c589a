import { platform } from '#engine'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'

const GENERAL = 'enbattleCaptainAniTip'
const SPECIFIC = 'enbattleSpecificCaptainAniTip'
const FORCED = 'isSpecificTCaptainForceGuide'

const keyOf = (name: string) => `${name}${UserModel.instance.uId}`
const today = () => String(SceneModel.getOpenSeverDay())
const isOn = (name: string) => platform.storage.get(keyOf(name)) !== '0'
const turn = (name: string, on: boolean) => platform.storage.set(keyOf(name), on ? '1' : '0')
const isOnToday = (name: string) => isOn(name) || platform.storage.get(keyOf(`${name}Time`)) !== today()

function turnForToday(name: string, on: boolean): void {
  turn(name, on)
  platform.storage.set(keyOf(`${name}Time`), today())
}

/** Which advice on the leader the player still gets, on this device. The two tips come back with the next game day. */
export class AdviceSwitches {
  readonly #holdsSpecificHero: () => boolean

  constructor(holdsSpecificHero: () => boolean) {
    this.#holdsSpecificHero = holdsSpecificHero
  }

  get enableCaptainAniTip(): boolean {
    return isOnToday(GENERAL)
  }
  set enableCaptainAniTip(on: boolean) {
    turnForToday(GENERAL, on)
  }

  get enableSpecificTCaptainAniTip(): boolean {
    return this.#holdsSpecificHero() && isOnToday(SPECIFIC)
  }
  set enableSpecificTCaptainAniTip(on: boolean) {
    turnForToday(SPECIFIC, on)
  }

  /** The first time, the specific tip takes the player by the hand. */
  get isSpecificTCaptainForceGuide(): boolean {
    return isOn(FORCED)
  }
  set isSpecificTCaptainForceGuide(on: boolean) {
    turn(FORCED, on)
  }
}
