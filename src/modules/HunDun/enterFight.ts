/*
 * Hands a stage and its boss to the formation editor and waits for the editor's callback. Neither
 * the scene model nor the area's model changes before that callback, which fills both and then
 * starts the game.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import type { Row } from '#model/db.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { HunDunModel as Model } from './HunDunModel.ts'
import type { AreaStage } from './rules.ts'

/** The formation editor's team of the main line. */
const MAIN_TEAM = 1

/** Opens the formation editor, which starts the fight. */
export function enterFight(stage: AreaStage, boss: Row<'SecretareaMonsterDB'>): void {
  const { scenebuff, scenedesc: desc, sceneImage: bg, name, BattlePower: battlePower } = stage
  UIMgr.dispatch(UIEnums.NEWEMBATTLE, 'NEWEMBATTLE', {
    type: MAIN_TEAM,
    jobs: { scenebuff, desc },
    bg,
    enemyInfo: { name, heroMap: [...boss.MonsterinFormation], battlePower },
    from: 'hundun',
    cb: () => startFight(stage, boss),
  })
}

function startFight(stage: AreaStage, monster: Row<'SecretareaMonsterDB'>): void {
  // The boss's wave is written after the stage's own fields, so it wins over a field of the same
  // name. The event goes out last, when all that a fight needs to read is in place.
  SceneModel.hundun = { ...stage, citiao: [], monster, monsterWaveID: monster.monsterWaveID }
  SceneModel.checkpoint = 0
  Model.saveOldSecretareaMap = Model.secretareaMap
  MsgMgr.emit('STARTGAME')
}
