import type { Links, Rows } from '#model/db.ts'

/** A figure that a fixed group of heroes draws. */
export interface FormationsRow {
  id: number
  /** Selects its rows of `FormationsStageDB`. */
  type: number
  hero: number[]
  /** Where each hero's head stands on the figure. */
  heroPos: [x: number, y: number][]
  /** Its picture; the last character also selects the frame of the heads. */
  icon: string
  explan: string
}

export const links: Links<FormationsRow> = { hero: 'RoleDB' }

const RADIUS = 205

/** The heads stand evenly on a circle, the first at its top. */
function formation(id: number, hero: number[], explan: string): FormationsRow {
  const heroPos = hero.map((_, index): [number, number] => {
    const turn = (2 * Math.PI * index) / hero.length
    return [Math.round(RADIUS * Math.sin(turn)), Math.round(RADIUS * Math.cos(turn))]
  })
  return { id, type: id, hero, heroPos, icon: `img_zhenfa_${id}`, explan }
}

export const rows: Rows<FormationsRow> = {
  1: formation(1, [1004, 1003, 1007], '逐日的不肯停步，填海的不肯歇翅，候人的不肯回头。三股执念拧在一处，山海也要让路。'),
  2: formation(2, [1001, 1005, 1024], '一个射落骄阳，一个独守寒月，一个走到哪里便晴到哪里。日月轮转，阵中不分昼夜。'),
  3: formation(3, [1006, 1021, 1022, 1010], '判官提笔，无常执索，画皮与魍魉藏在影子里。踏进此阵的，名字都已写在簿上。'),
  4: formation(4, [1014, 1016, 1017, 1018], '补天、尝草、治水、镇海。四位先圣各守一方，阵中生机不绝。'),
  5: formation(5, [1023, 1002, 1013, 1015, 1004], '从涿鹿到牧野，最不肯低头的五位同列一阵。战鼓一响，有进无退。'),
}
