import { ItemEnums } from '#enums/ItemEnums.ts'
import type { Links, Pair, Rows } from '#model/db.ts'
import { byId } from '../byId.ts'
import { ancients, Grade } from '../treasures/list.ts'
import { cardItem, fragmentItem, universalItem } from '../treasures/rows.ts'

/** What the treasure draw can give. */
export interface GubaoCallRow {
  id: number
  /** 1 the usual pool, 2 the one of the guaranteed draw. */
  type: number
  /** Its group in the list of rates: 1 legendary, 2 epic, 3 other treasures, 4 fragments, 5 other items. */
  itemsType: number
  items: Pair[]
  weight: number
}

export const links: Links<GubaoCallRow> = { items: 'pairs' }

type Prize = Omit<GubaoCallRow, 'id'>

const [FRAGMENTS, OTHER_ITEMS] = [4, 5]
const FRAGMENTS_AT_ONCE = 5
/**
 * The group of a quality's treasures, and the weights that their cards and their fragments share: a further treasure
 * leaves the odds of each group as they are. All weights add up to 10000.
 */
const odds = {
  red: { group: 1, cards: 0, fragments: 0 },
  orange: { group: 1, cards: 200, fragments: 400 },
  purple: { group: 2, cards: 600, fragments: 800 },
  blue: { group: 3, cards: 1000, fragments: 1000 },
  green: { group: 3, cards: 1500, fragments: 1200 },
}

const prize = (itemsType: number, item: number, count: number, weight: number): Prize => ({ type: 1, itemsType, items: [[item, count]], weight })

const weightOfEach = (grade: keyof typeof odds, kind: 'cards' | 'fragments') =>
  odds[grade][kind] / ancients.filter(other => other.grade === grade).length

const cards = ancients.map(({ id, grade }) => prize(odds[grade].group, cardItem(id), 1, weightOfEach(grade, 'cards')))

const prizes: Prize[] = [
  ...cards,
  ...ancients.map(({ id, grade }) =>
    prize(FRAGMENTS, fragmentItem(id), FRAGMENTS_AT_ONCE, weightOfEach(grade, 'fragments')),
  ),
  prize(OTHER_ITEMS, universalItem(Grade.orange), 5, 80),
  prize(OTHER_ITEMS, universalItem(Grade.purple), 5, 150),
  prize(OTHER_ITEMS, universalItem(Grade.blue), 5, 220),
  prize(OTHER_ITEMS, universalItem(Grade.green), 5, 300),
  prize(OTHER_ITEMS, ItemEnums.YUJING, 40, 1400),
  prize(OTHER_ITEMS, ItemEnums.YUJING, 120, 300),
  prize(OTHER_ITEMS, 16, 6, 850),
  ...cards.filter(({ itemsType }) => itemsType <= odds.purple.group).map(card => ({ ...card, type: 2 })),
]

export const rows: Rows<GubaoCallRow> = byId(prizes.map((one, index) => ({ id: index + 1, ...one })))
