/*
 * Opens the pill bonus tip with no bonus and with four. A crit of 250 reads as 2.5%, and the rows
 * put attack and crit before hp, unlike the payload.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'empty', event: 'HEROPIllATTTIP', payload: {} },
  {
    name: 'many',
    event: 'HEROPIllATTTIP',
    payload: { hp: 2000, atk: 200, crit: 250, physicsDef: 60 },
    reads: {
      'info/content/0/lab_att': '攻击+200',
      'info/content/1/lab_att': '暴击+2.5%',
      'info/content/2/lab_att': '生命+2000',
    },
  },
] satisfies Sample[]
