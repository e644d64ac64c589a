import type { Rows } from '#model/db.ts'
import type { Num } from '#types'

/** What a skill does to a fighter that it reaches. */
export interface SkillEffectRow {
  id: number
  /** Category: 1 damage, 2 healing, 3 gain, 4 loss, 5 control. */
  effectType1: number
  /** Effect kind, 1 to 111. */
  effectType2: number
  effectType2Par: Num[][]
  /** How long it lasts: 1 at once, 2 for a time, 3 to 6 counted, 7 while a skill lasts, 8 until used. */
  lifeCycleType: number
  /** Milliseconds, a count or a skill id, by `lifeCycleType`. */
  lifeCyclePar: number
  StackingLayers?: number
  StackResetTimer?: number
  /** 0: a random cleanse can't remove it. */
  Expel?: number
  vfxSkillName?: string
  vfxBuff?: string
  vfxBuffType?: number
  vfxBuffScale?: number
  vfxBuffPos?: string
  vfxBufffixed?: number
  tier?: number
  vfxparam?: string[]
  vfxCommonBuff?: string
  vfxBuffIcon?: string[]
  vfxBigBuffIcon?: string[]
  vfxBuffVoiceID?: number
  vfxBuffSoundID?: number[]
  mirroring1?: number
}

export const rows: Rows<SkillEffectRow> = {
  10060: { id: 10060, effectType1: 1, effectType2: 1, effectType2Par: [['1', '1', 'atk', '6000', '0', '0', '0']], lifeCycleType: 1, lifeCyclePar: 0 },
  10100: { id: 10100, effectType1: 1, effectType2: 1, effectType2Par: [['1', '1', 'atk', '10000', '0', '0', '0']], lifeCycleType: 1, lifeCyclePar: 0 },
  10120: { id: 10120, effectType1: 1, effectType2: 1, effectType2Par: [['1', '1', 'atk', '12000', '0', '0', '0']], lifeCycleType: 1, lifeCyclePar: 0 },
  10130: { id: 10130, effectType1: 1, effectType2: 1, effectType2Par: [['1', '1', 'atk', '13000', '0', '0', '0']], lifeCycleType: 1, lifeCyclePar: 0 },
  10140: { id: 10140, effectType1: 1, effectType2: 1, effectType2Par: [['1', '1', 'atk', '14000', '0', '0', '0']], lifeCycleType: 1, lifeCyclePar: 0 },
  10150: { id: 10150, effectType1: 1, effectType2: 1, effectType2Par: [['1', '1', 'atk', '15000', '0', '0', '0']], lifeCycleType: 1, lifeCyclePar: 0 },
  10155: { id: 10155, effectType1: 1, effectType2: 1, effectType2Par: [['1', '1', 'atk', '15500', '0', '0', '0']], lifeCycleType: 1, lifeCyclePar: 0 },
  10160: { id: 10160, effectType1: 1, effectType2: 1, effectType2Par: [['1', '1', 'atk', '16000', '0', '0', '0']], lifeCycleType: 1, lifeCyclePar: 0 },
  10170: { id: 10170, effectType1: 1, effectType2: 1, effectType2Par: [['1', '1', 'atk', '17000', '0', '0', '0']], lifeCycleType: 1, lifeCyclePar: 0 },
  10175: { id: 10175, effectType1: 1, effectType2: 1, effectType2Par: [['1', '1', 'atk', '17500', '0', '0', '0']], lifeCycleType: 1, lifeCyclePar: 0 },
  10180: { id: 10180, effectType1: 1, effectType2: 1, effectType2Par: [['1', '1', 'atk', '18000', '0', '0', '0']], lifeCycleType: 1, lifeCyclePar: 0 },
  10185: { id: 10185, effectType1: 1, effectType2: 1, effectType2Par: [['1', '1', 'atk', '18500', '0', '0', '0']], lifeCycleType: 1, lifeCyclePar: 0 },
  10190: { id: 10190, effectType1: 1, effectType2: 1, effectType2Par: [['1', '1', 'atk', '19000', '0', '0', '0']], lifeCycleType: 1, lifeCyclePar: 0 },
  10195: { id: 10195, effectType1: 1, effectType2: 1, effectType2Par: [['1', '1', 'atk', '19500', '0', '0', '0']], lifeCycleType: 1, lifeCyclePar: 0 },
  10200: { id: 10200, effectType1: 1, effectType2: 1, effectType2Par: [['1', '1', 'atk', '20000', '0', '0', '0']], lifeCycleType: 1, lifeCyclePar: 0 },
  10210: { id: 10210, effectType1: 1, effectType2: 1, effectType2Par: [['1', '1', 'atk', '21000', '0', '0', '0']], lifeCycleType: 1, lifeCyclePar: 0 },
  10220: { id: 10220, effectType1: 1, effectType2: 1, effectType2Par: [['1', '1', 'atk', '22000', '0', '0', '0']], lifeCycleType: 1, lifeCyclePar: 0 },
  10225: { id: 10225, effectType1: 1, effectType2: 1, effectType2Par: [['1', '1', 'atk', '22500', '0', '0', '0']], lifeCycleType: 1, lifeCyclePar: 0 },
  10230: { id: 10230, effectType1: 1, effectType2: 1, effectType2Par: [['1', '1', 'atk', '23000', '0', '0', '0']], lifeCycleType: 1, lifeCyclePar: 0 },
  10240: { id: 10240, effectType1: 1, effectType2: 1, effectType2Par: [['1', '1', 'atk', '24000', '0', '0', '0']], lifeCycleType: 1, lifeCyclePar: 0 },
  10245: { id: 10245, effectType1: 1, effectType2: 1, effectType2Par: [['1', '1', 'atk', '24500', '0', '0', '0']], lifeCycleType: 1, lifeCyclePar: 0 },
  10250: { id: 10250, effectType1: 1, effectType2: 1, effectType2Par: [['1', '1', 'atk', '25000', '0', '0', '0']], lifeCycleType: 1, lifeCyclePar: 0 },
  10255: { id: 10255, effectType1: 1, effectType2: 1, effectType2Par: [['1', '1', 'atk', '25500', '0', '0', '0']], lifeCycleType: 1, lifeCyclePar: 0 },
  10260: { id: 10260, effectType1: 1, effectType2: 1, effectType2Par: [['1', '1', 'atk', '26000', '0', '0', '0']], lifeCycleType: 1, lifeCyclePar: 0 },
  10275: { id: 10275, effectType1: 1, effectType2: 1, effectType2Par: [['1', '1', 'atk', '27500', '0', '0', '0']], lifeCycleType: 1, lifeCyclePar: 0 },
  10285: { id: 10285, effectType1: 1, effectType2: 1, effectType2Par: [['1', '1', 'atk', '28500', '0', '0', '0']], lifeCycleType: 1, lifeCyclePar: 0 },
  10300: { id: 10300, effectType1: 1, effectType2: 1, effectType2Par: [['1', '1', 'atk', '30000', '0', '0', '0']], lifeCycleType: 1, lifeCyclePar: 0 },
  10310: { id: 10310, effectType1: 1, effectType2: 1, effectType2Par: [['1', '1', 'atk', '31000', '0', '0', '0']], lifeCycleType: 1, lifeCyclePar: 0 },
  10350: { id: 10350, effectType1: 1, effectType2: 1, effectType2Par: [['1', '1', 'atk', '35000', '0', '0', '0']], lifeCycleType: 1, lifeCyclePar: 0 },
  20040: { id: 20040, effectType1: 1, effectType2: 1, effectType2Par: [['1', '2', 'atk', '4000', '0', '0', '0']], lifeCycleType: 1, lifeCyclePar: 0 },
  20080: { id: 20080, effectType1: 1, effectType2: 1, effectType2Par: [['1', '2', 'atk', '8000', '0', '0', '0']], lifeCycleType: 1, lifeCyclePar: 0 },
  20090: { id: 20090, effectType1: 1, effectType2: 1, effectType2Par: [['1', '2', 'atk', '9000', '0', '0', '0']], lifeCycleType: 1, lifeCyclePar: 0 },
  20100: { id: 20100, effectType1: 1, effectType2: 1, effectType2Par: [['1', '2', 'atk', '10000', '0', '0', '0']], lifeCycleType: 1, lifeCyclePar: 0 },
  20105: { id: 20105, effectType1: 1, effectType2: 1, effectType2Par: [['1', '2', 'atk', '10500', '0', '0', '0']], lifeCycleType: 1, lifeCyclePar: 0 },
  20115: { id: 20115, effectType1: 1, effectType2: 1, effectType2Par: [['1', '2', 'atk', '11500', '0', '0', '0']], lifeCycleType: 1, lifeCyclePar: 0 },
  20120: { id: 20120, effectType1: 1, effectType2: 1, effectType2Par: [['1', '2', 'atk', '12000', '0', '0', '0']], lifeCycleType: 1, lifeCyclePar: 0 },
  20125: { id: 20125, effectType1: 1, effectType2: 1, effectType2Par: [['1', '2', 'atk', '12500', '0', '0', '0']], lifeCycleType: 1, lifeCyclePar: 0 },
  20130: { id: 20130, effectType1: 1, effectType2: 1, effectType2Par: [['1', '2', 'atk', '13000', '0', '0', '0']], lifeCycleType: 1, lifeCyclePar: 0 },
  20140: { id: 20140, effectType1: 1, effectType2: 1, effectType2Par: [['1', '2', 'atk', '14000', '0', '0', '0']], lifeCycleType: 1, lifeCyclePar: 0 },
  20150: { id: 20150, effectType1: 1, effectType2: 1, effectType2Par: [['1', '2', 'atk', '15000', '0', '0', '0']], lifeCycleType: 1, lifeCyclePar: 0 },
  20155: { id: 20155, effectType1: 1, effectType2: 1, effectType2Par: [['1', '2', 'atk', '15500', '0', '0', '0']], lifeCycleType: 1, lifeCyclePar: 0 },
  20160: { id: 20160, effectType1: 1, effectType2: 1, effectType2Par: [['1', '2', 'atk', '16000', '0', '0', '0']], lifeCycleType: 1, lifeCyclePar: 0 },
  20170: { id: 20170, effectType1: 1, effectType2: 1, effectType2Par: [['1', '2', 'atk', '17000', '0', '0', '0']], lifeCycleType: 1, lifeCyclePar: 0 },
  20175: { id: 20175, effectType1: 1, effectType2: 1, effectType2Par: [['1', '2', 'atk', '17500', '0', '0', '0']], lifeCycleType: 1, lifeCyclePar: 0 },
  20180: { id: 20180, effectType1: 1, effectType2: 1, effectType2Par: [['1', '2', 'atk', '18000', '0', '0', '0']], lifeCycleType: 1, lifeCyclePar: 0 },
  20195: { id: 20195, effectType1: 1, effectType2: 1, effectType2Par: [['1', '2', 'atk', '19500', '0', '0', '0']], lifeCycleType: 1, lifeCyclePar: 0 },
  20210: { id: 20210, effectType1: 1, effectType2: 1, effectType2Par: [['1', '2', 'atk', '21000', '0', '0', '0']], lifeCycleType: 1, lifeCyclePar: 0 },
  20230: { id: 20230, effectType1: 1, effectType2: 1, effectType2Par: [['1', '2', 'atk', '23000', '0', '0', '0']], lifeCycleType: 1, lifeCyclePar: 0 },
  20240: { id: 20240, effectType1: 1, effectType2: 1, effectType2Par: [['1', '2', 'atk', '24000', '0', '0', '0']], lifeCycleType: 1, lifeCyclePar: 0 },
  20275: { id: 20275, effectType1: 1, effectType2: 1, effectType2Par: [['1', '2', 'atk', '27500', '0', '0', '0']], lifeCycleType: 1, lifeCyclePar: 0 },
  30020: { id: 30020, effectType1: 2, effectType2: 11, effectType2Par: [['1', 'atk', '2000', '0', '0']], lifeCycleType: 1, lifeCyclePar: 0 },
  30030: { id: 30030, effectType1: 2, effectType2: 11, effectType2Par: [['1', 'atk', '3000', '0', '0']], lifeCycleType: 1, lifeCyclePar: 0 },
  30040: { id: 30040, effectType1: 2, effectType2: 11, effectType2Par: [['1', 'atk', '4000', '0', '0']], lifeCycleType: 1, lifeCyclePar: 0 },
  30055: { id: 30055, effectType1: 2, effectType2: 11, effectType2Par: [['1', 'atk', '5500', '0', '0']], lifeCycleType: 1, lifeCyclePar: 0 },
  30060: { id: 30060, effectType1: 2, effectType2: 11, effectType2Par: [['1', 'atk', '6000', '0', '0']], lifeCycleType: 1, lifeCyclePar: 0 },
  30070: { id: 30070, effectType1: 2, effectType2: 11, effectType2Par: [['1', 'atk', '7000', '0', '0']], lifeCycleType: 1, lifeCyclePar: 0 },
  30075: { id: 30075, effectType1: 2, effectType2: 11, effectType2Par: [['1', 'atk', '7500', '0', '0']], lifeCycleType: 1, lifeCyclePar: 0 },
  30080: { id: 30080, effectType1: 2, effectType2: 11, effectType2Par: [['1', 'atk', '8000', '0', '0']], lifeCycleType: 1, lifeCyclePar: 0 },
  30085: { id: 30085, effectType1: 2, effectType2: 11, effectType2Par: [['1', 'atk', '8500', '0', '0']], lifeCycleType: 1, lifeCyclePar: 0 },
  30090: { id: 30090, effectType1: 2, effectType2: 11, effectType2Par: [['1', 'atk', '9000', '0', '0']], lifeCycleType: 1, lifeCyclePar: 0 },
  30100: { id: 30100, effectType1: 2, effectType2: 11, effectType2Par: [['1', 'atk', '10000', '0', '0']], lifeCycleType: 1, lifeCyclePar: 0 },
  30105: { id: 30105, effectType1: 2, effectType2: 11, effectType2Par: [['1', 'atk', '10500', '0', '0']], lifeCycleType: 1, lifeCyclePar: 0 },
  30110: { id: 30110, effectType1: 2, effectType2: 11, effectType2Par: [['1', 'atk', '11000', '0', '0']], lifeCycleType: 1, lifeCyclePar: 0 },
  30115: { id: 30115, effectType1: 2, effectType2: 11, effectType2Par: [['1', 'atk', '11500', '0', '0']], lifeCycleType: 1, lifeCyclePar: 0 },
  30120: { id: 30120, effectType1: 2, effectType2: 11, effectType2Par: [['1', 'atk', '12000', '0', '0']], lifeCycleType: 1, lifeCyclePar: 0 },
  30125: { id: 30125, effectType1: 2, effectType2: 11, effectType2Par: [['1', 'atk', '12500', '0', '0']], lifeCycleType: 1, lifeCyclePar: 0 },
  30130: { id: 30130, effectType1: 2, effectType2: 11, effectType2Par: [['1', 'atk', '13000', '0', '0']], lifeCycleType: 1, lifeCyclePar: 0 },
  30140: { id: 30140, effectType1: 2, effectType2: 11, effectType2Par: [['1', 'atk', '14000', '0', '0']], lifeCycleType: 1, lifeCyclePar: 0 },
  30145: { id: 30145, effectType1: 2, effectType2: 11, effectType2Par: [['1', 'atk', '14500', '0', '0']], lifeCycleType: 1, lifeCyclePar: 0 },
  30150: { id: 30150, effectType1: 2, effectType2: 11, effectType2Par: [['1', 'atk', '15000', '0', '0']], lifeCycleType: 1, lifeCyclePar: 0 },
  30160: { id: 30160, effectType1: 2, effectType2: 11, effectType2Par: [['1', 'atk', '16000', '0', '0']], lifeCycleType: 1, lifeCyclePar: 0 },
  30170: { id: 30170, effectType1: 2, effectType2: 11, effectType2Par: [['1', 'atk', '17000', '0', '0']], lifeCycleType: 1, lifeCyclePar: 0 },
  30175: { id: 30175, effectType1: 2, effectType2: 11, effectType2Par: [['1', 'atk', '17500', '0', '0']], lifeCycleType: 1, lifeCyclePar: 0 },
  30180: { id: 30180, effectType1: 2, effectType2: 11, effectType2Par: [['1', 'atk', '18000', '0', '0']], lifeCycleType: 1, lifeCyclePar: 0 },
  30195: { id: 30195, effectType1: 2, effectType2: 11, effectType2Par: [['1', 'atk', '19500', '0', '0']], lifeCycleType: 1, lifeCyclePar: 0 },
  30200: { id: 30200, effectType1: 2, effectType2: 11, effectType2Par: [['1', 'atk', '20000', '0', '0']], lifeCycleType: 1, lifeCyclePar: 0 },
  30240: { id: 30240, effectType1: 2, effectType2: 11, effectType2Par: [['1', 'atk', '24000', '0', '0']], lifeCycleType: 1, lifeCyclePar: 0 },
  30400: { id: 30400, effectType1: 2, effectType2: 11, effectType2Par: [['1', 'atk', '40000', '0', '0']], lifeCycleType: 1, lifeCyclePar: 0 },
  30600: { id: 30600, effectType1: 2, effectType2: 11, effectType2Par: [['1', 'atk', '60000', '0', '0']], lifeCycleType: 1, lifeCyclePar: 0 },
  40005: {
    id: 40005, effectType1: 3, effectType2: 49, effectType2Par: [['1', 'hp', '500']], lifeCycleType: 2, lifeCyclePar: 8000, Expel: 1, vfxBuff: 'shield',
    vfxBuffType: 2, vfxBuffPos: '2', vfxBuffIcon: ['buff_shield'],
  },
  40006: {
    id: 40006, effectType1: 3, effectType2: 49, effectType2Par: [['1', 'hp', '600']], lifeCycleType: 2, lifeCyclePar: 8000, Expel: 1, vfxBuff: 'shield',
    vfxBuffType: 2, vfxBuffPos: '2', vfxBuffIcon: ['buff_shield'],
  },
  40007: {
    id: 40007, effectType1: 3, effectType2: 49, effectType2Par: [['1', 'hp', '700']], lifeCycleType: 2, lifeCyclePar: 8000, Expel: 1, vfxBuff: 'shield',
    vfxBuffType: 2, vfxBuffPos: '2', vfxBuffIcon: ['buff_shield'],
  },
  40008: {
    id: 40008, effectType1: 3, effectType2: 49, effectType2Par: [['1', 'hp', '800']], lifeCycleType: 2, lifeCyclePar: 8000, Expel: 1, vfxBuff: 'shield',
    vfxBuffType: 2, vfxBuffPos: '2', vfxBuffIcon: ['buff_shield'],
  },
  40010: {
    id: 40010, effectType1: 3, effectType2: 49, effectType2Par: [['1', 'hp', '1000']], lifeCycleType: 2, lifeCyclePar: 8000, Expel: 1, vfxBuff: 'shield',
    vfxBuffType: 2, vfxBuffPos: '2', vfxBuffIcon: ['buff_shield'],
  },
  40012: {
    id: 40012, effectType1: 3, effectType2: 49, effectType2Par: [['1', 'hp', '1200']], lifeCycleType: 2, lifeCyclePar: 8000, Expel: 1, vfxBuff: 'shield',
    vfxBuffType: 2, vfxBuffPos: '2', vfxBuffIcon: ['buff_shield'],
  },
  40014: {
    id: 40014, effectType1: 3, effectType2: 49, effectType2Par: [['1', 'hp', '1400']], lifeCycleType: 2, lifeCyclePar: 8000, Expel: 1, vfxBuff: 'shield',
    vfxBuffType: 2, vfxBuffPos: '2', vfxBuffIcon: ['buff_shield'],
  },
  40015: {
    id: 40015, effectType1: 3, effectType2: 49, effectType2Par: [['1', 'hp', '1500']], lifeCycleType: 2, lifeCyclePar: 8000, Expel: 1, vfxBuff: 'shield',
    vfxBuffType: 2, vfxBuffPos: '2', vfxBuffIcon: ['buff_shield'],
  },
  50001: {
    id: 50001, effectType1: 4, effectType2: 1, effectType2Par: [['1', '2', 'atk', '2500', '1000', '0', '0']], lifeCycleType: 2, lifeCyclePar: 5000,
    Expel: 1, vfxBuffIcon: ['buff_burn'], vfxBuff: 'burn', vfxBuffType: 2, vfxBuffPos: '2',
  },
  50002: {
    id: 50002, effectType1: 4, effectType2: 1, effectType2Par: [['1', '1', 'atk', '3000', '1000', '0', '0']], lifeCycleType: 2, lifeCyclePar: 6000,
    Expel: 1, vfxBuffIcon: ['buff_poison'], vfxBuff: 'poison', vfxBuffType: 2, vfxBuffPos: '2',
  },
  50011: { id: 50011, effectType1: 5, effectType2: 15, effectType2Par: [['0']], lifeCycleType: 2, lifeCyclePar: 1000, Expel: 1, vfxBuffIcon: ['buff_stun'] },
  50012: { id: 50012, effectType1: 5, effectType2: 15, effectType2Par: [['0']], lifeCycleType: 2, lifeCyclePar: 1500, Expel: 1, vfxBuffIcon: ['buff_stun'] },
  50013: { id: 50013, effectType1: 5, effectType2: 15, effectType2Par: [['0']], lifeCycleType: 2, lifeCyclePar: 2000, Expel: 1, vfxBuffIcon: ['buff_stun'] },
  50014: { id: 50014, effectType1: 5, effectType2: 42, effectType2Par: [['0']], lifeCycleType: 2, lifeCyclePar: 3000, Expel: 1, vfxBuffIcon: ['buff_silence'] },
  50015: { id: 50015, effectType1: 5, effectType2: 29, effectType2Par: [['0']], lifeCycleType: 2, lifeCyclePar: 2000, Expel: 1, vfxBuffIcon: ['buff_root'] },
  50016: {
    id: 50016, effectType1: 4, effectType2: 67, effectType2Par: [['-3000']], lifeCycleType: 2, lifeCyclePar: 4000, Expel: 1, vfxBuffIcon: ['buff_slow'],
  },
  50021: { id: 50021, effectType1: 5, effectType2: 35, effectType2Par: [['14', '8']], lifeCycleType: 1, lifeCyclePar: 0 },
  50022: { id: 50022, effectType1: 5, effectType2: 35, effectType2Par: [['20', '12']], lifeCycleType: 1, lifeCyclePar: 0 },
  50023: { id: 50023, effectType1: 5, effectType2: 8, effectType2Par: [['6', '18']], lifeCycleType: 1, lifeCyclePar: 0 },
  50024: { id: 50024, effectType1: 2, effectType2: 27, effectType2Par: [['4', '2']], lifeCycleType: 1, lifeCyclePar: 0 },
  50025: { id: 50025, effectType1: 3, effectType2: 21, effectType2Par: [['20']], lifeCycleType: 1, lifeCyclePar: 0 },
  50026: { id: 50026, effectType1: 3, effectType2: 10, effectType2Par: [['1']], lifeCycleType: 1, lifeCyclePar: 0 },
  50031: {
    id: 50031, effectType1: 3, effectType2: 2, effectType2Par: [['2', 'atk', 'atk', '1500', '0']], lifeCycleType: 2, lifeCyclePar: 8000, Expel: 1,
    vfxBuffIcon: ['buff_atk'],
  },
  50032: {
    id: 50032, effectType1: 3, effectType2: 67, effectType2Par: [['3000']], lifeCycleType: 2, lifeCyclePar: 5000, Expel: 1, vfxBuffIcon: ['buff_haste'],
  },
  50033: {
    id: 50033, effectType1: 3, effectType2: 2, effectType2Par: [['2', 'redPer', 'redPer', '0', '1500']], lifeCycleType: 2, lifeCyclePar: 5000, Expel: 1,
    vfxBuffIcon: ['buff_guard'],
  },
  50034: {
    id: 50034, effectType1: 3, effectType2: 2, effectType2Par: [['2', 'dodge', 'dodge', '0', '2000']], lifeCycleType: 2, lifeCyclePar: 5000, Expel: 1,
    vfxBuffIcon: ['buff_dodge'],
  },
  50035: {
    id: 50035, effectType1: 4, effectType2: 2, effectType2Par: [['2', 'atk', 'atk', '-2000', '0']], lifeCycleType: 2, lifeCyclePar: 5000, Expel: 1,
    vfxBuffIcon: ['buff_weak'],
  },
  50036: {
    id: 50036, effectType1: 4, effectType2: 2, effectType2Par: [['2', 'physicsDef', 'physicsDef', '-3000', '0']], lifeCycleType: 2, lifeCyclePar: 5000,
    Expel: 1, vfxBuffIcon: ['buff_broken'],
  },
  50111: {
    id: 50111, effectType1: 3, effectType2: 2, effectType2Par: [['2', 'crit', 'crit', '0', '400']], lifeCycleType: 2, lifeCyclePar: 3600000, Expel: 1,
    vfxBuffIcon: ['buff_crit'],
  },
  50112: {
    id: 50112, effectType1: 3, effectType2: 2, effectType2Par: [['2', 'crit', 'crit', '0', '800']], lifeCycleType: 2, lifeCyclePar: 3600000, Expel: 1,
    vfxBuffIcon: ['buff_crit'],
  },
  50113: {
    id: 50113, effectType1: 3, effectType2: 2, effectType2Par: [['2', 'crit', 'crit', '0', '1200']], lifeCycleType: 2, lifeCyclePar: 3600000, Expel: 1,
    vfxBuffIcon: ['buff_crit'],
  },
  50121: {
    id: 50121, effectType1: 3, effectType2: 2, effectType2Par: [['2', 'hp', 'hp', '400', '0']], lifeCycleType: 2, lifeCyclePar: 3600000, Expel: 1,
    vfxBuffIcon: ['buff_hp'],
  },
  50122: {
    id: 50122, effectType1: 3, effectType2: 2, effectType2Par: [['2', 'hp', 'hp', '800', '0']], lifeCycleType: 2, lifeCyclePar: 3600000, Expel: 1,
    vfxBuffIcon: ['buff_hp'],
  },
  50123: {
    id: 50123, effectType1: 3, effectType2: 2, effectType2Par: [['2', 'hp', 'hp', '1200', '0']], lifeCycleType: 2, lifeCyclePar: 3600000, Expel: 1,
    vfxBuffIcon: ['buff_hp'],
  },
  50131: {
    id: 50131, effectType1: 3, effectType2: 2, effectType2Par: [['2', 'atk', 'atk', '300', '0']], lifeCycleType: 2, lifeCyclePar: 3600000, Expel: 1,
    vfxBuffIcon: ['buff_atk'],
  },
  50132: {
    id: 50132, effectType1: 3, effectType2: 2, effectType2Par: [['2', 'atk', 'atk', '600', '0']], lifeCycleType: 2, lifeCyclePar: 3600000, Expel: 1,
    vfxBuffIcon: ['buff_atk'],
  },
  50133: {
    id: 50133, effectType1: 3, effectType2: 2, effectType2Par: [['2', 'atk', 'atk', '900', '0']], lifeCycleType: 2, lifeCyclePar: 3600000, Expel: 1,
    vfxBuffIcon: ['buff_atk'],
  },
  50134: {
    id: 50134, effectType1: 3, effectType2: 2, effectType2Par: [['2', 'atk', 'atk', '1200', '0']], lifeCycleType: 2, lifeCyclePar: 3600000, Expel: 1,
    vfxBuffIcon: ['buff_atk'],
  },
  50135: {
    id: 50135, effectType1: 3, effectType2: 2, effectType2Par: [['2', 'atk', 'atk', '1500', '0']], lifeCycleType: 2, lifeCyclePar: 3600000, Expel: 1,
    vfxBuffIcon: ['buff_atk'],
  },
  50141: {
    id: 50141, effectType1: 3, effectType2: 2, effectType2Par: [['2', 'magicDef', 'magicDef', '600', '0']], lifeCycleType: 2, lifeCyclePar: 3600000,
    Expel: 1, vfxBuffIcon: ['buff_magicdef'],
  },
  50142: {
    id: 50142, effectType1: 3, effectType2: 2, effectType2Par: [['2', 'magicDef', 'magicDef', '1200', '0']], lifeCycleType: 2, lifeCyclePar: 3600000,
    Expel: 1, vfxBuffIcon: ['buff_magicdef'],
  },
  50143: {
    id: 50143, effectType1: 3, effectType2: 2, effectType2Par: [['2', 'magicDef', 'magicDef', '1800', '0']], lifeCycleType: 2, lifeCyclePar: 3600000,
    Expel: 1, vfxBuffIcon: ['buff_magicdef'],
  },
  50151: {
    id: 50151, effectType1: 3, effectType2: 2, effectType2Par: [['2', 'damagePer_Racial5', 'damagePer_Racial5', '0', '600']], lifeCycleType: 2,
    lifeCyclePar: 3600000, Expel: 1, vfxBuffIcon: ['buff_ghost'],
  },
  50152: {
    id: 50152, effectType1: 3, effectType2: 2, effectType2Par: [['2', 'damagePer_Racial5', 'damagePer_Racial5', '0', '1200']], lifeCycleType: 2,
    lifeCyclePar: 3600000, Expel: 1, vfxBuffIcon: ['buff_ghost'],
  },
  50153: {
    id: 50153, effectType1: 3, effectType2: 2, effectType2Par: [['2', 'damagePer_Racial5', 'damagePer_Racial5', '0', '1800']], lifeCycleType: 2,
    lifeCyclePar: 3600000, Expel: 1, vfxBuffIcon: ['buff_ghost'],
  },
  50161: {
    id: 50161, effectType1: 3, effectType2: 2, effectType2Par: [['2', 'block', 'block', '0', '500']], lifeCycleType: 2, lifeCyclePar: 3600000, Expel: 1,
    vfxBuffIcon: ['buff_block'],
  },
  50162: {
    id: 50162, effectType1: 3, effectType2: 2, effectType2Par: [['2', 'block', 'block', '0', '1000']], lifeCycleType: 2, lifeCyclePar: 3600000, Expel: 1,
    vfxBuffIcon: ['buff_block'],
  },
  50163: {
    id: 50163, effectType1: 3, effectType2: 2, effectType2Par: [['2', 'block', 'block', '0', '1500']], lifeCycleType: 2, lifeCyclePar: 3600000, Expel: 1,
    vfxBuffIcon: ['buff_block'],
  },
  50171: {
    id: 50171, effectType1: 3, effectType2: 2, effectType2Par: [['2', 'dodge', 'dodge', '0', '400']], lifeCycleType: 2, lifeCyclePar: 3600000, Expel: 1,
    vfxBuffIcon: ['buff_dodge'],
  },
  50172: {
    id: 50172, effectType1: 3, effectType2: 2, effectType2Par: [['2', 'dodge', 'dodge', '0', '800']], lifeCycleType: 2, lifeCyclePar: 3600000, Expel: 1,
    vfxBuffIcon: ['buff_dodge'],
  },
  50173: {
    id: 50173, effectType1: 3, effectType2: 2, effectType2Par: [['2', 'dodge', 'dodge', '0', '1200']], lifeCycleType: 2, lifeCyclePar: 3600000, Expel: 1,
    vfxBuffIcon: ['buff_dodge'],
  },
  50181: {
    id: 50181, effectType1: 3, effectType2: 2, effectType2Par: [['2', 'salvageEffect', 'salvageEffect', '0', '500']], lifeCycleType: 2,
    lifeCyclePar: 3600000, Expel: 1, vfxBuffIcon: ['buff_heal'],
  },
  50182: {
    id: 50182, effectType1: 3, effectType2: 2, effectType2Par: [['2', 'salvageEffect', 'salvageEffect', '0', '1000']], lifeCycleType: 2,
    lifeCyclePar: 3600000, Expel: 1, vfxBuffIcon: ['buff_heal'],
  },
  50183: {
    id: 50183, effectType1: 3, effectType2: 2, effectType2Par: [['2', 'salvageEffect', 'salvageEffect', '0', '1500']], lifeCycleType: 2,
    lifeCyclePar: 3600000, Expel: 1, vfxBuffIcon: ['buff_heal'],
  },
  50191: {
    id: 50191, effectType1: 3, effectType2: 2, effectType2Par: [['2', 'damagePer_Magic', 'damagePer_Magic', '0', '400']], lifeCycleType: 2,
    lifeCyclePar: 3600000, Expel: 1, vfxBuffIcon: ['buff_magic'],
  },
  50192: {
    id: 50192, effectType1: 3, effectType2: 2, effectType2Par: [['2', 'damagePer_Magic', 'damagePer_Magic', '0', '800']], lifeCycleType: 2,
    lifeCyclePar: 3600000, Expel: 1, vfxBuffIcon: ['buff_magic'],
  },
  50193: {
    id: 50193, effectType1: 3, effectType2: 2, effectType2Par: [['2', 'damagePer_Magic', 'damagePer_Magic', '0', '1200']], lifeCycleType: 2,
    lifeCyclePar: 3600000, Expel: 1, vfxBuffIcon: ['buff_magic'],
  },
  50201: {
    id: 50201, effectType1: 3, effectType2: 2, effectType2Par: [['2', 'redPer', 'redPer', '0', '300']], lifeCycleType: 2, lifeCyclePar: 3600000, Expel: 1,
    vfxBuffIcon: ['buff_red'],
  },
  50202: {
    id: 50202, effectType1: 3, effectType2: 2, effectType2Par: [['2', 'redPer', 'redPer', '0', '600']], lifeCycleType: 2, lifeCyclePar: 3600000, Expel: 1,
    vfxBuffIcon: ['buff_red'],
  },
  50203: {
    id: 50203, effectType1: 3, effectType2: 2, effectType2Par: [['2', 'redPer', 'redPer', '0', '900']], lifeCycleType: 2, lifeCyclePar: 3600000, Expel: 1,
    vfxBuffIcon: ['buff_red'],
  },
  60080: { id: 60080, effectType1: 1, effectType2: 1, effectType2Par: [['1', '3', 'atk', '8000', '0', '0', '0']], lifeCycleType: 1, lifeCyclePar: 0 },
  60100: { id: 60100, effectType1: 1, effectType2: 1, effectType2Par: [['1', '3', 'atk', '10000', '0', '0', '0']], lifeCycleType: 1, lifeCyclePar: 0 },
  60105: { id: 60105, effectType1: 1, effectType2: 1, effectType2Par: [['1', '3', 'atk', '10500', '0', '0', '0']], lifeCycleType: 1, lifeCyclePar: 0 },
  60120: { id: 60120, effectType1: 1, effectType2: 1, effectType2Par: [['1', '3', 'atk', '12000', '0', '0', '0']], lifeCycleType: 1, lifeCyclePar: 0 },
  60130: { id: 60130, effectType1: 1, effectType2: 1, effectType2Par: [['1', '3', 'atk', '13000', '0', '0', '0']], lifeCycleType: 1, lifeCyclePar: 0 },
  60140: { id: 60140, effectType1: 1, effectType2: 1, effectType2Par: [['1', '3', 'atk', '14000', '0', '0', '0']], lifeCycleType: 1, lifeCyclePar: 0 },
  60155: { id: 60155, effectType1: 1, effectType2: 1, effectType2Par: [['1', '3', 'atk', '15500', '0', '0', '0']], lifeCycleType: 1, lifeCyclePar: 0 },
  60160: { id: 60160, effectType1: 1, effectType2: 1, effectType2Par: [['1', '3', 'atk', '16000', '0', '0', '0']], lifeCycleType: 1, lifeCyclePar: 0 },
  60180: { id: 60180, effectType1: 1, effectType2: 1, effectType2Par: [['1', '3', 'atk', '18000', '0', '0', '0']], lifeCycleType: 1, lifeCyclePar: 0 },
  60205: { id: 60205, effectType1: 1, effectType2: 1, effectType2Par: [['1', '3', 'atk', '20500', '0', '0', '0']], lifeCycleType: 1, lifeCyclePar: 0 },
}
