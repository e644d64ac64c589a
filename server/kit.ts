/** What the files in `server/features` are written with. */

export { Ret } from '#koru/net/Ret.ts'
export { botIds, isBot, strengthOf } from './bots.ts'
export {
  type ActivityRun,
  activityDay,
  activityRun,
  isActivityRunning,
  isPlayable,
  isUnderWay,
  latestRun,
  openActivity,
  playEnd,
  runningActivity,
  thisRun,
} from './calendar.ts'
export * from './chance.ts'
export { legendsAmong, legendsById, tellGuild, tellWorld } from './chats.ts'
export * from './clock.ts'
export * from './counters.ts'
export * from './fights.ts'
export { defineFeature } from './handlers.ts'
export * from './heroes.ts'
export * from './items.ts'
export { mailUnclaimed, sendMail } from './mail.ts'
export { paidSince, placeActivityOrder, placeOrder } from './orders.ts'
export { infoOf, type Player, type PlayerRecord } from './Player.ts'
export { grantKind } from './prepare.ts'
export * from './profiles.ts'
export * from './progress.ts'
export * from './rankRewards.ts'
export * from './read.ts'
export * from './refusal.ts'
export * from './rivals.ts'
export { RunClaims } from './runClaims.ts'
export type { Turn } from './Turn.ts'
export * from './unlock.ts'
