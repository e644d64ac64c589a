import type { SkillCell } from '#common/SkillCell.ts'
import type { SktBase } from '#common/SktBase.ts'
import { Component, type Node, type Skeleton } from '#engine'
import type { Row } from '#model/db.ts'
import type { LoginAdditionInfo } from '#model/LoginSnapshot.ts'
import type { Num } from '#types'
import type { Rivals } from '../modes/BattleMode.ts'
import type { Pet } from '../Pet.ts'
import type { RoleBase } from '../RoleBase.ts'

type ActiveTreasure = LoginAdditionInfo['activeGubaoMap'][string]

/** What the collaborators of `Game` share about a fight. Every fight begins with these values. */
class FightState {
  /** The opposing line-up. */
  rivals: Rivals | undefined

  // Getting ready: skill effects, monsters and background are loaded
  _skillcmp = false
  _rolecmp = false
  _bgcmp = false
  /** Skills that the preload has looked at. */
  _checkEnds = new Set<number>()
  _sceneImage = ''
  /** The end of this fight keeps its assets, since another one follows at once. */
  _norelease = false

  // Teams. Hero ids are text, the captain first, the fallen last.
  _teamType = 0
  _battleList: string[] = []
  _battleList2: string[] = []
  /** Both own teams, in the order of their health bars. */
  _list: string[] = []
  _pvpList: string[] = []
  /** Own heroes in the order in which they were made. */
  _allrole: Num[] = []
  /** Auras by battle symbols and by races: the player's, then the opponent's. */
  _xiaochuadd: Row<'aureoleDB'> | undefined
  _zhongzuadd: Row<'aureoleDB'> | undefined
  _exiaochuadd: Row<'aureoleDB'> | undefined
  _ezhongzuadd: Row<'aureoleDB'> | undefined
  /** Conveyors of the second team and of the opponent, in fights that have them. */
  _skillcell2: SkillCell | undefined
  _eskillcell: SkillCell | undefined
  /** Creatures of the first team, the opponent and the second team. */
  _pet: Pet | undefined
  _pet1: Pet | undefined
  _pet2: Pet | undefined
  /** Copies of the active treasures of the first and the second team. */
  _gubaodata: ActiveTreasure | undefined
  _gubaodata2: ActiveTreasure | undefined

  // Team powers: 1 and 2 are the first team's treasure and creature, 3 and 4 the second's, "e" marks the opponent's.
  // A skill id of 0 means none; cooldowns are seconds.
  _skill1Id = 0
  _skill1energy = 0
  _skill1cdtime = 0
  _skill2Id = 0
  _skill2energy = 0
  _skill2cdtime = 0
  _skill2times = 0
  _skill3Id = 0
  _skill3energy = 0
  _skill3cdtime = 0
  _skill4Id = 0
  _skill4energy = 0
  _skill4cdtime = 0
  _skill4times = 0
  _eskill1 = 0
  _eskill1energy = 0
  _eskill1cdtime = 0
  _eskill2 = 0
  _eskill2energy = 0
  _eskill2cdtime = 0
  _eskill2times = 0

  // Waves
  /** Ids of the waves that were drawn for this fight. */
  _waves: number[] = []
  /** Waves that the counter counts: all, and those begun. */
  _wavemax = 0
  _wavepro = 0
  _monsterwave: Row<'MonsterWaveDB'> | undefined
  /** Where the next monster appears. */
  _monstervx = 0
  /** Attack ranges that the monsters of this wave have taken. */
  _ranges: number[] = []
  /** Makes the enemies stronger against a weak player. */
  _supress: Row<'BattlePowerSuppressDB'> | undefined
  /** The full health of all enemies so far. */
  _allenemyhp = 0
  /** The hidden wave of a secret area, once it is reached; its boss's bar layers not yet paid out; the drops paid. */
  _hidepass: Row<'MonsterWaveDB'> | undefined
  _prevbossnum = 0
  _bossdroptime = 0

  // Bosses and camera
  /** The fight holds two bosses or more. */
  _isMBoss = false
  /** Kept when it has left the stage. */
  firstBoss: RoleBase | undefined
  /** The camera turns to this wave's boss, with this offset. */
  _lookboss = false
  _lookoffx = 0
  _curboss: RoleBase | undefined
  /** The camera doesn't follow the heroes. */
  _lockcamera = false
  /** Marks where a scripted entrance begins; no cards are cleared while it is set. */
  _bossshowshan: Node | undefined
  _showboss: RoleBase | undefined
  _showBossShow = false
  /** The world boss is in its second stage; the camera travels to it; how far it went. */
  _worldbosssecond = false
  _isMove = false
  _moveDis = 0
  _worldbossef: SktBase | undefined

  // Clocks, in seconds of game time
  _checktime = 0
  _updatetime = 0
  /** The countdown: now, at the start, and when the last wave fell (-1 before). */
  _gametime = 0
  _alltime = 0
  _gameendtime = -1

  // Outcome
  /** The own side's damage so far, and a second ago. */
  _allhurt = 0
  _prevhurt = 0
  /** Own clears by the number of cards. */
  _clears: Record<number, number> = { 1: 0, 2: 0, 3: 0 }
  /** The fight is lost: all heroes fell, or time ran out. */
  _playeralldie = false
  _enemyalldie = false
  /** The last fighter of a side is falling, and the HUD has left. */
  seemsOver = false
  _showresult = false
  /** The scroll that ends the prologue. */
  _prefaceeff: Skeleton | undefined
}

class Holder extends Component {
  constructor() {
    super()
    this.resetState()
  }

  resetState(): void {
    Object.assign(this, new FightState())
  }
}

/** A component with the fields of a fight. */
export const GameState = Holder as new () => Holder & FightState
