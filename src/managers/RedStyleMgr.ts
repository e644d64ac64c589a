/*
 * Picks the picture that a visible badge wears. The table maps badge keys to looks with
 * conditions, ordered by rank; `RedMgr.paint` switches a node on and then calls `updateRedStyle`,
 * which takes the first look whose condition holds and hands it to `setLook`. The look is
 * remembered on the node, so repeated refreshes don't set the same picture again. `RedMgr` and
 * this module import each other, so the table takes its keys from `RedDotKeys` while it loads and
 * touches `RedMgr` only inside conditions, which run later.
 */
import { marks, type Node } from '#engine'
import { Feature } from '#enums/Feature.ts'
import { GameEnum } from '#enums/GameEnum.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { ChaosLabyrinthModel } from '#modules/chaosLabyrinth/ChaosLabyrinthModel.ts'
import { DaoyunModel } from '#modules/Daoyun/DaoyunModel.ts'
import { RaceTowerModel } from '#modules/raceTower/RaceTowerModel.ts'
import type { Num } from '#types'
import { GameTool } from '#utils/GameTool.ts'
import { RedDotKeys as Key, type RedDotKey } from './RedDotKeys.ts'
import { RedMgr } from './RedMgr.ts'
import { knowsFirstCharge } from './red/activities.ts'
import { arenaRed, escortEntrance, multiFreeRed } from './red/contests.ts'
import { heroCardRed, herosRed, isMainHero } from './red/heroes.ts'
import { guajiRed, guildTaskRed } from './red/mainline.ts'
import { summonEntranceRed } from './red/summons.ts'
import { occupationAty } from './red/talents.ts'
import { anyFlag, anyRed, type Check, flag } from './red/terms.ts'
import { kunlunRestRed, penglaiClickRed, penglaiRed } from './red/towers.ts'
import { worldstrongholdRed } from './red/worldmap.ts'

type Look = GameEnum['RedDotTypeEnum']

/**
 * Adds to the types only: the field becomes known on what `marks(node)` returns, and nothing
 * happens at run time.
 */
declare module '../engine/marks.ts' {
  interface Marks {
    /** The look that a badge was given last; without one it has that of its prefab. */
    redType?: Look
  }
}

/**
 * Has to stand above the tables, which copy these values while the module loads.
 */
const { MARK, GIFT, YELLOW, FULL } = GameEnum.RedDotTypeEnum

/** Looks of a badge with their conditions: the first that holds. The last one may do without. */
type Looks = readonly (readonly [look: Look, when?: Check])[]

/**
 * Shared by the five race tower keys; the key passed in tells the conditions which tower is meant.
 * A key that `bindRedId` doesn't know is looked up as tower 0. MARK outranks GIFT until that tower
 * has been entered.
 */
const tower: Looks = [
  [MARK, key => !RaceTowerModel.isEnteredRaceTower(RaceTowerModel.bindRedId.get(key) ?? 0)],
  [GIFT, flag],
]
/**
 * GIFT has no condition, so it covers whatever else made the badge show. It must stay last, since
 * a row behind it would never be reached.
 */
const treasureHunt: Looks = [[MARK, () => anyRed(Key.ACTIVITYTREASUREHUNTING_CALL)], [GIFT]]
/**
 * The arrow function asks about one fixed key. Passing `flag` bare, as the tower table does, would
 * ask about the badge being painted instead.
 */
const heroWarOrder: Looks = [[MARK, () => flag(Key.HEROWARORDERUNKNOW)], [GIFT]]

/** What a badge that shows looks like, where it can mean several things. */
const looks: ReadonlyMap<RedDotKey, Looks> = new Map<RedDotKey, Looks>([
  [
    Key.SUMMON,
    [
      [MARK, () => anyRed(Key.CHOUKATEN) || anyFlag(Key.CHOUKAFREE, Key.HEAVENLYGATESUMMON, Key.WEAPONSUMMON)],
      [GIFT, () => flag(Key.RECOMMENDTEAM)],
    ],
  ],
  [
    Key.HERO,
    [
      [MARK, key => herosRed(key, undefined, false)],
      [GIFT, () => flag(Key.RECOMMENDTEAM)],
    ],
  ],
  [
    Key.KUNLUNREWARD,
    [
      [MARK, kunlunRestRed],
      [GIFT, flag],
    ],
  ],
  [
    Key.PENGLAI,
    [
      [MARK, penglaiClickRed],
      [GIFT, penglaiRed],
    ],
  ],
  [
    Key.XUNXIAN,
    [
      [MARK, () => kunlunRestRed() || penglaiClickRed()],
      [GIFT, () => flag(Key.KUNLUNREWARD) || penglaiRed()],
    ],
  ],
  [
    Key.COMPETITION,
    [
      [MARK, () => multiFreeRed() || arenaRed()],
      [GIFT, () => anyFlag(Key.MULTIBOX, Key.MULTIREWARD)],
    ],
  ],
  [Key.ARENA, [[MARK, arenaRed]]],
  [
    Key.ARENAMULTI,
    [
      [MARK, multiFreeRed],
      [GIFT, () => anyFlag(Key.MULTIBOX, Key.MULTIREWARD)],
    ],
  ],
  [
    Key.RUSHI,
    [
      [MARK, () => anyRed(Key.FAST, Key.PQ)],
      [GIFT, () => guajiRed() || anyRed(Key.CHAPTERREWARD)],
    ],
  ],
  [Key.RACETOWER1, tower],
  [Key.RACETOWER2, tower],
  [Key.RACETOWER3, tower],
  [Key.RACETOWER4, tower],
  [Key.RACETOWER5, tower],
  [Key.GUIXU, [[MARK, () => RaceTowerModel.isNotHasEnteredRaceTower()], [GIFT]]],
  [
    Key.MAIL,
    [
      [GIFT, () => flag(Key.MAILNOGET)],
      [YELLOW, flag],
    ],
  ],
  [
    Key.GANG,
    [
      [MARK, () => flag(Key.GUILDBOSSBATTLE)],
      [GIFT, () => guildTaskRed() || anyFlag(Key.GUILDBOSSRANKREWARD, Key.GUILDDUELTASK)],
    ],
  ],
  [Key.GUILDBOSS, [[MARK, () => flag(Key.GUILDBOSSBATTLE)], [GIFT]]],
  [Key.WELFARE, heroWarOrder],
  [Key.HEROWARORDERACT, heroWarOrder],
  [
    Key.WORLDMAP,
    [
      [MARK, () => escortEntrance() || anyFlag(Key.WORLDADVENTUREFUll, Key.WORLDEXPLORE_TEAM)],
      [GIFT, () => worldstrongholdRed() || anyRed(Key.WORLDADVENTUREDISPATCH, Key.WORLDEXPLORE_ONHOOK)],
      [YELLOW],
    ],
  ],
  [
    Key.HUNDUN,
    [
      [FULL, () => ChaosLabyrinthModel.isFUllItem()],
      [MARK, () => ChaosLabyrinthModel.isHasItem() && !ChaosLabyrinthModel.isEntered],
      [GIFT],
    ],
  ],
  [
    Key.FIRSTRECHARGE,
    [
      [MARK, () => !knowsFirstCharge()],
      [GIFT, flag],
    ],
  ],
  [Key.CREATUR, [[MARK, () => anyRed(Key.CREATURGATHEREMPTY, Key.CREATURLVUP, Key.CREATUREMPTYMYSELF)], [YELLOW]]],
  [
    Key.BREEDINGMAINHOUSE,
    [
      [MARK, () => anyRed(Key.CREATUREMPTYMYSELF)],
      [YELLOW, () => anyRed(Key.CREATURAPPLYRECORD, Key.CREATURCANMAKE, Key.CREATURINCUBATESUCESS)],
    ],
  ],
  [Key.CREATURMAINFEEDENTEANCE, [[MARK, () => anyRed(Key.CREATURLVUP)], [YELLOW]]],
  [Key.CREATURGATHER, [[MARK, () => anyRed(Key.CREATURGATHEREMPTY)], [YELLOW]]],
  [Key.HEROSOUL, [[MARK, (_, hero) => isMainHero(hero)], [YELLOW]]],
  [
    Key.WORLDEXPLORE,
    [
      [MARK, () => anyRed(Key.WORLDEXPLORE_TEAM)],
      [GIFT, () => anyRed(Key.WORLDEXPLORE_ONHOOK)],
    ],
  ],
  [Key.MIJICARD, [[MARK, occupationAty], [YELLOW]]],
  [Key.HEROEQUIP, [[MARK, () => RedMgr.isEquip], [YELLOW]]],
  [Key.WORLDBOSS, [[MARK, () => anyRed(Key.WORLDBOSS_BUFF, Key.WORLDBOSS_TEAM1, Key.WORLDBOSS_TEAM2)], [GIFT]]],
  [Key.YIBAOTAB, [[MARK, () => isMainHero(RedMgr.roleId)], [YELLOW]]],
  [Key.ACTIVITYTREASUREHUNTING, treasureHunt],
  [Key.ACTIVITY, treasureHunt],
  [Key.GUIHUA, [[MARK, isCityUrgent], [GIFT]]],
])

/** Something in the city waits for the player, and not just a reward. */
function isCityUrgent(): boolean {
  // Terms joined with `funOpen` count only while their feature is open. One true term is enough
  // for MARK on the city badge; if all fail, its table falls through to GIFT.
  return (
    summonEntranceRed() ||
    (arenaRed() && SceneModel.funOpen(Feature.ARENA)) ||
    (multiFreeRed() && SceneModel.funOpen(Feature.COMPETITION)) ||
    kunlunRestRed() ||
    (penglaiClickRed() && SceneModel.funOpen(Feature.PENGLAI)) ||
    (flag(Key.DAOYUN) && DaoyunModel.isFirstClick && SceneModel.funOpen(Feature.SECRET_REALM))
  )
}

/** Looks of the badges. */
export class RedStyleMgr {
  /** Gives a badge that shows its look, where it has one. */
  static updateRedStyle(key: RedDotKey, node: Node | undefined, about?: Num): void {
    if (!node?.valid) return
    // Order decides when several conditions hold: a HUNDUN badge with `isFUllItem` true gets FULL,
    // even if the MARK condition holds too. `about` is undefined when the refresh named no
    // subject.
    const look = looks.get(key)?.find(([, when]) => !when || when(key, about))
    // With no match the node keeps the look it had. ARENA, for instance, has just a MARK row, so
    // nothing changes when `arenaRed` is false.
    if (look) setLook(node, look[0])
  }

  /** The badge of a hero in the lists of heroes. */
  static heroCarRedSyle(hero: Num, node: Node): void {
    if (!node.valid) return
    // Unlike `updateRedStyle`, this also decides whether the badge shows, so callers needn't set
    // `active` first.
    node.active = heroCardRed(Key.HEROCARD, hero)
    if (node.active) setLook(node, MARK)
  }
}

/**
 * Callers check `valid` beforehand; this doesn't.
 */
function setLook(node: Node, look: Look): void {
  const mark = marks(node)
  // Relies on `redType` matching the picture on display. Code that changes the picture without
  // updating the mark would make this skip a change that is needed.
  if (mark.redType === look) return
  mark.redType = look
  GameTool.setRedDotImgByType(look, node)
}
