import type { Setting } from '#db/CommonParamDB.ts'
import { int, num } from '#utils/num.ts'
import type { Source } from './indexes.ts'
import { tellOnce } from './notices.ts'

export type { Setting }

/** A setting's text; a missing one is named in the log and reads as empty. */
export function setting({ data }: Source, name: Setting): string {
  const row = data.CommonParamDB[name]
  if (!row) tellOnce(`找不到配置：${name}`)
  return String(row?.value ?? '')
}

const list = (name: Setting) => (db: Source) => setting(db, name).split('|')
const whole = (name: Setting) => (db: Source) => int(setting(db, name))
const wholes = (name: Setting) => (db: Source) => list(name)(db).map(text => int(text))
const number = (name: Setting) => (db: Source) => num(setting(db, name))
const share = (name: Setting) => (db: Source) => int(setting(db, name)) / 10_000

/** Settings that are converted once and kept, by their names as members of `DBMgr`. */
export const settings = {
  soulEnhancemaxChang: (db: Source) => list('SOUL_ENHANCEMAX_CHANCE')(db).map(text => num(text)),
  soulBagMax: number('SOUL_BAGMAX'),
  /** Ten-thousandths, as texts: how much of a fall's speed each bounce keeps. */
  bounce: list('CHARACTER_KNOCKBACK_LANDING_BOUNCE'),
  strongholdHeroFerquency: number('STRONGHOLD_HERO_FERQUENCY'),
  guildBattleUseHeroTime: number('GUILDBATTLEUSEHEROTIME'),
  guildBattleActivenumber: number('GUILDBATTLEACTIVENUMBER'),
  guildBattleChallengeTime: number('GUILDBATTLECHALLENGETIME'),
  /** Ten-thousandths. */
  chaoslabyrinthPowerVerity: number('CHAOSLABYRINTH_POWER_VERITY'),
  /** First and last checkpoint, and the leader's extra share of the cards in hundredths. */
  blockUp: wholes('BLOCK_MAKING_ENHANCE'),
  /** Last checkpoint and idle seconds of the line-up window's pointing hand. */
  guideChallenge: wholes('CHALLENGE_PROMPT'),
  useImmediatelyTime: whole('USE_IMMEDIATELY_TIME'),
  arenaCofingRobotChallengeCount: whole('DOUFA_SKIP_TIMES'),
  arenaCofingRobotPowerRate: share('DOUFA_POWER_VERITY'),
  qunxianCofingRobotChallengeCount: whole('QUNXIANDOUFA_SKIP_TIMES'),
  qunxianCofingRobotPowerRate: share('QUNXIANDOUFA_POWER_VERITY'),
  penglaiPassTimes: whole('PENGLAI_SKIP_TIMES'),
}
