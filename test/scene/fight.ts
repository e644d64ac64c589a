import { stage } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { isStanding } from '#scene/fighter/sides.ts'
import { enemyFighters, ownFighters } from '#scene/game/fighters.ts'
import { battle, type FightOrder, orderFight } from '#src/dev/fights.ts'
import { frame, quiet } from '#test/game.ts'

/** Longer than any fight's countdown with its opening and closing. */
const LONGEST_FIGHT = 400

/**
 * Fights on the real `Game`, without a screen. Log in first with `game.login(setup, { main: true })`.
 *
 *     await fight.start({ auto: true })
 *     await fight.untilResult()
 */
export const fight = {
  get game() {
    return battle()
  },
  /** All who stand or lie on the player's side, and on the other. */
  get heroes() {
    return ownFighters(battle())
  },
  get enemies() {
    return enemyFighters(battle())
  },

  /** Orders a fight and waits until its heroes are on the stage. */
  async start(order?: FightOrder): Promise<void> {
    orderFight(order)
    await fight.until(() => SceneModel.running && fight.heroes.length > 0, 5)
  },

  /** Steps frames and all clocks until something holds. */
  async until(holds: () => unknown, seconds = LONGEST_FIGHT): Promise<void> {
    for (let frames = seconds * stage.rate; !holds(); frames--) {
      if (frames <= 0) throw new Error(`Still not so after ${seconds} s: ${holds}`)
      frame()
      await quiet()
    }
  },

  /** Waits until the sides of the current wave, or of the first one, are in reach of each other. */
  untilContact: (): Promise<void> => fight.until(() => SceneModel.faceToface && fight.enemies.length > 0),

  untilResult: (): Promise<void> => fight.until(() => UIMgr.isShow(UIEnums.NEWRESULT)),

  /** Fells whoever of a side stands now. */
  fell(side: 'heroes' | 'enemies'): void {
    for (const fighter of fight[side].filter(isStanding)) {
      fighter.vo.curHp = 0
      fighter.updateHp()
    }
  },

  /** Decides the fight without playing it, and waits until its result is settled. */
  async decide(outcome: 'win' | 'lose' | 'timeUp'): Promise<void> {
    const game = battle()
    await fight.until(() => !SceneModel.starting)
    if (outcome === 'timeUp') game._gametime = 1
    if (outcome === 'lose') fight.fell('heroes')
    await fight.until(() => {
      if (outcome === 'win') fight.fell('enemies')
      return game._showresult || game._prefaceeff || !SceneModel.running
    })
    await quiet()
  },
}
