import { monsters as figures } from '#assets/role/monsters.ts'
import type { PaintingRow, ScrollColumns } from '#db/PaintingDB.ts'
import { GameEnum } from '#enums/GameEnum.ts'
import { UnlockRule } from '#modules/huiJuan/UnlockRule.ts'
import { heroes } from './heroes/index.ts'
import type { Loot } from './mainLine/chapter.ts'
import { chapters, monsters } from './mainLine/index.ts'
import * as Get from './mainLine/loot.ts'
import { myths } from './myths.ts'
import { CLOSING, IDS_PER_CHAPTER } from './story/chapter.ts'
import { chapterStories } from './story/chapters/index.ts'
import { mainStory } from './story/index.ts'

// The rows of the picture scrolls, made of the game's myths, story, monsters and weapons, and the paintings to restore.

const { godPicture, zandorStory, monsterMagazine, godGraph } = GameEnum.huiJuanEnum

/** The badge of the paintings looks at all rows up to the first that is out of reach, which an entry always is. */
const OUT_OF_REACH = 99_999
/** The entries of a kind count from so many times its number. */
const IDS_PER_KIND = 1000
/** Monsters are shown this large, in ten-thousandths of a hero's size, and bosses a little larger. */
const SHOWN_SIZE = { minion: 10_500, elite: 11_500, boss: 12_500 }

const blank: PaintingRow = {
  id: 0,
  paintingID: 0,
  paintingName: '',
  remnantsName: '',
  conditions: OUT_OF_REACH,
  reward: [],
  paintId: 0,
  paintType: 0,
  unlockType: UnlockRule.NEVER,
  paintCondition: 0,
  paintIndex: '',
  bigPaintIndex: '',
  paintTitle: '',
  paintText: '',
  chapter: 0,
  chapterTitle: '',
  tabView: 0,
  proportion: 0,
  deviation: [],
  exclusive: '',
}

function entries(paintType: number, list: Partial<ScrollColumns>[]): PaintingRow[] {
  return list.map((columns, index) => {
    const id = paintType * IDS_PER_KIND + index + 1
    return { ...blank, id, paintId: id, paintType, ...columns }
  })
}

const mythEntries = Object.entries(myths).map(([key, { title, checkpoint, text }]) => ({
  unlockType: UnlockRule.CHECKPOINT,
  paintCondition: checkpoint,
  paintIndex: `myth_${key}`,
  bigPaintIndex: `myth_${key}_big`,
  paintTitle: title,
  paintText: text,
}))

/** Scenes with an id and a ground of their own can be replayed: a closing once its chapter is passed, others after its first fight. */
const chapterEntries = chapters.flatMap(({ name, checkpoints }, index) => {
  const chapter = index + 1
  const scenes = mainStory.filter(({ id = 0, ground }) => ground && Math.floor(id / IDS_PER_CHAPTER) === chapter)
  return scenes.map(({ id = 0, name: paintTitle }, place) => ({
    unlockType: UnlockRule.CHECKPOINT,
    paintCondition: chapter * 100 + (id % IDS_PER_CHAPTER < CLOSING ? 1 : checkpoints.length),
    paintIndex: `${id}`,
    paintTitle,
    chapter,
    chapterTitle: `第${'一二三四五六七八九十'[index]}章 ${name}`,
    ...(place === 0 && { tabView: 1, paintText: chapterStories[index]?.summary ?? '' }),
  }))
})

const prologueEntry = {
  unlockType: UnlockRule.CHECKPOINT,
  paintIndex: '1',
  paintTitle: '长卷崩裂',
  chapterTitle: '序章',
  tabView: 1,
  paintText: '封存万兽的长卷在一夜之间崩裂。有人随着残存的半幅从天而降，故事便从这里开始。',
}

const monsterEntries = monsters.map(({ id, key, name, rank, lore }) => ({
  unlockType: UnlockRule.RECORDED,
  paintCondition: key,
  paintIndex: `${id}`,
  paintTitle: name,
  paintText: lore.join('\n'),
  proportion: Math.round(SHOWN_SIZE[rank] / (figures[key]?.size ?? 1)),
  deviation: [0, -8],
}))

const weaponEntries = heroes.flatMap(({ id, name, weapon }) =>
  weapon
    ? {
        unlockType: UnlockRule.WEAPON,
        paintCondition: id * 10,
        paintTitle: weapon.name,
        paintText: weapon.story,
        exclusive: name,
      }
    : [],
)

/** Each painting's three parts: the checkpoint that each needs, and its reward. */
const restorations: [checkpoint: number, reward: Loot][][] = [
  [
    [110, Get.jade(50)],
    [210, Get.jade(80)],
    [310, Get.summons(2)],
  ],
  [
    [410, Get.jade(100)],
    [510, Get.jade(150)],
    [610, Get.summons(3)],
  ],
]

const parts = restorations.flatMap((painting, index) =>
  painting.map(
    ([conditions, reward], place): PaintingRow => ({
      ...blank,
      id: index * painting.length + place + 1,
      paintingID: index + 1,
      paintingName: place === 0 ? `scroll${index + 1}_1` : '',
      remnantsName: `remnant${place + 1}`,
      conditions,
      reward: [[...reward]],
    }),
  ),
)

export const paintingRows = [
  ...parts,
  // a blank frame fills the myths' second row
  ...entries(godPicture, [...mythEntries, {}]),
  ...entries(zandorStory, [prologueEntry, ...chapterEntries, { chapter: chapters.length + 1, tabView: 1 }]),
  ...entries(monsterMagazine, monsterEntries),
  ...entries(godGraph, weaponEntries),
]
