/*
 * Runs the treasures and creatures of both teams and the enemy's first skill: it draws their
 * buttons, counts their cooldowns down and casts them. The energy, cooldowns and remaining uses
 * live on the game object, and the buttons only mirror them. Call `prepare` once the teams are
 * known, then `tick` every tenth of a second. Taps and automatic casts go through the same
 * handlers, which check the conditions themselves, pay first and cast afterwards. Treasures cost
 * energy, while creatures have a limited number of uses.
 */
import { DBMgr } from '#managers/DBMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { Game } from '#src/Game.ts'
import { cooldownOf } from '../game/fighters.ts'
import type { RoleBase } from '../RoleBase.ts'
import { GubaoSkill } from '../skills/GubaoSkill.ts'
import { BEHIND_FIGHTERS } from '../skills/kinds.ts'
import { PetSkill } from '../skills/PetSkill.ts'
import { PowerButton } from './PowerButton.ts'

/** The player's powers by their numbers. */
export const Power = { TREASURE: 1, PET: 2, SECOND_TREASURE: 3, SECOND_PET: 4 } as const

const POWERS = Object.values(Power)
/**
 * Fields of the game that `tick` lowers, in seconds; a cooldown missing here would not run down in
 * it.
 */
const COOLDOWNS = [
  '_skill1cdtime',
  '_skill2cdtime',
  '_skill3cdtime',
  '_skill4cdtime',
  '_eskill1cdtime',
  '_eskill2cdtime',
] as const
const TICK = 0.1
/** An ultimate appears so far left of its button, and so high over it: the player's own, and any other. */
const ULTIMATE = { left: 420, ownLift: 180, lift: 150 }
/** From this charge on a button asks for a tap. */
const BECKON_SHARE = 1 / 3

/** What a team casts besides its cards: its treasure's ultimate, paid with energy, and its creature's skill. */
export class Powers {
  readonly #game: Game
  /** Each of the first team's powers has its button and a small one in the two-team layout. */
  readonly #treasure: readonly [PowerButton, PowerButton]
  readonly #pet: readonly [PowerButton, PowerButton]
  readonly #secondTreasure: PowerButton
  readonly #secondPet: PowerButton

  constructor(game: Game) {
    this.#game = game
    const button = (path: string) => new PowerButton(game.need(`ui/${path}`))
    this.#treasure = [button('btns/skill1'), button('newOperation/btns1/skill1')]
    this.#pet = [button('btns/skill2'), button('newOperation/btns1/skill2')]
    this.#secondTreasure = button('newOperation/btns2/skill1')
    this.#secondPet = button('newOperation/btns2/skill2')
    // Just the large buttons listen for taps; the small ones are only drawn here.
    game.need('ui/btns/skill1/dk_zhandou_ewjn').on('touchend', () => this.skill1Handler())
    game.need('ui/btns/skill2').on('touchend', () => this.skill2Handler())
  }

  /** Shows the buttons of the powers that the teams have brought. */
  prepare(): void {
    const { _gubaodata, _gubaodata2, _pet, _pet2, isPvp } = this.#game
    // A team without a treasure yields no icon, and `equip` then hides the button.
    const iconOf = (treasure: typeof _gubaodata) => treasure && DBMgr.data.ActiveGubaoDB[treasure.id]?.icon
    for (const button of this.#treasure) button.equip(iconOf(_gubaodata))
    // In PvP the first creature has no button, in line with `skill2Handler`, which refuses to cast
    // there.
    for (const button of this.#pet) button.equip(isPvp ? undefined : creatureOf(_pet)?.head)
    this.#secondTreasure.equip(iconOf(_gubaodata2))
    this.#secondPet.equip(creatureOf(_pet2)?.head)
    this.#secondTreasure.auto = true
    this.#secondPet.auto = true
    this.autoHide()
  }

  get hasButtons(): boolean {
    // The large button can stand for its pair, since `prepare` equips both with the same icon.
    return this.#treasure[0].node.active || this.#pet[0].node.active
  }

  /** Marks the powers that cast by themselves. */
  autoHide(): void {
    for (const button of this.#treasure) button.auto = this.#isAuto(SceneModel.auto1)
    for (const button of this.#pet) button.auto = this.#isAuto(SceneModel.auto2)
  }

  #isAuto(flag: boolean): boolean {
    // The two-team layout casts by itself, whatever the player's own setting says.
    return flag || SceneModel.isNewOperation
  }

  /** Every tenth of a second of the fight: cooldowns pass, and what is due and on auto casts. */
  tick(): void {
    const game = this.#game
    // Repeated steps of 0.1 are not exact: 0.3 ends a hair below zero after three. Hence the tests
    // for `<= 0` instead of equality.
    for (const cooldown of COOLDOWNS) if (game[cooldown] > 0) game[cooldown] -= TICK
    this.enemySkill1Handler()
    game.enemySkill2Handler()
    // Cooldowns have already moved on, so a power whose wait ends in this tick can cast in it. The
    // second team's powers are only drawn by this loop; the two calls after it cast them.
    for (const power of POWERS) this.updateSkill(power)
    this.skill3Handler()
    this.skill4Handler()
  }

  /** Draws a power's button. The first team's powers cast when they are due and on auto. */
  updateSkill(power: number): void {
    if (power === Power.TREASURE) {
      // Drawn even when nothing is cast; a successful cast draws the button again with its new
      // cooldown.
      this.#drawTreasure()
      if (this.#isAuto(SceneModel.auto1)) this.skill1Handler()
    } else if (power === Power.PET) {
      this.#drawPet()
      if (this.#isAuto(SceneModel.auto2)) this.skill2Handler()
    } else if (power === Power.SECOND_TREASURE) {
      this.#secondTreasure.showCharge(this.#game._skill3energy / this.#game._skillmax)
    } else this.#drawSecondPet()
  }

  #drawTreasure(): void {
    const { _skill1Id, _skill1energy, _skill1cdtime, _skillmax } = this.#game
    if (!_skill1Id) return
    const share = _skill1energy / _skillmax
    // A power on auto needs no tap, so it doesn't beckon. With a maximum of 900, the others start
    // at 300 energy.
    const beckon = !this.#isAuto(SceneModel.auto1) && share >= BECKON_SHARE
    for (const button of this.#treasure) {
      button.showCharge(share)
      button.showCooldown(_skill1cdtime, cooldownOf(_skill1Id), beckon)
    }
  }

  #drawPet(): void {
    const { _skill2Id, _skill2times, _skill2cdtime } = this.#game
    if (!_skill2Id) return
    const length = cooldownOf(_skill2Id)
    for (const button of this.#pet) {
      button.uses = _skill2times
      // For creatures the charge shows how much of the cooldown has passed; with no uses left it
      // stays empty.
      button.showCharge(_skill2times > 0 ? readiness(_skill2cdtime, length) : 0)
      // a spent creature stays under the veil
      if (_skill2times > 0) button.showCooldown(_skill2cdtime, length, !this.#isAuto(SceneModel.auto2))
      else {
        // Raises the full veil, which also writes "1.0" as the seconds; `showSpent` has to come
        // after it to wipe that text.
        button.showCooldown(1, 1, false)
        button.showSpent()
      }
    }
  }

  #drawSecondPet(): void {
    const { _skill4Id, _skill4times, _skill4cdtime } = this.#game
    if (!_skill4Id) return
    this.#secondPet.showCharge(readiness(_skill4cdtime, cooldownOf(_skill4Id)))
    if (_skill4times <= 0) this.#secondPet.showSpent()
  }

  #isDue(skillId: number, energy: number, cooldown: number): boolean {
    // Skill id 0 means there is no such power, so the handlers may be called for teams that
    // brought none.
    return skillId > 0 && cooldown <= 0 && energy >= this.#game._skillconsume
  }

  skill1Handler(): void {
    const game = this.#game
    // Taps and ticks both arrive here, so a tap that comes too early costs nothing.
    if (game._skillcell.stop || !this.#isDue(game._skill1Id, game._skill1energy, game._skill1cdtime)) return
    // Only the price is taken off; energy above it counts towards the next ultimate.
    game._skill1energy -= game._skillconsume
    game._skill1cdtime = cooldownOf(game._skill1Id) + TICK
    this.#drawTreasure()
    this.#castUltimate(game._skill1Id, game._allplayer, 1, ULTIMATE.ownLift)
  }

  skill3Handler(power: number = Power.SECOND_TREASURE): void {
    const game = this.#game
    if (!this.#isDue(game._skill3Id, game._skill3energy, game._skill3cdtime)) return
    game._skill3energy -= game._skillconsume
    game._skill3cdtime = cooldownOf(game._skill3Id)
    // `power` picks the button to redraw; the energy and cooldown spent are those of the third
    // skill in either case. They are set before this call so that the drawing shows them.
    this.updateSkill(power)
    // In the two-team layout the second team's ultimate appears on the mirrored side.
    this.#castUltimate(game._skill3Id, game._allplayer2, SceneModel.isNewOperation ? -1 : 1, ULTIMATE.lift)
  }

  enemySkill1Handler(): void {
    const game = this.#game
    if (!this.#isDue(game._eskill1, game._eskill1energy, game._eskill1cdtime)) return
    game._eskill1energy -= game._skillconsume
    game._eskill1cdtime = cooldownOf(game._eskill1)
    this.#castUltimate(game._eskill1, game._eallplayer, -1, ULTIMATE.lift)
  }

  /** `side` -1 mirrors its place about the middle of the screen. */
  #castUltimate(skillId: number, caster: RoleBase, side: 1 | -1, lift: number): void {
    const skill = DBMgr.row('SkillDB', skillId)
    const visual = skill && DBMgr.row('SkillVFXDB', skill.action)
    if (!skill || !visual) return
    const { bottom, top } = this.#game._scene
    const effect = (visual.tier1 === BEHIND_FIGHTERS ? bottom : top).add(GubaoSkill.create())
    effect.init(skill, visual, caster)
    const { x, y, parent } = this.#treasure[0].node
    // The place is worked out from the large treasure button. With x 100 in a parent at 200, 300 -
    // 420 gives -120, or 120 when mirrored. The layer's own shift comes off after the mirroring,
    // so it keeps its sign: at 30 the results are -150 and 90.
    effect.place(side * (x + (parent?.x ?? 0) - ULTIMATE.left) - top.x, y + (parent?.y ?? 0) + lift)
  }

  skill2Handler(): void {
    const game = this.#game
    const pet = game._pet
    if (game._skillcell.stop || !pet?.parent || game.isPvp || game._skill2cdtime > 0 || game._skill2times <= 0) return
    // Cooldown and uses change before the drawing, so the last cast shows the button as spent at
    // once.
    game._skill2cdtime = cooldownOf(game._skill2Id)
    game._skill2times--
    this.#drawPet()
    pet.atk(game._skill2Id)
    const creature = creatureOf(pet)
    if (creature) new PetSkill(creature)
  }

  /** `team` names whose creature it is. */
  skill4Handler(power: number = Power.SECOND_PET, team = 2): void {
    const game = this.#game
    // Whichever team's creature casts, the uses and cooldown of the fourth skill are charged.
    const pet = team === 2 ? game._pet2 : game._pet
    if (!pet?.parent || game._skill4cdtime > 0 || game._skill4times <= 0) return
    game._skill4times--
    game._skill4cdtime = cooldownOf(game._skill4Id)
    this.updateSkill(power)
    pet.atk(game._skill4Id)
  }
}

/**
 * With 3 of 12 seconds left it gives 0.75. A finished cooldown gives 1 without dividing, so a
 * length of 0 does no harm then.
 */
const readiness = (left: number, length: number) => (left > 0 ? 1 - left / length : 1)
/**
 * Without a creature the lookup uses key 0; callers allow for a missing row.
 */
const creatureOf = (pet: RoleBase | undefined) => DBMgr.data.CreaturroleDB[pet?.vo.data?.creaturNo ?? 0]
