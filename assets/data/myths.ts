/** A myth of the picture scrolls. Its picture is painted in assets/art/myths.ts. */
export interface Myth {
  title: string
  /** The checkpoint that reveals it. */
  checkpoint: number
  text: string
}

/**
 * Entries are numbered by their order here, so a new myth put in the middle shifts the ids of
 * those after it. Each key also names two pictures: `kuafu` asks for `myth_kuafu` and
 * `myth_kuafu_big`.
 */
export const myths = {
  kuafu: {
    title: '夸父逐日',
    checkpoint: 105,
    text: '夸父想把太阳留在人间，便提杖向西追去。他喝干了黄河与渭水，终究倒在半路。那根手杖落地生根，长成一片桃林，留给后来的赶路人解渴。',
  },
  houyi: {
    title: '后羿射日',
    checkpoint: 110,
    text: '十个太阳本该轮流当值，那一年却一齐上了天。后羿站在焦土上连发九箭，九只金乌应弦而落。他收起最后一支箭，给人间留下了白昼。',
  },
  change: {
    title: '嫦娥奔月',
    checkpoint: 210,
    text: '西王母的仙药，两人分服可以长生，一人独服便会飞升。为了不让它落入歹人之手，嫦娥吞下了整颗。从此月亮每圆一回，她就向人间望一回。',
  },
  jingwei: {
    title: '精卫填海',
    checkpoint: 310,
    text: '炎帝的小女儿溺于东海，魂魄化成一只小鸟，日日从西山衔来木石。大海笑她一万年也填不平，她说那就再填一万年。',
  },
  xingtian: {
    title: '刑天舞戚',
    checkpoint: 410,
    text: '刑天与天帝相争，头颅被埋进常羊山。他便以双乳为眼、肚脐为口，重新举起盾与斧。胜负早已分明，他却至今没有认输。',
  },
  dayu: {
    title: '大禹治水',
    checkpoint: 510,
    text: '洪水围困九州，堵了九年也堵不住。禹带着众人凿开龙门，把百川一条条领进大海。十三年里他三过家门，只隔着墙听了听孩子的哭声。',
  },
  nvwa: {
    title: '女娲补天',
    checkpoint: 610,
    text: '天柱折断，天河倾泻。女娲炼成五色石，一块一块补上窟窿，又斩下巨鳌的四足撑住四方。雨后天边的彩霞，就是当年的针脚。',
  },
} satisfies Record<string, Myth>

/**
 * `satisfies` checks the entries without widening them, so this stays a union of the seven keys
 * instead of becoming `string`.
 */
export type MythKey = keyof typeof myths
