import type { SkillCell } from '#common/SkillCell.ts'
import type { Reply } from '#koru/net/protocol.ts'
import type { WindowId } from '#koru/ui/window.ts'
import type { Row } from '#model/db.ts'
import type { CreaturRecord } from '#model/LoginSnapshot.ts'
import type { EnterData, FighterInfo } from '#model/scene/records.ts'
import type { Game } from '#src/Game.ts'
import type { Events, Num } from '#types'
import type { RoleBase } from '../RoleBase.ts'
import type { FighterData } from '../vos/FighterData.ts'
import type { RoleVo } from '../vos/RoleVo.ts'

/** What every fight asks of its mode, in the order in which it asks. What a mode leaves out is as in the main line. */
export interface ModeRules {
  /** The type of the saved team whose treasure and creature come along. */
  team(game: Game): number
  plan(game: Game): FightPlan
  entrance(game: Game): Entrance
  /** A row of `SoundDB`, or several to draw from. */
  music(): Num | readonly Num[]
  /** How the channel's reports name the fight as it begins. */
  dungeon(): Dungeon
  /** Settles the fight. `win` is false when all heroes fell or time ran out; the mode may judge otherwise. */
  result(game: Game, win: boolean): void
  /** Tells the channel how it ended. */
  report(game: Game, win: boolean): void
  /** The result window's back button. `close` closes that window, and so ends the fight. */
  back(win: boolean, close: () => void): void
  /** The pause window's exit: opens the window from which the fight was started. */
  leave(): void
}

/** What only some modes add to a fight. The other files read it from `SceneModel.mode`, and never ask which mode runs. */
export interface ModeTraits {
  // The player's side

  /** The heroes whom the fight lends, whether or not the player has them. */
  lentTeam?: Pick<Rivals, 'heroMap' | 'describe'>
  /** The id by which the line-up lists an own hero whom his cards name by his role. */
  listedId?(role: Num): Num | undefined
  /** Health at the start, in ten-thousandths. */
  heroHealth?(id: string): number | undefined
  heroBonus?(): Pick<FighterData, 'passives' | 'skills' | 'maxworld' | 'worldBossBuff' | 'attributeRates'>
  /** Rows of `SkillDB`. */
  heroPassives?(): readonly Num[]
  /** Skills that hold for the whole side, cast at the start by the team's fighter or by its first hero. */
  sceneSkills?(): { byTeam?: readonly Num[]; byHero?: readonly Num[] }
  /** The cards always play themselves: the text that tells the player so, and the mode's name in it. */
  autoOnly?: readonly [text: 2242 | 2296, name: string]
  /** The player's habit of letting the cards play themselves doesn't count here. */
  startsByHand?: boolean
  /** One hero fights at a time, under a HUD of its own. */
  duel?: Duel

  // Monsters and waves

  /** Health at the start, in ten-thousandths. */
  monsterHealth?(roleId: number): number | undefined
  /** Rows of `SkillDB`. */
  monsterPassives?(): readonly Num[]
  bossPassives?(): readonly Num[]
  /** No wave comes while so many monsters live. */
  monsterLimit?: number
  /** Waves come until time is up: their number isn't told. */
  isEndless?: boolean
  /** A wave that follows the last one. */
  hiddenWave?(): Row<'MonsterWaveDB'> | undefined

  // The boss

  /** He stands waiting at this x, and the heroes walk there. */
  bossAt?: number
  /** He makes an entrance, for which the heroes wait. */
  bossEntrance?: BossEntrance
  /** The figures of all enemies stand ahead of their places, and fill half the screen. */
  hugeEnemies?: boolean
  /** The music doesn't change when he comes. */
  keepsMusic?: boolean
  /** A window that shows his health in place of the HUD. */
  bossWindow?: BossWindow
  /** What the player does to him is counted beside his health, and held against the last fight's damage. */
  damageCounter?: { record: number; showsShare: boolean }
  /** A ranking that the player may see in place of the statistics. */
  ranking?: Ranking
  /** What he gives flies out of him, if it is shown; a rarity among it lets his end shine golden. */
  bossDrops?: { isShown: boolean; rarities: readonly Num[] }

  // Before and after the fight

  /** One of several matches whose statistics are shown together. */
  series?: Series
  /** It goes on where the fight before it has ended: the way that the heroes went, and the statistics. */
  continues?: boolean
  /** Another fight may follow at once, so the music doesn't fade. */
  mayBeFollowed?: boolean
  /** Leaving counts as a defeat, which is reported. */
  leavingLoses?: boolean
  /** The server has refused the fight or its result. */
  refused?(reply: Reply): void
  /** The fight could not be held or finished, and no window follows it. */
  abandoned?(): void
  /** The retry button. False refuses it; the mode has told the player why. */
  retry?(openFormation: () => void): boolean
}

export type BattleMode = Partial<ModeRules> & Pick<ModeRules, 'plan' | 'entrance' | 'music'> & ModeTraits

export interface FightPlan {
  /** Seconds. */
  time: number
  /** Waves that may come, each by its chance. */
  waves?: readonly Num[]
  rivals?: Rivals
  supress?: Row<'BattlePowerSuppressDB'>
  /** The main screen shows the idle strip afterwards. */
  backHangUp?: boolean
}

export interface Entrance {
  /** The background under prefab/bgs. */
  scene: string
  /** Sends the enter request. */
  request?(entered: (reply: EnterData) => void, refused: (reply: Reply) => void): void
  /** The fight doesn't start before the reply. */
  waits?: boolean
}

export interface Dungeon {
  type: number
  id: Num
}

/** What a hero's fighter is made of: fields that are set on its record, and the data that it is then started with. */
export interface HeroDescription {
  growth: Partial<RoleVo>
  data: FighterData & Omit<FighterInfo, 'heroAttmap'>
}

/** An opposing line-up. */
export interface Rivals {
  ids: readonly Num[]
  captain: Num
  heroMap: SkillCell['heroMap']
  /** 0 for none. */
  treasureSkill: number
  creature?: CreaturRecord
  /** Skills that each of its heroes gets. */
  passives?: readonly Num[]
  describe(id: Num): HeroDescription | undefined
  /** At the start, in ten-thousandths. */
  health?(id: string): number | undefined
  /** The hero fell in an earlier fight and stays away. */
  hasFallen?(id: string): boolean
}

/** A duel, which other heroes of the player wait to take over. */
export interface Duel {
  /** The introduction is on, and nobody moves. */
  isHeld(): boolean
  /** All heroes, he who fights first. */
  heroes(): readonly Num[]
  hasFallen(id: Num): boolean
  /** The waiting heroes each lend him a skill, for half of his cards: by the length of the run that casts it. */
  lentSkills(): readonly { hero: Num | undefined; byRun: readonly number[] }[]
}

export interface BossWindow {
  id: WindowId
  /** It comes with the HUD, not before. */
  comesWithHud?: boolean
  /** He is announced as any boss is. */
  isAnnounced?: boolean
  bossCame?(boss: RoleBase): void
  /** For what the window itself doesn't do when it hears "UPDATEBOSSHP". */
  healthChanged?(boss: RoleBase): void
  /** An effect with an icon has come to him or left him. */
  effectChanged?(...change: Events['HPBARBUFF']): void
}

export interface BossEntrance {
  /** Pixels that the camera pans on to bring him into view. */
  pan: number
  delayMs?: number
  /** The sky opens over him. */
  opensSky?: boolean
  /** He does nothing before it. */
  holdsBoss?: boolean
  /** The background's floor doesn't repeat. */
  endsGround?: boolean
}

/** The best against a ranked boss. */
export interface Ranking {
  load(): Promise<{ entries: readonly RankEntry[]; target: number }>
  /** What the player has done so far. */
  damage(game: Game): number
  format(damage: number): string
  /** Its place is open from the start, also for a player who isn't in it. */
  isOpen?: boolean
}

/** A line of the ranking: its figure among the first three, and as the player's next target. */
export interface RankEntry {
  name: string
  score: string
  damage: number
}

export interface Series {
  /** From 1 on. */
  match: number
  /** Of all matches: some may never be played, and are listed all the same. */
  treasures(): readonly { own: Num; rival: Num }[]
}
