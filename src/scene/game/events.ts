import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { dropAbandonedModes } from '#model/scene/forget.ts'
import type { Game } from '#src/Game.ts'
import { skipResult } from '../modes/exits.ts'
import { giveUp } from './start.ts'

declare module '#types' {
  interface Events {
    GAMESCENEPLOT: []
    PLOTCLOSE: []
    SKIPRESULT: [win: boolean]
  }
}

/** These stand in for the result window between the fights of a series; without them there is no way on. */
const SERIES_WINDOWS: readonly string[] = [UIEnums.KUNLUNRESULT, UIEnums.COMPETITIONRESULT]

/** What the controller hears, for as long as it lives. */
export function listen(game: Game): void {
  // Start and end. The fight is torn down before anybody else hears that it is over.
  MsgMgr.on('STARTGAME', dropAbandonedModes, undefined, true)
  MsgMgr.on('STARTGAME', game.startGame)
  MsgMgr.on('ENDGAME', game.endGame, undefined, true)
  MsgMgr.on('BLACKTIMEOUT', game.blackTimeout)
  MsgMgr.on('GAMEERROR', game.enterErr)
  MsgMgr.on('PAUSEEXIETRESULT', game.pauseExitResult)
  MsgMgr.on('SKIPRESULT', skipResult)
  MsgMgr.on('LOAD_MODULE_FAILED', id => SERIES_WINDOWS.includes(id) && giveUp(game))
  MsgMgr.on('FUNDECHIDE', game.startPreface)
  MsgMgr.on('PREFACESKILLICON', game.prefaceSkillIcon)
  MsgMgr.on('GAMESCENEPLOT', game.gameScenePlot)
  MsgMgr.on('PLOTCLOSE', game.plotClose)

  // Fighters come and go
  MsgMgr.on('PLAYERREADYDIE', game.playerReadyDie)
  MsgMgr.on('ENEMYREADYDIE', game.enemyReadyDie)
  MsgMgr.on('PLAYERDIE', game.playerDie)
  MsgMgr.on('ENEMYDIE', game.enemyDie)
  MsgMgr.on('CREATEENEMYBYID', game.createEnemyByid)
  MsgMgr.on('CREATEIMAGE', game.createImage)
  MsgMgr.on('CLEARCLONE', game.clearClone)
  MsgMgr.on('TESTCREATEPLAYER', game.testCreatePlayer)
  MsgMgr.on('BOSSPROFACE', game.bossProface)
  MsgMgr.on('GUILDBOSSDROP', game.guildBossDrop)

  // Camera and pace
  MsgMgr.on('CHANGERATE', game.changeRate)
  MsgMgr.on('GAMEPAUSE', game.gamePause)
  MsgMgr.on('GAMERESUME', game.gameResume)
  MsgMgr.on('BLACKSCREEN', game.blackScreen)
  MsgMgr.on('GUIDESCENE', game.guideScene)
  MsgMgr.on('SHAKE', game.shake)
  MsgMgr.on('ADDHUB', game.addHub)
  MsgMgr.on('LOCKLOOKAT', game.lockLookat)
  MsgMgr.on('ISMOVEBG', game.setMoveBg)

  // Card clears and casting
  MsgMgr.on('SKILLCLEAR', game.skillClear)
  MsgMgr.on('EXESKILLNOW', game.exeSkillNow)
  MsgMgr.on('CREATESKILL', game.createSkill)
  MsgMgr.on('EXESKILL', game.checkSkill)
  MsgMgr.on('FLOOREFFECT', game.floorEffect)
  MsgMgr.on('SKILLCHANGEBG', game.skillBgChange)
  MsgMgr.on('SKILLFLOATEFFECT', game.skillFloatEffect)
  MsgMgr.on('GUBAOYUN', game.gubaoYun)
  MsgMgr.on('ADDGUBAOENERGY', game.addGubaoEnergy)
  MsgMgr.on('UPDATEENERGY', game.updateEnergy)
  MsgMgr.on('TRANFORMEND', game.tranformEnd)

  // Boss staging
  MsgMgr.on('FACETOFACE', game.faceToface)
  MsgMgr.on('BOSSDIE', game.bossDie)
  MsgMgr.on('RELIFEHERO', game.relifeHero)

  // Team powers
  MsgMgr.on('AUTOHIDE', game.autoHide)

  // Heads and boss bars
  MsgMgr.on('UPDATEPLAYERHP', game.updatePlayerHp)
  MsgMgr.on('UPDATEPLAYERENERGY', game.updatePlayerEnergy)
  MsgMgr.on('HPBARBUFF', game.hpBarBuff)
  MsgMgr.on('UPDATEBOSSHP', game.updateBossHp)
  MsgMgr.on('UPDATEBOSSENERGY', game.updateBossEnergy)
  MsgMgr.on('BOSSANGRY', game.bossAngry)
  MsgMgr.on('BOSSRAGEPROGRESS', game.bossAngry2)
  MsgMgr.on('SHOWWORLDBOSSBUFF', game.bossHpHandler)

  // Numbers and panels
  MsgMgr.on('HURTNUM', game.hurtNum)
  MsgMgr.on('TREATMENT', game.treatmentNum)
  MsgMgr.on('HURTDIE', game.hurtDie)

  game.hud.tools?.listen()
}
