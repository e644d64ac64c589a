/*
 * Finds the rules for the fight at hand. A feature orders a fight by putting its record into a
 * field of `SceneModel`; `modeField` names the field, and the table makes the mode from it.
 * `modeRules` lays that mode over the main line's rules, which fill in what it leaves out. Modes
 * are made anew on every call, so whatever must last from the plan to the result belongs in the
 * record or in `SceneModel`, not in a mode's local variables.
 */
import { SceneModel } from '#model/SceneModel.ts'
import { type ModeField, modeField } from '#model/scene/orderedMode.ts'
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
import { prologue } from './prologue.ts'
import { raceTower } from './raceTower.ts'
import { realmBoss } from './realmBoss.ts'
import { sageSeat } from './sageSeat.ts'
import { secretArea } from './secretArea.ts'
import { stronghold } from './stronghold.ts'
import { testFight } from './testFight.ts'
import { worldBoss } from './worldBoss.ts'
import { worldFeature } from './worldFeature.ts'

/**
 * `SceneModel` is used as a value here, so `typeof` gives the type with the fields that the table
 * reads.
 */
type Scene = typeof SceneModel

/** A field of `SceneModel` -> the mode that it starts, made from what the feature put there. */
const modes: Record<ModeField, (scene: Scene) => BattleMode | undefined> = {
  // An empty field gives undefined instead of a mode. The order of the rows has no effect, since
  // the table is only looked up by name.
  pvp: ({ pvp }) => pvp && arena(pvp),
  multipvp: ({ multipvp }) => multipvp && competition(multipvp),
  // Takes the whole scene, because a destructured `escort` would hide the imported function of
  // that name. The same goes for `guildDuel`, `raceTower`, `kunlun` and `guildBoss`.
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
  // This field is only a switch with no record to pass on. A plain `&&` would yield false, which
  // isn't a valid result here.
  testModel: ({ testModel }) => (testModel ? testFight() : undefined),
}

/** The mode that the fight is ordered in; nothing for the main line. */
export function currentMode(): BattleMode | undefined {
  const field = modeField(SceneModel)
  // No field means undefined, and spreading that in `modeRules` adds nothing, so the main line's
  // rules stand alone. A field that a mode sets to undefined does replace the main line's, though.
  return field && modes[field](SceneModel)
}

/** What every fight asks of its mode. */
export const modeRules = (): ModeRules => ({ ...mainLine, ...currentMode() })
