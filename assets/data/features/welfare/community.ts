/*
 * Gathers the welfare page's activities with the rows that fill them: resource kinds, community
 * tasks and questionnaires. Tasks and questionnaires find their activity through the id constants,
 * used on both sides of the link. The resource kinds carry no activity id.
 */
import type { ActivityLaxinRow } from '#db/activityLaxinDB.ts'
import type { QuestionnaireRow } from '#db/questionnaireDB.ts'
import type { ResourcesbenefitRow } from '#db/resourcesbenefitDB.ts'
import { Feature } from '#enums/Feature.ts'
import { ItemTypeEnums } from '#enums/ItemTypeEnums.ts'
import { activity } from '../../activities.ts'

const COMMUNITY_TASKS = 42_001
const [FIRST_SURVEY, SECOND_SURVEY] = [22_001, 22_002]
/**
 * Shared by all activities of this page and spread first, so each can add columns of its own.
 */
const ofWelfare = { parameter1: 1, unlockId: Feature.WELFARE }

export const communityActivities = [
  activity(18_001, '登录求仙', ofWelfare),
  activity(FIRST_SURVEY, '有奖问卷', { ...ofWelfare, activityType: 1 }),
  activity(SECOND_SURVEY, '有奖问卷', { ...ofWelfare, activityType: 2 }),
  activity(COMMUNITY_TASKS, '社区福利', { ...ofWelfare, redTipId: 4200 }),
  activity(44_001, '今日收获', ofWelfare),
]

/** The kinds of resources whose gain of a day is shown. */
const kinds: Omit<ResourcesbenefitRow, 'id'>[] = [
  { type: 1, param: [3], itemid: 3, maxnum: 100_000 },
  { type: 1, param: [40_001], itemid: 40_001, maxnum: 10_000 },
  { type: 1, param: [4], itemid: 4, maxnum: 200 },
  { type: 1, param: [5], itemid: 5, maxnum: 10 },
  { type: 1, param: [20_500], itemid: 20_500, maxnum: 100 },
  { type: 1, param: [78], itemid: 78, maxnum: 100 },
  { type: 2, param: [ItemTypeEnums.ROLEDEBRIS, 5], itemid: 7030, maxnum: 20 },
  { type: 2, param: [ItemTypeEnums.EQUIPMENT, 4], itemid: 11_104, maxnum: 5 },
  { type: 1, param: [228], itemid: 228, maxnum: 100 },
]

/**
 * Ids come from the position, 1 to 9, so new kinds belong at the end. In rows of type 1 `param`
 * repeats `itemid`, and both have to change together; in type 2 it begins with an item type, while
 * `itemid` still names one item.
 */
export const resourceKinds: ResourcesbenefitRow[] = kinds.map((kind, index) => ({ id: index + 1, ...kind }))

/**
 * `type` is 1 unless given, and the last task alone passes 2. The key is a capital `ID`, unlike in
 * the other tables here.
 */
const task = (ID: number, icon: string, name: string, describe: string, type = 1): ActivityLaxinRow => ({
  ID,
  activity: COMMUNITY_TASKS,
  icon,
  name,
  describe,
  type,
})

export const communityTasks: ActivityLaxinRow[] = [
  task(58_421, 'img_gongzhonghao', '关注公众号', '关注官方公众号，第一时间了解四海要闻'),
  task(58_422, 'img_shipinhao', '关注视频号', '看英雄故事，听仙家秘闻'),
  task(58_423, 'img_luntan', '造访论坛', '与各路道友交流阵容心得'),
  task(58_424, 'img_kefu', '添加福利官', '添加仙宫福利官，领取专属礼包，礼包随信送达', 2),
]

/**
 * Each questionnaire belongs to one of the two survey activities, which share a title and differ
 * in id and `activityType`.
 */
export const questionnaires: QuestionnaireRow[] = [
  { id: 1, activityId: FIRST_SURVEY, questionID: 58_431, address: 'https://example.com/survey/first' },
  { id: 2, activityId: SECOND_SURVEY, questionID: 58_432, address: 'https://example.com/survey/second' },
]
