import { DBMgr } from '#managers/DBMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { fundModel } from './fundModel.ts'

/** The fund that pays for storeys of the Guixu tower. */
export const GuiXuFundActyModel = fundModel({
  activityId: 20_001,
  stages: period => DBMgr.activityGuiXuFundStageMap(period),
  progress: () => UserModel.instance.maxGuiXuStorey,
  messages: { state: 14086, claim: 14087, order: 14088 },
  events: { changed: 'UPDATEGUIXUFUNDREWARD', chosen: 'GUIXUFUNDACTYTABITEMTAP', offer: 'GUIXUFUNDVIPBUY' },
})
