/*
 * Runs the controls of a test fight: buttons change the line-up, the speed and the treasure's
 * stars, and messages bring in enemies, add or remove heroes and reposition fighters. The
 * constructor binds the touches and listen the messages; prepare and show fit the panel to the
 * game's treasure and to SceneModel.testModel. Its actions work on the shared Game, mostly by
 * setting its fields. While testModel is on, the damage and healing tallies are written here
 * instead of to the live panel.
 */
import { Label, type Node, stage, type TouchInfo } from '#engine'
import { CampEnums } from '#enums/CampEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { RivalTeamData } from '#model/scene/RivalTeam.ts'
import { GuixuModel } from '#modules/guixu/GuixuModel.ts'
import type { Game } from '#src/Game.ts'
import { Global } from '#src/Global.ts'
import type { Num } from '#types'
import { int } from '#utils/num.ts'
import { enemyFighters, heroNode, ownFighters, roleOf } from '../game/fighters.ts'
import { MAX_TREASURE_STARS, setUpRivals, treasureSkill } from '../game/teams.ts'
import { robotTeam } from '../modes/rivals.ts'
import { Player } from '../Player.ts'
import { Figure } from './Panels.ts'

declare module '#types' {
  interface Events {
    /** Brings a wave or a robot team into a test fight: the row of the window, an id, and the number of a team. */
    CHOOSEPASS: [kind: number, id: string, extra: string]
    /** Lines the fighters up again: within reach of each other, or a screen apart. */
    RESETPOS1: []
    RESETPOS2: []
    TESTINFOS: []
  }
}

const SPEEDS = { slowest: 0.5, fastest: 5 }
const WAVE_DISTANCE = 200
const PANEL_AWAY_Y = 600

/** Robot teams by the row of the window that asks for them; row 0 is a wave. */
const robots: Readonly<Record<number, (id: string, team: number) => RivalTeamData | undefined>> = {
  1: id => GuixuModel.formatRobotData(int(id)),
  2: id => SceneModel.formatRobotData(id),
  3: (id, team) => SceneModel.formatmultiRobotData(id, team === 2 || team === 3 ? team : 1),
}

/** For developers: the panel of a test fight, and what it and its windows do to the fight. */
export class TestTools {
  readonly #game: Game
  readonly #panel: Node
  readonly #toggle: Node

  constructor(game: Game) {
    this.#game = game
    this.#panel = game.need('topui/testui')
    this.#toggle = game.need('topui/btn4')
    for (const n of [1, 2, 3, 4, 5, 6]) this.#panel.need(`btn${n}`).on('touchend', this.testBtnHandler, this)
    this.#panel.need('panel/blackBg').on('touchend', this.testInfoHandler, this)
    // This node is called btn4 like one in the panel, so it needs a handler of its own:
    // testBtnHandler goes by name and would open the CHOOSEPASS window.
    this.#toggle.on('touchend', this.testBtn4Handler, this)
  }

  listen(): void {
    MsgMgr.on('CHOOSEPASS', this.choosePass, this)
    MsgMgr.on('RESETPOS1', this.resetPos1, this)
    MsgMgr.on('RESETPOS2', this.resetPos2, this)
    MsgMgr.on('CHANGEPLAYER', this.changePlayer, this)
  }

  prepare(): void {
    for (const name of ['gubao', 'btn5', 'btn6']) this.#panel.need(name).active = this.#game._gubaodata !== undefined
    // A step of 0 still writes the label and sets the skill id for the treasure at hand.
    this.#changeStars(0)
  }

  show(): void {
    this.#panel.active = SceneModel.testModel
    this.#toggle.active = SceneModel.testModel
    this.#write('btn3/label', '加速x1')
  }

  clear(): void {
    this.#panel.active = false
    this.#toggle.active = false
  }

  #write(path: string, text: Num): void {
    this.#panel.need(path, Label).text = text
  }

  /**
   * An empty place gets blank totals, while a hero starts from 0.
   */
  showHeroes(): void {
    for (const place of [0, 1, 2]) {
      const hero = roleOf(this.#game._battleList[place])
      this.#write(`panel/name${place + 1}`, hero?.alias ?? '')
      for (const kind of [Figure.DAMAGE, Figure.HEALING]) this.showTotal(place, kind, hero ? 0 : '')
    }
  }

  /**
   * Places count from 0 and labels from 1: damage at place 2 goes to panel/hurt3. Damage taken has
   * no label here and is dropped.
   */
  showTotal(place: number, kind: Figure, total: Num): void {
    if (kind !== Figure.TAKEN) this.#write(`panel/${kind === Figure.DAMAGE ? 'hurt' : 'cure'}${place + 1}`, total)
  }

  updateSecondHurt(): void {
    if (SceneModel.testModel) this.#write('panel/hurt', this.#game._allhurt - this.#game._prevhurt)
  }

  testBtnHandler({ currentTarget: { name } }: TouchInfo): void {
    const actions: Record<string, () => void> = {
      btn1: () => this.#changeLineUp(),
      btn2: () => UIMgr.show(UIEnums.FASTSET),
      btn3: () => this.#speedUp(),
      btn4: () => UIMgr.show(UIEnums.CHOOSEPASS),
      btn5: () => this.#changeStars(-1),
      btn6: () => this.#changeStars(1),
    }
    actions[name]?.()
  }

  testBtn4Handler(): void {
    // A height above 100 counts as away, so one touch moves the panel from 0 to 600 and the next
    // brings it back.
    this.#panel.y = this.#panel.y > 100 ? 0 : PANEL_AWAY_Y
  }

  testInfoHandler(): void {
    UIMgr.dispatch(UIEnums.TESTINFOS, 'TESTINFOS')
  }

  #changeLineUp(): void {
    // The fight stays paused until the window calls cb; mainFight then creates the heroes before
    // it resumes.
    MsgMgr.emit('GAMEPAUSE')
    UIMgr.dispatch(UIEnums.NEWEMBATTLE, 'NEWEMBATTLE', { type: 1, cb: () => this.mainFight() })
  }

  /** The new line-up is confirmed. */
  mainFight(): void {
    this.#game.testCreatePlayer()
    MsgMgr.emit('GAMERESUME')
    UIMgr.hide(UIEnums.NEWEMBATTLE)
  }

  #speedUp(): void {
    // Goes up in whole steps and then round again: 1 gives 2, 5 gives 6 and so 0.5, and 0.5 gives
    // floor(1.5) = 1.
    const faster = Math.floor(Global.rate + 1)
    const speed = faster > SPEEDS.fastest ? SPEEDS.slowest : faster
    this.#write('btn3/label', `加速x${speed}`)
    this.#game.changeRate(speed)
  }

  #changeStars(by: number): void {
    const treasure = this.#game._gubaodata
    if (!treasure || !SceneModel.testModel) return
    treasure.star = Math.min(Math.max(treasure.star + by, 1), MAX_TREASURE_STARS)
    this.#write('gubao/lab', `古宝${treasure.star}星`)
    this.#game._skill1Id = treasureSkill(treasure.id, treasure.star)
  }

  changePlayer(roleId: Num, joins: boolean): void {
    if (!joins) {
      heroNode(this.#game, roleId)?.destroyHpbar()
      heroNode(this.#game, roleId)?.destroy()
      return
    }
    const hero = this.#game._scene.left.add(Player.create())
    // The tally finds a hero's place in the line-up by a name of this form.
    hero.name = `player${roleId}`
    // The node is in the scene before init runs, so a failed init has to remove it again.
    if (!hero.init({ roleId, camp: CampEnums.SELFCAMP, lv: 1 })) hero.destroy()
  }

  choosePass(kind: number, id: string, extra: string): void {
    const game = this.#game
    if (kind === 0) {
      this.#spawnWave(id)
      return
    }
    // Looked up before the game is touched, so an unknown row or a missing record leaves the fight
    // as it was.
    const record = robots[kind]?.(id, int(extra))
    if (!record) {
      TipMgr.alert('找不到对应的机器人！')
      return
    }
    setUpRivals(game, robotTeam(record))
    game._eskillcell?.initPros()
    game._eskillcell?.start()
    game.createEnemyPlayers(false)
  }

  #spawnWave(id: string): void {
    const game = this.#game
    const wave = DBMgr.data.MonsterWaveDB[int(id)]
    if (!wave) {
      TipMgr.alert('找不到对应的波次！')
      return
    }
    // createEnemy gets only an index into monsterID, so the wave and its position are put on the
    // game first.
    game._monsterwave = wave
    game._monstervx = game._scene.cameraX + WAVE_DISTANCE
    game._ranges = []
    // map creates the whole wave before the loop starts, so no passive is checked while monsters
    // are still being made. An index may yield none.
    for (const monster of wave.monsterID.map((_, index) => game.createEnemy(index))) monster?.vo.checkPassive30()
  }

  resetPos1(): void {
    this.#lineUp(0)
  }

  resetPos2(): void {
    this.#lineUp(stage.width / 2)
  }

  /** Each fighter stands his range, and `apart` more, from the middle of the screen. */
  #lineUp(apart: number): void {
    const game = this.#game
    // Places are measured from cameraX, so the camera is held and its target dropped before anyone
    // is moved.
    game._lockcamera = true
    game._scene.lookAt = undefined
    // With cameraX 2000, apart 500 and a range of 150 he stands at 1350, and an enemy of the same
    // range at 2650.
    for (const fighter of ownFighters(game)) fighter.x = game._scene.cameraX - apart - fighter.atkRange
    for (const fighter of enemyFighters(game)) fighter.x = game._scene.cameraX + apart + fighter.atkRange
  }
}
