/*
 * Gathers the operations of a battle into one object, so that the modules and helpers that run it
 * can reach each other through it. Functions from modules get the controller put in front of their
 * arguments by `op`, methods of helpers with a state of their own are bound to their owner, and a
 * few functions are taken over as they are. All this wiring happens while the object is
 * constructed, in the order of declaration, so a helper has to stand above the fields that read
 * it. After that `start` prepares the grids, attaches the listeners and hides the node, and
 * `update` passes each frame on.
 */
import { SkillCell } from './common/SkillCell.ts'
import { CampEnums } from './enums/CampEnums.ts'
import { Grids } from './koru/common/Grids.ts'
import { AttMgr } from './managers/AttMgr.ts'
import { SceneModel } from './model/SceneModel.ts'
import * as casts from './scene/casting/casts.ts'
import * as objects from './scene/casting/objects.ts'
import { Scenery } from './scene/casting/Scenery.ts'
import { GameScene } from './scene/GameScene.ts'
import { Attempt } from './scene/game/Attempt.ts'
import { BossStaging } from './scene/game/BossStaging.ts'
import * as camera from './scene/game/camera.ts'
import * as deaths from './scene/game/deaths.ts'
import * as drops from './scene/game/drops.ts'
import * as ending from './scene/game/ending.ts'
import * as entrances from './scene/game/entrances.ts'
import { listen } from './scene/game/events.ts'
import { Fade } from './scene/game/Fade.ts'
import * as fallAndRise from './scene/game/fallAndRise.ts'
import * as frame from './scene/game/frame.ts'
import { GameState } from './scene/game/GameState.ts'
import * as heroes from './scene/game/heroes.ts'
import * as monsters from './scene/game/monsters.ts'
import * as opening from './scene/game/opening.ts'
import * as opponents from './scene/game/opponents.ts'
import * as pace from './scene/game/pace.ts'
import * as preload from './scene/game/preload.ts'
import * as prologue from './scene/game/prologue.ts'
import * as result from './scene/game/result.ts'
import * as setUp from './scene/game/setUp.ts'
import * as start from './scene/game/start.ts'
import * as summons from './scene/game/summons.ts'
import * as tearDown from './scene/game/tearDown.ts'
import * as waves from './scene/game/waves.ts'
import { Hud } from './scene/hud/Hud.ts'
import { bossBarColor } from './scene/hud/LayerBar.ts'
import { hurtDie } from './scene/hud/tally.ts'
import type { ModeTraits } from './scene/modes/BattleMode.ts'
import * as kinds from './scene/modes/kinds.ts'

/**
 * The battle controller. One lives on the battle prefab from each login to the return, hidden between fights. It holds
 * what its collaborators share (`GameState`) and lists their operations; what differs by mode is in scene/modes.
 */
export class Game extends GameState {
  readonly _scene = new GameScene()
  /** The first team's conveyor. */
  readonly _skillcell = new SkillCell(this.need('ui/content'), CampEnums.SELFCAMP)
  /** Carry what belongs to a whole team: the first, the second and the opponent's. They never stand on the stage. */
  readonly _allplayer = heroes.teamFighter('player', CampEnums.SELFCAMP)
  /**
   * Fights for the same camp as the first team's carrier, so camp alone does not tell the two
   * apart. All three carriers are made with the controller and not with a fight: what a fight
   * leaves on them stays until something resets it.
   */
  readonly _allplayer2 = heroes.teamFighter('player2', CampEnums.SELFCAMP, 2)
  readonly _eallplayer = heroes.teamFighter('eplayer', CampEnums.ENEMYCAMP)
  /** A treasure's energy: gained by a card, spent by a cast, and at most. */
  readonly _skilladd = AttMgr.param('EPIC_EXPLOIT_SKILL_ENERGY_GET')
  /**
   * The three parameters are read once, at construction, and a later change of them would not show
   * here. The game's data is parsed by then, as `GameLoader` instantiates the prefab only after
   * `DBMgr.parse` has succeeded.
   */
  readonly _skillconsume = AttMgr.param('EPIC_EXPLOIT_SKILL_ENERGY')
  readonly _skillmax = AttMgr.param('EPIC_EXPLOIT_SKILL_ENERGY_MAX')
  /** Where damage and healing effects already stand. */
  _grid: Grids | undefined
  /**
   * Healing has a grid apart from damage, so the two kinds of effect don't take places from each
   * other. Both fields are undefined until `start` has run.
   */
  _grid1: Grids | undefined

  /**
   * The helpers receive the controller while it is still being built. Their constructors find the
   * fields above set, but the ones below, such as `startGame` or `showUI`, still undefined; they
   * may keep the reference and use those later.
   */
  readonly attempt = new Attempt()
  readonly fade = new Fade(this)
  /**
   * Has to stay above every field that reads `this.hud`. Fields are set from top to bottom, so
   * moving it below them would make their initializers fail on undefined.
   */
  readonly hud = new Hud(this)

  override start(): void {
    // `SceneModel` outlives the controller, which is destroyed with the main screen on the return
    // to the login. Clearing the scene keeps a new controller from starting with one that was set
    // before it.
    SceneModel.scene = undefined
    this._grid = Grids.create('hurteffect', 50, 50)
    this._grid1 = Grids.create('cureeffect', 50, 50)
    Grids.create('PLAYER', 100, 40)
    Grids.create('ENEMY', 100, 15)
    // Listeners are attached once, here, and not for each fight. The operations they may call are
    // in place, since all fields are set before `start` runs.
    listen(this)
    this.atEnd(() => tearDown.dispose(this))
    // Comes last, when grids, listeners and disposal are ready. Nothing in this class activates
    // the node again, so whoever begins a fight has to see to it.
    this.node.active = false
  }

  override update(dt: number): void {
    // The time step goes on unchanged; no pausing or speeding up happens at this point.
    frame.update(this, dt)
  }

  /** Makes a function that takes the controller first into one of its operations, fit to be a listener as it is. */
  private op<A extends unknown[], R>(run: (game: Game, ...values: A) => R): (...values: A) => R {
    // An arrow function, so `this` stays the controller however the result is called. For example
    // `game.createEnemy(a)` runs `monsters.createEnemy(game, a)`. As each result is kept in a
    // readonly field, every read gives the same function, which is what removing a listener by
    // reference needs.
    return (...values) => run(this, ...values)
  }

  /** The conveyors of the player's teams, and all three. */
  get ownConveyors(): SkillCell[] {
    // A new array on each read, so changing it does not change the teams. The second conveyor is
    // looked up each time, because not every fight has one.
    return this._skillcell2 ? [this._skillcell, this._skillcell2] : [this._skillcell]
  }
  get conveyors(): SkillCell[] {
    // The opponent's comes last, but at no fixed index: with a second team the order is first,
    // second, opponent, and without one the opponent is at index 1. Don't take index 1 for the
    // second team.
    return this._eskillcell ? [...this.ownConveyors, this._eskillcell] : this.ownConveyors
  }

  // What kind of fight it is
  get mode(): ModeTraits {
    // Asked anew on each read and not stored, because one controller serves many fights and a
    // stored value would still describe an earlier one. The getters below work the same way.
    return SceneModel.mode
  }
  get isPvp(): boolean {
    return SceneModel.isPvp
  }
  get guixuRobot(): boolean {
    return kinds.guixuRobot()
  }
  get raceTowerRobot(): boolean {
    return kinds.raceTowerRobot()
  }
  get bossProPass(): boolean {
    // Compares with undefined and not by truth, so a `bossAt` of 0 still counts as having one.
    return this.mode.bossAt !== undefined
  }
  get monsterMax(): boolean {
    // Tells only whether there is a limit, not how high it is. A limit of 0 gives true as well;
    // the number itself has to be read from `mode`.
    return this.mode.monsterLimit !== undefined
  }

  // From "STARTGAME" to the first wave
  readonly startGame = this.op(start.startGame)
  readonly realstartGame = this.op(setUp.realstartGame)
  readonly prevloadMonster = this.op(preload.prevloadMonster)
  readonly prevloadSkill = this.op(preload.prevloadSkill)
  readonly parseSkillEffect = this.op(preload.parseSkillEffect)
  readonly bgCmp = this.op(start.bgCmp)
  readonly enterCb = this.op(start.enterCb)
  readonly enterErr = this.op(start.enterErr)
  readonly tryEnd = this.op(start.tryEnd)
  readonly blackTimeout = this.op(start.blackTimeout)
  readonly alcb = this.op(start.giveUp)
  readonly realStart = this.op(opening.realStart)
  readonly starCreate = this.op(opening.starCreate)
  readonly showStart = this.op(opening.showStart)

  // Fighters
  readonly createPlayers = this.op(heroes.createPlayers)
  readonly createPlayer = this.op(heroes.createPlayer)
  readonly testCreatePlayer = this.op(heroes.testCreatePlayer)
  readonly createEnemyPlayers = this.op(opponents.createEnemyPlayers)
  readonly createEnemyPlayer = this.op(opponents.createEnemyPlayer)
  readonly createEnemys = this.op(monsters.createEnemys)
  readonly createEnemy = this.op(monsters.createEnemy)
  readonly checkIsMBoss = this.op(monsters.checkIsMBoss)
  readonly createEnemyByid = this.op(summons.createEnemyByid)
  readonly createImage = this.op(summons.createImage)
  /**
   * Taken over without `op`, because it does not expect the controller. Wrapping it would put the
   * controller in the place of its first argument and shift the others by one. The same goes for
   * the other operations assigned directly.
   */
  readonly clearClone = summons.clearClone

  // Waves and entrances
  readonly checkNext = this.op(waves.checkNext)
  readonly exeNext = this.op(waves.exeNext)
  readonly showHidePass = this.op(waves.showHidePass)
  readonly updateBossPro = this.op(waves.updateBossPro)
  readonly updateKill = this.op(waves.updateKill)
  readonly checkSafe = waves.checkSafe
  readonly bossShow = this.op(entrances.bossShow)
  readonly showBossShow = this.op(entrances.showBossShow)
  readonly bossProface = this.op(entrances.bossProface)
  readonly bossComeShow = this.op(entrances.bossComeShow)
  readonly showWorldBossEff = this.op(entrances.showWorldBossEff)
  readonly updateWorldBoss = entrances.updateWorldBoss
  readonly slowEnd = this.op(drops.slowEnd)
  readonly showItems = this.op(drops.showItems)
  readonly guildBossDrop = this.op(drops.guildBossDrop)
  readonly crateFlyItem = this.op(drops.crateFlyItem)

  // Camera, pace and the guide's hand in a fight
  readonly lookAt = this.op(camera.lookAt)
  readonly lockLookat = this.op(camera.lockLookat)
  readonly backToPlayer = this.op(camera.backToPlayer)
  readonly setMoveBg = this.op(camera.setMoveBg)
  readonly shake = this.op(camera.shake)
  readonly shakeEnd = this.op(camera.shakeEnd)
  readonly addHub = this.op(camera.addHub)
  /**
   * Bound to `fade`, since a call as `game.blackScreen()` would otherwise run the method with the
   * controller as `this`.
   */
  readonly blackScreen = this.fade.blackScreen.bind(this.fade)
  readonly blackCmp = this.fade.blackCmp.bind(this.fade)
  readonly blackEnd = this.fade.blackEnd.bind(this.fade)
  readonly gamePause = this.op(pace.gamePause)
  readonly gameResume = this.op(pace.gameResume)
  readonly changeRate = this.op(pace.changeRate)
  readonly guideScene = this.op(pace.guideScene)

  // The story passes by; the controller has nothing to do for it
  readonly gameScenePlot = () => {}
  /**
   * An empty function and not undefined, so it can be called or registered without a check.
   */
  readonly plotClose = () => {}

  // The prologue
  readonly startPreface = this.op(prologue.startPreface)
  readonly prefaceSkillIcon = this.op(prologue.prefaceSkillIcon)
  readonly skillLinked = this.op(prologue.skillLinked)
  readonly prefaceEnd = this.op(prologue.prefaceEnd)
  readonly pcmp = this.op(prologue.pcmp)
  readonly prefaceHandler = this.op(prologue.prefaceHandler)
  readonly pcmp1 = prologue.pcmp1

  // Deaths, result and end
  readonly playerReadyDie = this.op(deaths.playerReadyDie)
  readonly enemyReadyDie = this.op(deaths.enemyReadyDie)
  readonly playerDie = this.op(deaths.playerDie)
  readonly enemyDie = this.op(deaths.enemyDie)
  readonly updateTime = this.op(ending.updateTime)
  readonly readyResult = this.op(ending.readyResult)
  readonly checkWin = this.op(ending.checkWin)
  readonly pauseExitResult = this.op(ending.pauseExitResult)
  readonly showResult = this.op(result.showResult)
  readonly postEnter = result.postEnter
  readonly sendPointData = this.op(result.sendPointData)
  readonly endGame = this.op(tearDown.endGame)
  readonly releaseAsset = tearDown.releaseAsset

  // Card clears and casting
  readonly skillClear = this.op(casts.skillClear)
  readonly exeSkillNow = casts.exeSkillNow
  readonly updateEnergy = this.op(casts.updateEnergy)
  readonly addGubaoEnergy = this.op(casts.addGubaoEnergy)
  readonly tranformEnd = this.op(casts.tranformEnd)
  readonly enemySkill2Handler = this.op(casts.enemySkill2Handler)
  readonly createSkill = objects.createSkill
  readonly skillFactory = objects.skillFactory
  readonly getSkillView = objects.getSkillView
  readonly bestTarget = objects.bestTarget
  readonly checkSkill = objects.checkSkill
  /**
   * Made here and not beside `hud`, which is early enough: the first fields that read it are the
   * ones right below.
   */
  readonly scenery = new Scenery(this)
  readonly floorEffect = this.scenery.floorEffect.bind(this.scenery)
  readonly skillBgChange = this.scenery.skillBgChange.bind(this.scenery)
  readonly skillBgEnd = this.scenery.skillBgEnd.bind(this.scenery)
  readonly skillFloatEffect = this.scenery.skillFloatEffect.bind(this.scenery)
  readonly skillFloatEnd = this.scenery.skillFloatEnd.bind(this.scenery)
  readonly gubaoYun = this.scenery.gubaoYun.bind(this.scenery)

  // Boss staging
  readonly staging = new BossStaging(this)
  readonly faceToface = this.staging.faceToface.bind(this.staging)
  readonly worldbossAniCmp = this.staging.worldbossAniCmp.bind(this.staging)
  readonly centerScale = this.staging.centerScale.bind(this.staging)
  readonly worldBossStep = this.staging.worldBossStep.bind(this.staging)
  readonly showSecondWorldBoss = this.staging.showSecondWorldBoss.bind(this.staging)
  /**
   * This and the next are module functions that take the controller, unlike the methods of
   * `staging` above, so they go through `op` and not `bind`.
   */
  readonly bossDie = this.op(fallAndRise.bossDie)
  readonly relifeHero = this.op(fallAndRise.relifeHero)

  // Team powers
  readonly skill1Handler = this.hud.powers.skill1Handler.bind(this.hud.powers)
  /**
   * The binding holds on to the `powers` object that exists now. If `hud.powers` were replaced
   * later, these fields would still act on the old one; the same is true of the other parts of the
   * HUD bound below.
   */
  readonly skill2Handler = this.hud.powers.skill2Handler.bind(this.hud.powers)
  readonly skill3Handler = this.hud.powers.skill3Handler.bind(this.hud.powers)
  readonly skill4Handler = this.hud.powers.skill4Handler.bind(this.hud.powers)
  readonly enemySkill1Handler = this.hud.powers.enemySkill1Handler.bind(this.hud.powers)
  readonly updateSkill = this.hud.powers.updateSkill.bind(this.hud.powers)
  readonly autoHide = this.hud.powers.autoHide.bind(this.hud.powers)

  // Heads and boss bars
  readonly changePlayerHps = this.hud.heads.changePlayerHps.bind(this.hud.heads)
  readonly updatePlayerHp = this.hud.heads.updatePlayerHp.bind(this.hud.heads)
  readonly updatePlayerEnergy = this.hud.heads.updatePlayerEnergy.bind(this.hud.heads)
  readonly updatePlayerHps = this.hud.heads.updatePlayerHps.bind(this.hud.heads)
  readonly updatePlayerHps1 = this.hud.heads.updatePlayerHps1.bind(this.hud.heads)
  readonly updateHeads = this.hud.heads.updateHeads.bind(this.hud.heads)
  readonly updateHeads1 = this.hud.heads.updateHeads1.bind(this.hud.heads)
  readonly hpBarBuff = this.hud.heads.hpBarBuff.bind(this.hud.heads)
  readonly addAllBuff = this.hud.heads.addAllBuff.bind(this.hud.heads)
  readonly refreshHpBuff = this.hud.heads.refreshHpBuff.bind(this.hud.heads)
  readonly hpHandler = this.hud.heads.hpHandler.bind(this.hud.heads)
  readonly hp1Handler = this.hud.heads.hp1Handler.bind(this.hud.heads)
  readonly changeBossHp = this.hud.boss.changeBossHp.bind(this.hud.boss)
  readonly showBossHp = this.hud.boss.showBossHp.bind(this.hud.boss)
  readonly createBossHp = this.hud.boss.createBossHp.bind(this.hud.boss)
  readonly updateBossHp = this.hud.boss.updateBossHp.bind(this.hud.boss)
  readonly updateBossHp2 = this.hud.boss.updateBossHp2.bind(this.hud.boss)
  readonly bossBarColor = bossBarColor
  readonly updateBossEnergy = this.hud.boss.updateBossEnergy.bind(this.hud.boss)
  readonly hidePassDrop = this.hud.boss.hidePassDrop.bind(this.hud.boss)
  readonly bossHpHandler = this.hud.boss.bossHpHandler.bind(this.hud.boss)
  /**
   * The owner is `boss.damage`, one step deeper than for the neighbours. Binding to `boss` would
   * give the method the wrong `this`.
   */
  readonly updateBossHurtBar = this.hud.boss.damage.updateBossHurtBar.bind(this.hud.boss.damage)
  readonly updateBossHurtLab = this.hud.boss.damage.updateBossHurtLab.bind(this.hud.boss.damage)
  readonly bossAngry = this.hud.rage.bossAngry.bind(this.hud.rage)
  readonly bossAngry2 = this.hud.rage.bossAngry2.bind(this.hud.rage)

  // Numbers and panels
  readonly hurtNum = this.hud.numbers.hurtNum.bind(this.hud.numbers)
  readonly createNum = this.hud.numbers.createNum.bind(this.hud.numbers)
  readonly treatmentNum = this.hud.numbers.treatmentNum.bind(this.hud.numbers)
  readonly creatCureNum = this.hud.numbers.creatCureNum.bind(this.hud.numbers)
  readonly hurtDie = hurtDie
  readonly initLab = this.hud.panels.initLab.bind(this.hud.panels)
  readonly labAction = this.hud.panels.labAction.bind(this.hud.panels)
  readonly changeDataUI = this.hud.panels.changeDataUI.bind(this.hud.panels)
  readonly changeDataUI2 = this.hud.panels.changeDataUI2.bind(this.hud.panels)
  readonly dataUIHandler = this.hud.panels.dataUIHandler.bind(this.hud.panels)
  readonly dataUIHandler2 = this.hud.panels.dataUIHandler2.bind(this.hud.panels)
  readonly rankChangeHandler = this.hud.panels.rankChangeHandler.bind(this.hud.panels)
  readonly initRankUI = this.hud.panels.initRankUI.bind(this.hud.panels)
  /**
   * Bound to `panels.rank` and not to `panels`, as the method belongs to the inner object.
   */
  readonly updateMyRankHurt = this.hud.panels.rank.updateMyRankHurt.bind(this.hud.panels.rank)
  readonly initWavePro = this.hud.progress.initWavePro.bind(this.hud.progress)
  readonly updateWavePro = this.hud.progress.updateWavePro.bind(this.hud.progress)
  readonly initMultiResult = this.hud.matchup.initMultiResult.bind(this.hud.matchup)
  readonly initKezhi = this.hud.matchup.initKezhi.bind(this.hud.matchup)

  // The HUD as a whole, and its buttons
  readonly showUI = this.hud.showUI.bind(this.hud)
  readonly hideUI = this.hud.hideUI.bind(this.hud)
  readonly pauseHandler = this.hud.controls.pauseHandler.bind(this.hud.controls)
  readonly timeHandler = this.hud.controls.timeHandler.bind(this.hud.controls)
  readonly setHandler = this.hud.controls.setHandler.bind(this.hud.controls)
  readonly autoHandler = this.hud.controls.autoHandler.bind(this.hud.controls)
  readonly setAuto = this.hud.controls.setAuto.bind(this.hud.controls)
  readonly initSpeed = this.hud.controls.initSpeed.bind(this.hud.controls)
  readonly speedHandler = this.hud.controls.speedHandler.bind(this.hud.controls)

  // Test tools; players' builds have none
  readonly testBtnHandler = this.hud.tools?.testBtnHandler.bind(this.hud.tools)
  /**
   * Without `hud.tools` the optional chain stops before `bind`, and the field is undefined for the
   * controller's whole life. Callers therefore need `?.` or a check, and tools added after
   * construction would not be noticed.
   */
  readonly testBtn4Handler = this.hud.tools?.testBtn4Handler.bind(this.hud.tools)
  readonly testInfoHandler = this.hud.tools?.testInfoHandler.bind(this.hud.tools)
  readonly updateSecondHurt = this.hud.tools?.updateSecondHurt.bind(this.hud.tools)
  readonly mainFight = this.hud.tools?.mainFight.bind(this.hud.tools)
  readonly changePlayer = this.hud.tools?.changePlayer.bind(this.hud.tools)
  readonly choosePass = this.hud.tools?.choosePass.bind(this.hud.tools)
  readonly resetPos1 = this.hud.tools?.resetPos1.bind(this.hud.tools)
  readonly resetPos2 = this.hud.tools?.resetPos2.bind(this.hud.tools)
}
