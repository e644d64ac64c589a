import type { Links, Pair, Rows } from '#model/db.ts'
import type { Num } from '#types'
import { mainLineTasks } from '../mainTasks.ts'
import { monumentTasks } from '../monumentTasks.ts'

/** Something to do, its goal and its reward. */
export interface TaskRow {
  id: number
  /** 1 main line, 2 daily, 3 boxes of the daily points, 4 achievements, 11 monuments, 21 guild. */
  typeTask: number
  /** What belongs together within a kind; 0 for none. */
  largeGroup: number
  groupName: string
  /**
   * How progress is counted: 301 level, 302 checkpoint, 303 Guixu floor, 304 summons, 305 hero levels, 306 heroes of
   * an order, 307 heroes, 310 daily points, 311 log-ins, 312 idle claims, 313 main-line fights, 314 quick battles,
   * 321 guild gifts, 335 and 336 ranks, 341 daily dungeon.
   */
  type: number
  parameter: Num[]
  name: string
  rewardItemsId: Pair[]
  /** Row of `ItemsGetWayDB`; 0 for none. */
  getWayID: number
  /** When a daily task is offered: 1 level, 2 checkpoint, else always. */
  typeUnlocking: number
  parameterUnlocking: number
}

export const links: Links<TaskRow> = { rewardItemsId: 'pairs', getWayID: 'ItemsGetWayDB' }

export const rows: Rows<TaskRow> = {
  ...mainLineTasks,
  ...monumentTasks,
  2001: {
    id: 2001, typeTask: 2, largeGroup: 0, groupName: '', type: 311, parameter: ['1'], name: '登录游戏', rewardItemsId: [[29, '10'], [3, '2000']],
    getWayID: 0, typeUnlocking: 0, parameterUnlocking: 0,
  },
  2002: {
    id: 2002, typeTask: 2, largeGroup: 0, groupName: '', type: 312, parameter: ['3'], name: '领取3次挂机收益', rewardItemsId: [[29, '20'], [3, '2000']],
    getWayID: 1, typeUnlocking: 0, parameterUnlocking: 0,
  },
  2003: {
    id: 2003, typeTask: 2, largeGroup: 0, groupName: '', type: 313, parameter: ['3'], name: '挑战主线3次', rewardItemsId: [[29, '20'], [40001, '500']],
    getWayID: 1, typeUnlocking: 0, parameterUnlocking: 0,
  },
  2004: {
    id: 2004, typeTask: 2, largeGroup: 0, groupName: '', type: 305, parameter: ['3'], name: '英雄升级3次', rewardItemsId: [[29, '20'], [3, '2000']],
    getWayID: 6, typeUnlocking: 0, parameterUnlocking: 0,
  },
  2005: {
    id: 2005, typeTask: 2, largeGroup: 0, groupName: '', type: 304, parameter: ['1'], name: '求仙1次', rewardItemsId: [[29, '20'], [4, '10']], getWayID: 3,
    typeUnlocking: 0, parameterUnlocking: 0,
  },
  2006: {
    id: 2006, typeTask: 2, largeGroup: 0, groupName: '', type: 314, parameter: ['1'], name: '快速战斗1次', rewardItemsId: [[29, '20'], [40001, '500']],
    getWayID: 1, typeUnlocking: 2, parameterUnlocking: 104,
  },
  3001: {
    id: 3001, typeTask: 3, largeGroup: 0, groupName: '', type: 310, parameter: ['20'], name: '活跃度达到20', rewardItemsId: [[4, '10'], [11, '1']],
    getWayID: 0, typeUnlocking: 0, parameterUnlocking: 0,
  },
  3002: {
    id: 3002, typeTask: 3, largeGroup: 0, groupName: '', type: 310, parameter: ['40'], name: '活跃度达到40', rewardItemsId: [[4, '20'], [11, '1']],
    getWayID: 0, typeUnlocking: 0, parameterUnlocking: 0,
  },
  3003: {
    id: 3003, typeTask: 3, largeGroup: 0, groupName: '', type: 310, parameter: ['60'], name: '活跃度达到60', rewardItemsId: [[4, '30'], [11, '1']],
    getWayID: 0, typeUnlocking: 0, parameterUnlocking: 0,
  },
  3004: {
    id: 3004, typeTask: 3, largeGroup: 0, groupName: '', type: 310, parameter: ['80'], name: '活跃度达到80', rewardItemsId: [[4, '40'], [11, '1']],
    getWayID: 0, typeUnlocking: 0, parameterUnlocking: 0,
  },
  3005: {
    id: 3005, typeTask: 3, largeGroup: 0, groupName: '', type: 310, parameter: ['100'], name: '活跃度达到100', rewardItemsId: [[4, '50'], [5, '1']],
    getWayID: 0, typeUnlocking: 0, parameterUnlocking: 0,
  },
  4010: {
    id: 4010, typeTask: 4, largeGroup: 1, groupName: '闯荡四海', type: 302, parameter: ['105'], name: '通关主线1-5', rewardItemsId: [[4, '50']],
    getWayID: 0, typeUnlocking: 0, parameterUnlocking: 0,
  },
  4011: {
    id: 4011, typeTask: 4, largeGroup: 1, groupName: '闯荡四海', type: 302, parameter: ['110'], name: '通关主线1-10', rewardItemsId: [[4, '100']],
    getWayID: 0, typeUnlocking: 0, parameterUnlocking: 0,
  },
  4012: {
    id: 4012, typeTask: 4, largeGroup: 1, groupName: '闯荡四海', type: 302, parameter: ['205'], name: '通关主线2-5', rewardItemsId: [[4, '150']],
    getWayID: 0, typeUnlocking: 0, parameterUnlocking: 0,
  },
  4013: {
    id: 4013, typeTask: 4, largeGroup: 1, groupName: '闯荡四海', type: 302, parameter: ['210'], name: '通关主线2-10', rewardItemsId: [[4, '200']],
    getWayID: 0, typeUnlocking: 0, parameterUnlocking: 0,
  },
  4020: {
    id: 4020, typeTask: 4, largeGroup: 2, groupName: '声名鹊起', type: 301, parameter: ['5'], name: '主角达到5级', rewardItemsId: [[4, '50']], getWayID: 0,
    typeUnlocking: 0, parameterUnlocking: 0,
  },
  4021: {
    id: 4021, typeTask: 4, largeGroup: 2, groupName: '声名鹊起', type: 301, parameter: ['10'], name: '主角达到10级', rewardItemsId: [[4, '100']],
    getWayID: 0, typeUnlocking: 0, parameterUnlocking: 0,
  },
  4022: {
    id: 4022, typeTask: 4, largeGroup: 2, groupName: '声名鹊起', type: 301, parameter: ['20'], name: '主角达到20级', rewardItemsId: [[4, '150']],
    getWayID: 0, typeUnlocking: 0, parameterUnlocking: 0,
  },
  4030: {
    id: 4030, typeTask: 4, largeGroup: 3, groupName: '群英荟萃', type: 307, parameter: ['3'], name: '拥有3名英雄', rewardItemsId: [[4, '50']], getWayID: 0,
    typeUnlocking: 0, parameterUnlocking: 0,
  },
  4031: {
    id: 4031, typeTask: 4, largeGroup: 3, groupName: '群英荟萃', type: 307, parameter: ['6'], name: '拥有6名英雄', rewardItemsId: [[4, '100']], getWayID: 0,
    typeUnlocking: 0, parameterUnlocking: 0,
  },
  4032: {
    id: 4032, typeTask: 4, largeGroup: 3, groupName: '群英荟萃', type: 307, parameter: ['12'], name: '拥有12名英雄', rewardItemsId: [[4, '150']],
    getWayID: 0, typeUnlocking: 0, parameterUnlocking: 0,
  },
  21001: {
    id: 21001, typeTask: 21, largeGroup: 1, groupName: '', type: 321, parameter: ['1'], name: '在仙盟捐献1次', rewardItemsId: [[31, '50']], getWayID: 0,
    typeUnlocking: 0, parameterUnlocking: 0,
  },
  21002: {
    id: 21002, typeTask: 21, largeGroup: 2, groupName: '', type: 321, parameter: ['5'], name: '本周在仙盟捐献5次', rewardItemsId: [[31, '200']],
    getWayID: 0, typeUnlocking: 0, parameterUnlocking: 0,
  },
}
