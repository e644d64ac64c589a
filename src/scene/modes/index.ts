import { SceneModel } from '#model/SceneModel.ts'
import type { ModeField } from '#model/scene/orderedMode.ts'
import { arena } from './arena.ts'
import type { BattleMode, ModeRules } from './BattleMode.ts'
import { competition } from './competition.ts'
import { dailyDungeon } from './dailyDungeon.ts'
import { escort } from './escort.ts'
import { expedition } from './expedition.ts'
import { guildBoss } from './guildBoss.ts'
import { guildDuel } from './guildDuel.ts'
import { guixuTower } from './guixuTower.ts'
import { heroTrial } from './heroTrial.ts'
import { kunlun } from './kunlun.ts'
import { labyrinth } from './labyrinth.ts'
import { lesson } from './lesson.ts'
import { mainLine } from './mainLine.ts'
import { precedence } from './precedence.ts'
import { prologue } from './prologue.ts'
import { raceTower } from './raceTower.ts'
import { realmBoss } from './realmBoss.ts'
import { sageSeat } from './sageSeat.ts'
import { secretArea } from './secretArea.ts'
import { stronghold } from './stronghold.ts'
import { testFight } from './testFight.ts'
import { worldBoss } from './worldBoss.ts'
import { worldFeature } from './worldFeature.ts'

type Scene = typeof SceneModel

/** A field of `SceneModel` -> the mode that it starts, made from what the feature put there. */
const modes: Record<ModeField, (scene: Scene) => BattleMode | undefined> = {
  pvp: ({ pvp }) => pvp && arena(pvp),
  multipvp: ({ multipvp }) => multipvp && competition(multipvp),
  escort: scene => scene.escort && escort(scene.escort),
  sage: ({ sage }) => sage && sageSeat(sage),
  guildDuel: scene => scene.guildDuel && guildDuel(scene.guildDuel),
  penglaixianjing: ({ penglaixianjing }) => penglaixianjing && expedition(penglaixianjing),
  guixu: ({ guixu }) => guixu && guixuTower(guixu),
  raceTower: scene => scene.raceTower && raceTower(scene.raceTower),
  kunlun: scene => scene.kunlun && kunlun(scene.kunlun),
  copy: ({ copy }) => copy && dailyDungeon(copy),
  chaosLabyrinth: ({ chaosLabyrinth }) => chaosLabyrinth && labyrinth(chaosLabyrinth),
  hundun: ({ hundun }) => hundun && secretArea(hundun),
  daoyun: ({ daoyun }) => daoyun && realmBoss(daoyun),
  ActivityWorldBoss: ({ ActivityWorldBoss }) => ActivityWorldBoss && worldBoss(ActivityWorldBoss),
  guildBoss: scene => scene.guildBoss && guildBoss(scene.guildBoss),
  trial: ({ trial }) => trial && heroTrial(trial),
  worldSrongHold: ({ worldSrongHold }) => worldSrongHold && stronghold(worldSrongHold),
  WorldUnlockFunc: ({ WorldUnlockFunc }) => WorldUnlockFunc && worldFeature(WorldUnlockFunc),
  guide: ({ guide }) => guide && lesson(guide),
  preface: ({ preface }) => preface && prologue(preface),
  testModel: ({ testModel }) => (testModel ? testFight() : undefined),
}

function firstSet(fields: readonly ModeField[]): BattleMode | undefined {
  // Beside an unattended duel the player may already have another fight in preparation.
  const isUnattended = SceneModel.kunlun !== undefined && SceneModel.istrusteeship()
  const field = isUnattended ? 'kunlun' : fields.find(one => SceneModel[one])
  return field && modes[field](SceneModel)
}

/** The mode that a set-up now follows; nothing for the main line. */
export const currentMode = (): BattleMode | undefined => firstSet(precedence.plan)

/** Who answers this question in the fight that the mode fields describe. */
export function modeFor<Q extends keyof ModeRules>(question: Q): Pick<ModeRules, Q> {
  return { ...mainLine, ...firstSet(precedence[question]) }
}
