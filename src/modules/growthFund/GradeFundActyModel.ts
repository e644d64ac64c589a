/*
 * Sets up the common fund model for one activity, with the player's level as progress and its own
 * message numbers and event names.
 */
import { DBMgr } from '#managers/DBMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { fundModel } from './fundModel.ts'

/** The fund that pays as the player's level rises. */
export const GradeFundActyModel = fundModel({
  activityId: 8001,
  stages: period => DBMgr.activityFundStageMap(period),
  progress: () => UserModel.instance.userLv,
  messages: { state: 13615, claim: 13616, order: 13617 },
  events: { changed: 'UPDATEGRADEFUNDREWARD', chosen: 'GRADEFUNDACTYTABITEMTAP', offer: 'GRADEFUNDVIPBUY' },
})
