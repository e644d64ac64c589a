import type { Attr } from '#model/db.ts'

// The sages' seats, which the client's pictures are made from too: their guards would weigh on its start.

export interface Seat {
  id: number
  name: string
  /** The worst rank of the arena that may climb to it. */
  rank: number
  bonus: Attr[]
}

/** From the highest seat down. */
export const seats: readonly Seat[] = [
  {
    id: 1,
    name: '太昊',
    rank: 10,
    bonus: [
      ['atkPer_SUM', '800'],
      ['hpPer_SUM', '800'],
    ],
  },
  { id: 2, name: '木正', rank: 25, bonus: [['hpPer_SUM', '900']] },
  { id: 3, name: '火正', rank: 40, bonus: [['atkPer_SUM', '700']] },
  {
    id: 4,
    name: '土正',
    rank: 60,
    bonus: [
      ['physicsDefPer_SUM', '600'],
      ['magicDefPer_SUM', '600'],
    ],
  },
  { id: 5, name: '金正', rank: 90, bonus: [['atkPer_SUM', '400']] },
  { id: 6, name: '水正', rank: 150, bonus: [['hpPer_SUM', '400']] },

  {
    id: 11,
    name: '太一',
    rank: 5,
    bonus: [
      ['atkPer_SUM', '1200'],
      ['hpPer_SUM', '1200'],
    ],
  },
  { id: 12, name: '东极', rank: 15, bonus: [['hpPer_SUM', '1300']] },
  { id: 13, name: '南极', rank: 25, bonus: [['atkPer_SUM', '1100']] },
  { id: 14, name: '西极', rank: 35, bonus: [['atkPer_SUM', '900']] },
  { id: 15, name: '北极', rank: 45, bonus: [['hpPer_SUM', '900']] },
  {
    id: 16,
    name: '中极',
    rank: 60,
    bonus: [
      ['physicsDefPer_SUM', '900'],
      ['magicDefPer_SUM', '900'],
    ],
  },
]
