import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { SecretAreaFight } from '#model/scene/modes.ts'
import type { EnterData } from '#model/scene/records.ts'
import { HunDunModel } from '#modules/HunDun/HunDunModel.ts'
import type { Game } from '#src/Game.ts'
import { int, sameId } from '#utils/num.ts'
import type { BattleMode } from './BattleMode.ts'
import { conclude, enterRequest, type Gains, type ItemMap, keepLevel, sendResult } from './requests.ts'
import { type ChallengeEndInfo, endInfo, judgeSurvival, type Outcome, sceneBuffSkills, survivors } from './summary.ts'

interface SecretAreaEndInfo extends ChallengeEndInfo {
  /** Seconds left when the last wave fell; -1 if it didn't. */
  remainTime: number
  remainhero: number
  /** Hidden wave -> drops that its boss's health bar gave; the hidden wave, if it fell. */
  hpDropNumMap?: ById<number>
  dieDropList?: number[]
}

declare module '#types' {
  interface Messages {
    /** A fight in the secret area begins, and the reply says what will fall in it; it ends. */
    12302: { ask: { id: number }; answer: EnterData }
    12303: { ask: Outcome<SecretAreaEndInfo>; answer: Gains & { win: boolean; rewardItemMap: ItemMap | null } }
  }
}

function summarize(game: Game): SecretAreaEndInfo {
  const info: SecretAreaEndInfo = { ...endInfo(game), remainTime: game._gameendtime, remainhero: survivors(game) }
  const hidden = game._hidepass
  if (hidden) info.hpDropNumMap = { [hidden.id]: game._bossdroptime }
  if (hidden && game._enemyalldie) info.dieDropList = [hidden.id]
  return info
}

/** The choice of a race leads on to the stage, once it has read how that stands now. */
function showStages(close?: () => void): void {
  HunDunModel.backState = 'fightEnd'
  UIMgr.show(UIEnums.HUNDUNTYPESELECT, close)
}

/** A stage of the chaos secret area, with affixes, and with luck a hidden wave after its last. */
export function secretArea(stage: SecretAreaFight): BattleMode {
  const affixSkills = (side: 'skillid' | 'skillid1') =>
    stage.citiao.flatMap(id => DBMgr.row('SecretareaGlossaryDB', id)?.[side][0] || [])
  const [announces, ...rarities] = stage.winmanifestation
  return {
    plan: () => ({ waves: stage.monsterWaveID, time: stage.time }),
    entrance: () => ({ scene: stage.sceneImage, request: enterRequest(12302, { id: stage.ID }), waits: true }),
    music: () => stage.sceneSoundID,
    bossDrops: { isShown: int(announces) === 1, rarities },
    sceneSkills: () => ({ byTeam: affixSkills('skillid'), byHero: sceneBuffSkills(stage.scenebuff) }),
    bossPassives: () => affixSkills('skillid1'),
    hiddenWave() {
      const { conceal } = stage.monster
      const isDrawn = conceal > 0 && SceneModel.enterdata?.dropItemInfo?.idList?.some(id => sameId(id, conceal))
      return isDrawn ? DBMgr.row('MonsterWaveDB', conceal) : undefined
    },

    result(game, win) {
      const isWin = game._hidepass !== undefined || judgeSurvival(game, stage.wintype, win)
      sendResult(
        game,
        12303,
        { isWin, challengeEndInfo: summarize(game) },
        {
          keep: keepLevel,
          show: reply => conclude(game, reply.win, { dropItem: reply.rewardItemMap }),
        },
      )
    },

    back: (_win, close) => showStages(close),
    leave: () => showStages(),
  }
}
