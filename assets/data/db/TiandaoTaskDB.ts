import type { Attr, Links, Pair, Rows } from '#model/db.ts'

/** A rank title. The ids run from 1 on without gaps. */
export interface TiandaoTaskRow {
  id: number
  titleName: string
  /** 1 to 6, as everywhere. */
  titleQuality: number
  /** Rows of `TaskDB` that lead to it. */
  task: number[]
  reward: Pair[]
  rewardTag: string[]
  /** What it adds to every hero while it is held. */
  titleMarkup: Attr[]
  text: string
  /** The main screen's tip of this title: 1 always shows, 2 only until the window is opened without a rise. */
  tipType?: number
  /** Its language text, into which the name of the first reward goes. */
  enterTipsId?: number
}

export const links: Links<TiandaoTaskRow> = { reward: 'pairs' }

export const rows: Rows<TiandaoTaskRow> = {
  1: {
    id: 1, titleName: '凡尘', titleQuality: 1, task: [], reward: [], rewardTag: [], text: '初闻大道，仍在人间。',
    titleMarkup: [['hp', '100'], ['atk', '10'], ['physicsDef', '4'], ['magicDef', '4']],
  },
  2: {
    id: 2, titleName: '问道', titleQuality: 2, task: [], reward: [], rewardTag: [], text: '负剑出山，遍访名师。',
    titleMarkup: [['hp', '200'], ['atk', '20'], ['physicsDef', '8'], ['magicDef', '8']],
  },
  3: {
    id: 3, titleName: '筑基', titleQuality: 3, task: [], reward: [], rewardTag: [], text: '百脉已通，根基初成。',
    titleMarkup: [['hp', '400'], ['atk', '40'], ['physicsDef', '16'], ['magicDef', '16']],
  },
  4: {
    id: 4, titleName: '御风', titleQuality: 4, task: [], reward: [], rewardTag: [], text: '乘风而行，朝游北海暮苍梧。',
    titleMarkup: [['hp', '700'], ['atk', '70'], ['physicsDef', '28'], ['magicDef', '28']],
  },
  5: {
    id: 5, titleName: '通玄真人', titleQuality: 5, task: [], reward: [], rewardTag: [], text: '山海异兽，闻名而避。',
    titleMarkup: [['hp', '1100'], ['atk', '110'], ['physicsDef', '44'], ['magicDef', '44']],
  },
  6: {
    id: 6, titleName: '太上', titleQuality: 6, task: [], reward: [], rewardTag: [], text: '与天地同寿，与日月同光。',
    titleMarkup: [['hp', '1600'], ['atk', '160'], ['physicsDef', '64'], ['magicDef', '64']],
  },
}
