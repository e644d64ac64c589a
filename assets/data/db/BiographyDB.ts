import type { Rows } from '#model/db.ts'

/** A hero's story. */
export interface BiographyRow {
  id: number
  allusion: string
  biography: string
}

export const rows: Rows<BiographyRow> = {
  1001: { id: 1001, allusion: '射日', biography: '尧时十日并出，禾稼尽焦。后羿张弓登高，连发九箭，九日应弦而落，人间始有昼夜。' },
  1002: { id: 1002, allusion: '干戚', biography: '与天帝争神，断首常羊之山。刑天以乳为目，以脐为口，操干戚以舞，至今未止。' },
  1003: { id: 1003, allusion: '填海', biography: '炎帝之女游于东海，溺而不返，化为白喙赤足之鸟，日日衔西山木石，要把东海填平。' },
  1004: { id: 1004, allusion: '逐日', biography: '夸父与日竞走，饮尽河渭犹不足，道渴而死。弃其杖，化为千里桃林。' },
  1005: { id: 1005, allusion: '奔月', biography: '不死药只够一人升天。她吞下药，越飞越高，最后落在清冷的月宫里。' },
  1006: { id: 1006, allusion: '捉鬼', biography: '应举不中，触阶而亡，却得一身红袍。从此立誓除尽天下恶鬼，门上贴着他，孩子睡得安稳。' },
  1007: { id: 1007, allusion: '候人', biography: '禹治水过涂山，娶女娇为妻，四日而别。她立于山南，作歌曰：候人兮猗。' },
  1008: { id: 1008, allusion: '忘川', biography: '桥头一锅汤，熬的是生者的眼泪。喝了的人忘记前尘，没喝的人要在忘川里等上千年。' },
  1009: { id: 1009, allusion: '镇路', biography: '巷口一块石，上刻五字。无论多凶的煞气撞来，它都不肯让开。' },
  1010: { id: 1010, allusion: '山精', biography: '山林水泽之间的影子，喜学人声。听见有人叫你名字，不要回头。' },
  1011: { id: 1011, allusion: '飞廉', biography: '鹿身雀头，蛇尾豹文。他打个呼哨，风就从四面八方赶来。' },
  1012: { id: 1012, allusion: '试剑', biography: '越女北行，道逢老翁求试剑。竹枝三接，老翁飞上树梢，化为白猿而去。' },
}
