/*
 * Joins the game master commands listed here with the `rows` of every feature folder that has its
 * own GMDB.ts. The rows only describe commands; nothing here runs them.
 */
import type { Rows } from '#model/db.ts'
import { type RowList, table } from '../table.ts'

/** A command of the game masters. */
export interface GMRow {
  id: number
  dec: string
  /** What each of its three parameters means. */
  paramDec1: string
  paramDec2: string
  paramDec3: string
}

/**
 * Each key repeats its row's id, so the two must change together. 无 stands where a command takes
 * no such parameter.
 */
const own: Rows<GMRow> = {
  1: { id: 1, dec: '添加道具', paramDec1: '道具ID', paramDec2: '数量', paramDec3: '无' },
  2: { id: 2, dec: '设置主角等级', paramDec1: '等级', paramDec2: '无', paramDec3: '无' },
  3: { id: 3, dec: '设置已通关的主线关卡', paramDec1: '关卡ID', paramDec2: '无', paramDec3: '无' },
  4: { id: 4, dec: '获得英雄', paramDec1: '英雄ID(留空为全部)', paramDec2: '星级(可留空)', paramDec3: '无' },
  5: { id: 5, dec: '设置全部英雄等级', paramDec1: '等级', paramDec2: '无', paramDec3: '无' },
  6: { id: 6, dec: '一键养成', paramDec1: '无', paramDec2: '无', paramDec3: '无' },
  7: { id: 7, dec: '拨快服务器时间(需重新登录)', paramDec1: '天', paramDec2: '小时', paramDec3: '分钟' },
  8: { id: 8, dec: '设置开服天数', paramDec1: '第几天', paramDec2: '无', paramDec3: '无' },
  9: { id: 9, dec: '发送邮件', paramDec1: '标题', paramDec2: '道具ID(可留空)', paramDec3: '数量' },
  10: { id: 10, dec: '按JSON准备角色', paramDec1: '如{"level":20}', paramDec2: '无', paramDec3: '无' },
  181: { id: 181, dec: '解锁丰碑', paramDec1: '座数', paramDec2: '无', paramDec3: '无' },
}

/**
 * Eager, so finished lists, not loader functions, reach the spread below. A feature's file is
 * found by its path alone.
 */
const ofFeatures = import.meta.glob<RowList<GMRow>>('../features/*/GMDB.ts', { eager: true, import: 'rows' })

export const rows = table<GMRow>('GMDB', own, ...Object.values(ofFeatures))
