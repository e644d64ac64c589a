/*
 * Holds the illustrated help pages of features and teaching fights. Each entry maps a picture's
 * name to its text, and `book` splits it into two parallel lists while `stressed` turns brackets
 * into colour tags.
 */
import type { Rows } from '#model/db.ts'

/** Pictures that explain a feature. */
export interface FunctionDeclarationRow {
  id: number
  /** Under "others/". */
  pics: string[]
  /** Marked text, one for each picture. */
  des: string[]
}

/**
 * The lazy match ends at the nearest closing bracket, so a text with two stressed parts gets two
 * tags instead of one across everything between them. The brackets themselves are dropped.
 */
const stressed = (text: string) => text.replace(/\[(.*?)\]/g, '<color=#b9422f>$1</color>')

/** Pictures with their words, in which [brackets] stress. */
function book(id: number, pages: Record<string, string>): FunctionDeclarationRow {
  // Keys and values come out in the same order, which keeps each text at its picture's index.
  // Names made up only of digits would be sorted to the front.
  return { id, pics: Object.keys(pages), des: Object.values(pages).map(stressed) }
}

export const rows: Rows<FunctionDeclarationRow> = {
  1: book(1, {
    help_main_heroes: '只需培养[三位主力]。其余英雄自动获得主力中[最低]的等级与境界，随时可以上阵。',
    help_replace_hero: '把英雄[拖到主力位]即可替换，新主力[继承]原主力的等级与装备，不会浪费材料。',
  }),
  2: book(2, {
    help_cards: '英雄会自行前进、攻击。[点击]下方流过的技能卡，对应的英雄就会[施放技能]。',
    help_runs: '相邻的[同一英雄]的技能卡会一起消除。连得越多，技能越强，[三消]威力最大。',
    help_ultimate: '每次消除都会为[神器]积攒灵力。灵力满后点击神器，足以扭转战局。',
  }),
  4: book(4, {
    help_guixu_climb: '战胜守关者便能[再上一层]，归墟令不减；[战败]才会消耗一枚。战力远胜守关者时，可以直接[扫荡]。',
    help_guixu_idle: '站得越高，每小时[挂机]所得的冥石越多。冥石可在[归墟商店]换取宝物。',
    help_guixu_boss: '每五层有一位[首领]，击败他便可领取[首领奖励]。登上峰顶，下一座仙山就会露出水面。',
  }),
  5: book(5, {
    help_link_tiles: '点击两件[相同]的材料，只要中间能用[不超过两个弯]的线连起来，它们就会一同入炉。',
    help_link_grades: '每次入炉都有机会提升[淬炼度]。淬炼度越高，得到的奖励越多；[时间耗尽]时按当前成色结算。',
  }),
  // Teaching fights
  11: book(11, { help_runs: '每位英雄有[三个技能]，由一次消除的卡数决定。超过三张的部分会[另起一串]。' }),
  12: book(12, { help_separator: '消去夹在中间的卡，后面的卡就会[滑过来补位]。看准了再点，处处都是三消。' }),
  13: book(13, { help_captain: '[队长]的技能卡出现得更多，也更容易连成三消。想多用谁的技能，就让谁当队长。' }),
  14: book(14, { help_occupations: '[前排]站在最前面承受攻击，[输出]在他身后才能放手进攻，[治疗]让全队撑得更久。' }),
}
