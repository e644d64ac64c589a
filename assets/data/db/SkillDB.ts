import type { Rows } from '#model/db.ts'

/**
 * One level of a skill; the levels of a skill have consecutive ids. Line n pairs entry n of `triggerConID`, `target`,
 * `effectID` and `CoolingTime`.
 */
export interface SkillRow {
  skillID: number
  /** 1 plain attack, 2 card skill, 3 passive, 4 instant, 5 treasure. */
  skillType: number
  skillLv: number
  skillName: string
  skillIcon: string
  /** What level 1 does. */
  skillDes: string
  /** What level 2 and up do. */
  skillDes2: string[]
  /** Row of `SkillVFXDB`. */
  action: number
  triggerConID: number[]
  target: number[]
  effectID: number[][]
  /** Milliseconds. */
  CoolingTime: number[]
  battlePower: number
  /** Follow-up skills of a second and third hit. */
  effectID2?: number
  effectID3?: number
  fieldType?: number
  collision?: string[]
  collisionEffect?: number[][]
  collisioncd?: number
  /** How many cards the last clear had; the fight writes it. */
  clearnum?: number
}

const s1001001 = { skillName: '普通攻击', skillIcon: 'skill_atk', skillType: 1, action: 2, skillDes: '对目标造成攻击力100%的物理伤害。', skillDes2: [] }
const s1001011 = {
  skillName: '落日箭', skillIcon: 'skill_houyi', skillType: 2, action: 21, skillDes: '一消：射出一箭，对最近的敌人造成攻击力130%的物理伤害。',
  skillDes2: ['一消：射出一箭，对最近的敌人造成攻击力150%的物理伤害。', '一消：射出一箭，对最近的敌人造成攻击力170%的物理伤害。'],
}
const s1001021 = {
  skillName: '落日箭', skillIcon: 'skill_houyi', skillType: 2, action: 22, skillDes: '二消：连发三箭，随机射中三名敌人，各造成攻击力130%的物理伤害。',
  skillDes2: ['二消：连发三箭，随机射中三名敌人，各造成攻击力150%的物理伤害。', '二消：连发三箭，随机射中三名敌人，各造成攻击力170%的物理伤害。'],
}
const s1001031 = {
  skillName: '落日箭', skillIcon: 'skill_houyi', skillType: 2, action: 23, skillDes: '三消：箭如落日，对全体敌人造成攻击力160%的物理伤害，并{burn}5秒。',
  skillDes2: ['三消：箭如落日，对全体敌人造成攻击力185%的物理伤害，并{burn}5秒。', '三消：箭如落日，对全体敌人造成攻击力210%的物理伤害，并{burn}5秒。'],
}
const s1001041 = {
  skillName: '百步穿杨', skillIcon: 'skill_houyi_1', skillType: 3, action: 51, skillDes: '暴击率提高4%。',
  skillDes2: ['暴击率提高8%。', '暴击率提高12%。'],
}
const s1001051 = {
  skillName: '九日余威', skillIcon: 'skill_houyi_2', skillType: 3, action: 51, skillDes: '击败敌人后攻击力提高15%，持续8秒，并恢复攻击力40%的生命。',
  skillDes2: ['击败敌人后攻击力提高15%，持续8秒，并恢复攻击力80%的生命。', '击败敌人后攻击力提高15%，持续8秒，并恢复攻击力120%的生命。'],
}
const s1002001 = { skillName: '普通攻击', skillIcon: 'skill_atk', skillType: 1, action: 1, skillDes: '对目标造成攻击力100%的物理伤害。', skillDes2: [] }
const s1002011 = {
  skillName: '干戚之舞', skillIcon: 'skill_xingtian', skillType: 2, action: 11,
  skillDes: '一消：挥斧劈砍身前的敌人，造成攻击力120%的物理伤害，并获得生命上限8%的{shield}。',
  skillDes2: ['一消：挥斧劈砍身前的敌人，造成攻击力140%的物理伤害，并获得生命上限8%的{shield}。', '一消：挥斧劈砍身前的敌人，造成攻击力155%的物理伤害，并获得生命上限8%的{shield}。'],
}
const s1002021 = {
  skillName: '干戚之舞', skillIcon: 'skill_xingtian', skillType: 2, action: 12,
  skillDes: '二消：执盾冲撞，造成攻击力160%的物理伤害并击退，获得生命上限12%的{shield}。',
  skillDes2: ['二消：执盾冲撞，造成攻击力185%的物理伤害并击退，获得生命上限12%的{shield}。', '二消：执盾冲撞，造成攻击力210%的物理伤害并击退，获得生命上限12%的{shield}。'],
}
const s1002031 = {
  skillName: '干戚之舞', skillIcon: 'skill_xingtian', skillType: 2, action: 13, skillDes: '三消：干戚齐舞，造成攻击力200%的物理伤害并使敌人{stun}1.5秒。',
  skillDes2: ['三消：干戚齐舞，造成攻击力230%的物理伤害并使敌人{stun}1.5秒。', '三消：干戚齐舞，造成攻击力260%的物理伤害并使敌人{stun}1.5秒。'],
}
const s1002041 = {
  skillName: '断首不屈', skillIcon: 'skill_xingtian_1', skillType: 3, action: 51, skillDes: '生命首次低于30%时，恢复攻击力200%的生命。',
  skillDes2: ['生命首次低于30%时，恢复攻击力400%的生命。', '生命首次低于30%时，恢复攻击力600%的生命。'],
}
const s1002051 = {
  skillName: '以脐为口', skillIcon: 'skill_xingtian_2', skillType: 3, action: 51, skillDes: '每承受10次攻击，获得生命上限5%的{shield}。',
  skillDes2: ['每承受10次攻击，获得生命上限10%的{shield}。', '每承受10次攻击，获得生命上限15%的{shield}。'],
}
const s1003001 = { skillName: '普通攻击', skillIcon: 'skill_atk', skillType: 1, action: 3, skillDes: '对目标造成攻击力100%的法术伤害。', skillDes2: [] }
const s1003011 = {
  skillName: '衔石填海', skillIcon: 'skill_jingwei', skillType: 2, action: 41, skillDes: '一消：为生命最低的同伴恢复攻击力150%的生命。',
  skillDes2: ['一消：为生命最低的同伴恢复攻击力175%的生命。', '一消：为生命最低的同伴恢复攻击力195%的生命。'],
}
const s1003021 = {
  skillName: '衔石填海', skillIcon: 'skill_jingwei', skillType: 2, action: 42, skillDes: '二消：为全体同伴恢复攻击力90%的生命。',
  skillDes2: ['二消：为全体同伴恢复攻击力105%的生命。', '二消：为全体同伴恢复攻击力115%的生命。'],
}
const s1003031 = {
  skillName: '衔石填海', skillIcon: 'skill_jingwei', skillType: 2, action: 43,
  skillDes: '三消：为全体同伴恢复攻击力130%的生命，并使其受到的伤害减少15%，持续5秒。',
  skillDes2: ['三消：为全体同伴恢复攻击力150%的生命，并使其受到的伤害减少15%，持续5秒。', '三消：为全体同伴恢复攻击力170%的生命，并使其受到的伤害减少15%，持续5秒。'],
}
const s1003041 = {
  skillName: '沧海之志', skillIcon: 'skill_jingwei_1', skillType: 3, action: 51, skillDes: '全体同伴攻击力提高3%。',
  skillDes2: ['全体同伴攻击力提高6%。', '全体同伴攻击力提高9%。'],
}
const s1003051 = {
  skillName: '日夜不息', skillIcon: 'skill_jingwei_2', skillType: 3, action: 51, skillDes: '每8秒为生命最低的同伴恢复攻击力40%的生命。',
  skillDes2: ['每8秒为生命最低的同伴恢复攻击力80%的生命。', '每8秒为生命最低的同伴恢复攻击力120%的生命。'],
}
const s1004001 = { skillName: '普通攻击', skillIcon: 'skill_atk', skillType: 1, action: 1, skillDes: '对目标造成攻击力100%的物理伤害。', skillDes2: [] }
const s1004011 = {
  skillName: '逐日', skillIcon: 'skill_kuafu', skillType: 2, action: 11, skillDes: '一消：大步冲撞，对身前的敌人造成攻击力130%的物理伤害。',
  skillDes2: ['一消：大步冲撞，对身前的敌人造成攻击力150%的物理伤害。', '一消：大步冲撞，对身前的敌人造成攻击力170%的物理伤害。'],
}
const s1004021 = {
  skillName: '逐日', skillIcon: 'skill_kuafu', skillType: 2, action: 12, skillDes: '二消：挥杖横扫，造成攻击力170%的物理伤害并击退。',
  skillDes2: ['二消：挥杖横扫，造成攻击力195%的物理伤害并击退。', '二消：挥杖横扫，造成攻击力220%的物理伤害并击退。'],
}
const s1004031 = {
  skillName: '逐日', skillIcon: 'skill_kuafu', skillType: 2, action: 13,
  skillDes: '三消：弃杖成林，造成攻击力220%的物理伤害并击飞，自身动作加快，持续5秒。',
  skillDes2: ['三消：弃杖成林，造成攻击力255%的物理伤害并击飞，自身动作加快，持续5秒。', '三消：弃杖成林，造成攻击力285%的物理伤害并击飞，自身动作加快，持续5秒。'],
}
const s1004041 = {
  skillName: '巨人之躯', skillIcon: 'skill_kuafu_1', skillType: 3, action: 51, skillDes: '生命上限提高4%。',
  skillDes2: ['生命上限提高8%。', '生命上限提高12%。'],
}
const s1004051 = {
  skillName: '饮尽河渭', skillIcon: 'skill_kuafu_2', skillType: 3, action: 51, skillDes: '击败敌人后恢复攻击力80%的生命。',
  skillDes2: ['击败敌人后恢复攻击力160%的生命。', '击败敌人后恢复攻击力240%的生命。'],
}
const s1005001 = { skillName: '普通攻击', skillIcon: 'skill_atk', skillType: 1, action: 3, skillDes: '对目标造成攻击力100%的法术伤害。', skillDes2: [] }
const s1005011 = {
  skillName: '广寒清辉', skillIcon: 'skill_change', skillType: 2, action: 31, skillDes: '一消：月光凝矢，对最近的敌人造成攻击力140%的法术伤害。',
  skillDes2: ['一消：月光凝矢，对最近的敌人造成攻击力160%的法术伤害。', '一消：月光凝矢，对最近的敌人造成攻击力180%的法术伤害。'],
}
const s1005021 = {
  skillName: '广寒清辉', skillIcon: 'skill_change', skillType: 2, action: 32, skillDes: '二消：清辉散落，随机对三名敌人造成攻击力130%的法术伤害。',
  skillDes2: ['二消：清辉散落，随机对三名敌人造成攻击力150%的法术伤害。', '二消：清辉散落，随机对三名敌人造成攻击力170%的法术伤害。'],
}
const s1005031 = {
  skillName: '广寒清辉', skillIcon: 'skill_change', skillType: 2, action: 33,
  skillDes: '三消：满月临空，对全体敌人造成攻击力150%的法术伤害，并使其动作减慢，持续4秒。',
  skillDes2: ['三消：满月临空，对全体敌人造成攻击力175%的法术伤害，并使其动作减慢，持续4秒。', '三消：满月临空，对全体敌人造成攻击力195%的法术伤害，并使其动作减慢，持续4秒。'],
}
const s1005041 = {
  skillName: '月华', skillIcon: 'skill_change_1', skillType: 3, action: 51, skillDes: '造成的法术伤害提高4%。',
  skillDes2: ['造成的法术伤害提高8%。', '造成的法术伤害提高12%。'],
}
const s1005051 = {
  skillName: '寒魄', skillIcon: 'skill_change_2', skillType: 3, action: 51, skillDes: '暴击时使目标{stun}1秒，每9秒最多一次。',
  skillDes2: ['暴击时使目标{stun}1秒，每8秒最多一次。', '暴击时使目标{stun}1秒，每7秒最多一次。'],
}
const s1006001 = { skillName: '普通攻击', skillIcon: 'skill_atk', skillType: 1, action: 1, skillDes: '对目标造成攻击力100%的物理伤害。', skillDes2: [] }
const s1006011 = {
  skillName: '斩鬼诀', skillIcon: 'skill_zhongkui', skillType: 2, action: 11, skillDes: '一消：一剑斩下，对身前的敌人造成攻击力140%的物理伤害。',
  skillDes2: ['一消：一剑斩下，对身前的敌人造成攻击力160%的物理伤害。', '一消：一剑斩下，对身前的敌人造成攻击力180%的物理伤害。'],
}
const s1006021 = {
  skillName: '斩鬼诀', skillIcon: 'skill_zhongkui', skillType: 2, action: 12, skillDes: '二消：追斩生命最低的敌人，造成攻击力190%的物理伤害。',
  skillDes2: ['二消：追斩生命最低的敌人，造成攻击力220%的物理伤害。', '二消：追斩生命最低的敌人，造成攻击力245%的物理伤害。'],
}
const s1006031 = {
  skillName: '斩鬼诀', skillIcon: 'skill_zhongkui', skillType: 2, action: 13, skillDes: '三消：百鬼退散，对全体敌人造成攻击力150%的物理伤害并{silence}3秒。',
  skillDes2: ['三消：百鬼退散，对全体敌人造成攻击力175%的物理伤害并{silence}3秒。', '三消：百鬼退散，对全体敌人造成攻击力195%的物理伤害并{silence}3秒。'],
}
const s1006041 = {
  skillName: '驱邪', skillIcon: 'skill_zhongkui_1', skillType: 3, action: 51, skillDes: '对鬼族造成的伤害提高6%。',
  skillDes2: ['对鬼族造成的伤害提高12%。', '对鬼族造成的伤害提高18%。'],
}
const s1006051 = {
  skillName: '铁面判官', skillIcon: 'skill_zhongkui_2', skillType: 3, action: 51, skillDes: '击败敌人后获得20点能量，并恢复攻击力30%的生命。',
  skillDes2: ['击败敌人后获得20点能量，并恢复攻击力60%的生命。', '击败敌人后获得20点能量，并恢复攻击力90%的生命。'],
}
const s1007001 = { skillName: '普通攻击', skillIcon: 'skill_atk', skillType: 1, action: 3, skillDes: '对目标造成攻击力100%的法术伤害。', skillDes2: [] }
const s1007011 = {
  skillName: '青丘幻火', skillIcon: 'skill_nvjiao', skillType: 2, action: 31, skillDes: '一消：狐火飞出，对最近的敌人造成攻击力130%的法术伤害。',
  skillDes2: ['一消：狐火飞出，对最近的敌人造成攻击力150%的法术伤害。', '一消：狐火飞出，对最近的敌人造成攻击力170%的法术伤害。'],
}
const s1007021 = {
  skillName: '青丘幻火', skillIcon: 'skill_nvjiao', skillType: 2, action: 32, skillDes: '二消：狐火漫天，对全体敌人造成攻击力90%的法术伤害。',
  skillDes2: ['二消：狐火漫天，对全体敌人造成攻击力105%的法术伤害。', '二消：狐火漫天，对全体敌人造成攻击力115%的法术伤害。'],
}
const s1007031 = {
  skillName: '青丘幻火', skillIcon: 'skill_nvjiao', skillType: 2, action: 33,
  skillDes: '三消：魅惑攻击力最高的敌人，造成攻击力210%的法术伤害并使其{stun}2秒。',
  skillDes2: ['三消：魅惑攻击力最高的敌人，造成攻击力240%的法术伤害并使其{stun}2秒。', '三消：魅惑攻击力最高的敌人，造成攻击力275%的法术伤害并使其{stun}2秒。'],
}
const s1007041 = {
  skillName: '九尾', skillIcon: 'skill_nvjiao_1', skillType: 3, action: 51, skillDes: '闪避率提高4%。', skillDes2: ['闪避率提高8%。', '闪避率提高12%。'],
}
const s1007051 = {
  skillName: '候人兮猗', skillIcon: 'skill_nvjiao_2', skillType: 3, action: 51, skillDes: '每完成一次三消，为全体同伴恢复攻击力20%的生命。',
  skillDes2: ['每完成一次三消，为全体同伴恢复攻击力40%的生命。', '每完成一次三消，为全体同伴恢复攻击力60%的生命。'],
}
const s1008001 = { skillName: '普通攻击', skillIcon: 'skill_atk', skillType: 1, action: 3, skillDes: '对目标造成攻击力100%的法术伤害。', skillDes2: [] }
const s1008011 = {
  skillName: '忘川汤', skillIcon: 'skill_mengpo', skillType: 2, action: 41, skillDes: '一消：为生命最低的同伴恢复攻击力130%的生命。',
  skillDes2: ['一消：为生命最低的同伴恢复攻击力150%的生命。', '一消：为生命最低的同伴恢复攻击力170%的生命。'],
}
const s1008021 = {
  skillName: '忘川汤', skillIcon: 'skill_mengpo', skillType: 2, action: 42, skillDes: '二消：为全体同伴恢复攻击力75%的生命。',
  skillDes2: ['二消：为全体同伴恢复攻击力85%的生命。', '二消：为全体同伴恢复攻击力100%的生命。'],
}
const s1008031 = {
  skillName: '忘川汤', skillIcon: 'skill_mengpo', skillType: 2, action: 43, skillDes: '三消：为全体同伴恢复攻击力110%的生命，并解除两种不利效果。',
  skillDes2: ['三消：为全体同伴恢复攻击力125%的生命，并解除两种不利效果。', '三消：为全体同伴恢复攻击力145%的生命，并解除两种不利效果。'],
}
const s1008041 = {
  skillName: '熬汤人', skillIcon: 'skill_mengpo_1', skillType: 3, action: 51, skillDes: '治疗效果提高5%。',
  skillDes2: ['治疗效果提高10%。', '治疗效果提高15%。'],
}
const s1008051 = {
  skillName: '前尘尽忘', skillIcon: 'skill_mengpo_2', skillType: 3, action: 51, skillDes: '每8秒为生命最低的同伴恢复攻击力30%的生命。',
  skillDes2: ['每8秒为生命最低的同伴恢复攻击力60%的生命。', '每8秒为生命最低的同伴恢复攻击力90%的生命。'],
}
const s1009001 = { skillName: '普通攻击', skillIcon: 'skill_atk', skillType: 1, action: 1, skillDes: '对目标造成攻击力100%的物理伤害。', skillDes2: [] }
const s1009011 = {
  skillName: '泰山镇', skillIcon: 'skill_shigandang', skillType: 2, action: 42, skillDes: '一消：获得生命上限10%的{shield}，持续8秒。',
  skillDes2: ['一消：获得生命上限12%的{shield}，持续8秒。', '一消：获得生命上限14%的{shield}，持续8秒。'],
}
const s1009021 = {
  skillName: '泰山镇', skillIcon: 'skill_shigandang', skillType: 2, action: 42, skillDes: '二消：为全体同伴加上自身生命上限6%的{shield}。',
  skillDes2: ['二消：为全体同伴加上自身生命上限7%的{shield}。', '二消：为全体同伴加上自身生命上限8%的{shield}。'],
}
const s1009031 = {
  skillName: '泰山镇', skillIcon: 'skill_shigandang', skillType: 2, action: 13,
  skillDes: '三消：震地一击，造成攻击力120%的物理伤害并使敌人无法移动，全体同伴获得{shield}。',
  skillDes2: ['三消：震地一击，造成攻击力140%的物理伤害并使敌人无法移动，全体同伴获得{shield}。', '三消：震地一击，造成攻击力155%的物理伤害并使敌人无法移动，全体同伴获得{shield}。'],
}
const s1009041 = {
  skillName: '顽石', skillIcon: 'skill_shigandang_1', skillType: 3, action: 51, skillDes: '格挡率提高5%。',
  skillDes2: ['格挡率提高10%。', '格挡率提高15%。'],
}
const s1009051 = {
  skillName: '不动如山', skillIcon: 'skill_shigandang_2', skillType: 3, action: 51, skillDes: '受到的伤害减少3%。',
  skillDes2: ['受到的伤害减少6%。', '受到的伤害减少9%。'],
}
const s1010001 = { skillName: '普通攻击', skillIcon: 'skill_atk', skillType: 1, action: 2, skillDes: '对目标造成攻击力100%的物理伤害。', skillDes2: [] }
const s1010011 = {
  skillName: '影噬', skillIcon: 'skill_wangliang', skillType: 2, action: 21, skillDes: '一消：暗影袭向生命最低的敌人，造成攻击力130%的物理伤害。',
  skillDes2: ['一消：暗影袭向生命最低的敌人，造成攻击力150%的物理伤害。', '一消：暗影袭向生命最低的敌人，造成攻击力170%的物理伤害。'],
}
const s1010021 = {
  skillName: '影噬', skillIcon: 'skill_wangliang', skillType: 2, action: 22,
  skillDes: '二消：暗影连袭生命最低的敌人，造成攻击力175%的物理伤害并降低其防御。',
  skillDes2: ['二消：暗影连袭生命最低的敌人，造成攻击力200%的物理伤害并降低其防御。', '二消：暗影连袭生命最低的敌人，造成攻击力230%的物理伤害并降低其防御。'],
}
const s1010031 = {
  skillName: '影噬', skillIcon: 'skill_wangliang', skillType: 2, action: 23,
  skillDes: '三消：潜影穿行，对最远的敌人造成攻击力240%的物理伤害并使其{poison}6秒。',
  skillDes2: ['三消：潜影穿行，对最远的敌人造成攻击力275%的物理伤害并使其{poison}6秒。', '三消：潜影穿行，对最远的敌人造成攻击力310%的物理伤害并使其{poison}6秒。'],
}
const s1010041 = {
  skillName: '无形', skillIcon: 'skill_wangliang_1', skillType: 3, action: 51, skillDes: '闪避率提高4%。',
  skillDes2: ['闪避率提高8%。', '闪避率提高12%。'],
}
const s1010051 = {
  skillName: '噬影', skillIcon: 'skill_wangliang_2', skillType: 3, action: 51, skillDes: '击败敌人后攻击力提高15%，持续8秒，并恢复攻击力30%的生命。',
  skillDes2: ['击败敌人后攻击力提高15%，持续8秒，并恢复攻击力60%的生命。', '击败敌人后攻击力提高15%，持续8秒，并恢复攻击力90%的生命。'],
}
const s1011001 = { skillName: '普通攻击', skillIcon: 'skill_atk', skillType: 1, action: 3, skillDes: '对目标造成攻击力100%的法术伤害。', skillDes2: [] }
const s1011011 = {
  skillName: '飓风', skillIcon: 'skill_fengbo', skillType: 2, action: 31, skillDes: '一消：风刃飞出，对最近的敌人造成攻击力120%的法术伤害。',
  skillDes2: ['一消：风刃飞出，对最近的敌人造成攻击力140%的法术伤害。', '一消：风刃飞出，对最近的敌人造成攻击力155%的法术伤害。'],
}
const s1011021 = {
  skillName: '飓风', skillIcon: 'skill_fengbo', skillType: 2, action: 32, skillDes: '二消：狂风卷过，对全体敌人造成攻击力80%的法术伤害并击退。',
  skillDes2: ['二消：狂风卷过，对全体敌人造成攻击力90%的法术伤害并击退。', '二消：狂风卷过，对全体敌人造成攻击力105%的法术伤害并击退。'],
}
const s1011031 = {
  skillName: '飓风', skillIcon: 'skill_fengbo', skillType: 2, action: 33, skillDes: '三消：飓风拔地，对全体敌人造成攻击力120%的法术伤害并远远吹开。',
  skillDes2: ['三消：飓风拔地，对全体敌人造成攻击力140%的法术伤害并远远吹开。', '三消：飓风拔地，对全体敌人造成攻击力155%的法术伤害并远远吹开。'],
}
const s1011041 = {
  skillName: '御风', skillIcon: 'skill_fengbo_1', skillType: 3, action: 51, skillDes: '闪避率提高4%。', skillDes2: ['闪避率提高8%。', '闪避率提高12%。'],
}
const s1011051 = {
  skillName: '乘势', skillIcon: 'skill_fengbo_2', skillType: 3, action: 51,
  skillDes: '自己每完成三次消除，攻击力提高15%，持续8秒，并恢复攻击力20%的生命。',
  skillDes2: ['自己每完成三次消除，攻击力提高15%，持续8秒，并恢复攻击力40%的生命。', '自己每完成三次消除，攻击力提高15%，持续8秒，并恢复攻击力60%的生命。'],
}
const s1012001 = { skillName: '普通攻击', skillIcon: 'skill_atk', skillType: 1, action: 1, skillDes: '对目标造成攻击力100%的物理伤害。', skillDes2: [] }
const s1012011 = {
  skillName: '试剑', skillIcon: 'skill_baiyuan', skillType: 2, action: 11, skillDes: '一消：竹枝疾刺，对身前的敌人造成攻击力120%的物理伤害。',
  skillDes2: ['一消：竹枝疾刺，对身前的敌人造成攻击力140%的物理伤害。', '一消：竹枝疾刺，对身前的敌人造成攻击力155%的物理伤害。'],
}
const s1012021 = {
  skillName: '试剑', skillIcon: 'skill_baiyuan', skillType: 2, action: 12, skillDes: '二消：腾身连刺，造成攻击力155%的物理伤害。',
  skillDes2: ['二消：腾身连刺，造成攻击力180%的物理伤害。', '二消：腾身连刺，造成攻击力200%的物理伤害。'],
}
const s1012031 = {
  skillName: '试剑', skillIcon: 'skill_baiyuan', skillType: 2, action: 13,
  skillDes: '三消：剑影重重，造成攻击力195%的物理伤害，自身闪避率提高20%，持续5秒。',
  skillDes2: ['三消：剑影重重，造成攻击力225%的物理伤害，自身闪避率提高20%，持续5秒。', '三消：剑影重重，造成攻击力255%的物理伤害，自身闪避率提高20%，持续5秒。'],
}
const s1012041 = {
  skillName: '轻灵', skillIcon: 'skill_baiyuan_1', skillType: 3, action: 51, skillDes: '闪避率提高4%。', skillDes2: ['闪避率提高8%。', '闪避率提高12%。'],
}
const s1012051 = {
  skillName: '越女心法', skillIcon: 'skill_baiyuan_2', skillType: 3, action: 51, skillDes: '暴击率提高4%。',
  skillDes2: ['暴击率提高8%。', '暴击率提高12%。'],
}
const s2001001 = { skillName: '普通攻击', skillIcon: 'skill_atk', skillType: 1, action: 1, skillDes: '攻击目标。', skillDes2: [] }
const s2002001 = { skillName: '普通攻击', skillIcon: 'skill_atk', skillType: 1, action: 3, skillDes: '攻击目标。', skillDes2: [] }
const s2003001 = { skillName: '普通攻击', skillIcon: 'skill_atk', skillType: 1, action: 1, skillDes: '攻击目标。', skillDes2: [] }
const s2003011 = { skillName: '赤足踏', skillIcon: 'skill_zhuyan', skillType: 2, action: 81, skillDes: '踏地，对身前的敌人造成伤害并击退。', skillDes2: [] }
const s2004001 = { skillName: '普通攻击', skillIcon: 'skill_atk', skillType: 1, action: 1, skillDes: '攻击目标。', skillDes2: [] }
const s2005001 = { skillName: '普通攻击', skillIcon: 'skill_atk', skillType: 1, action: 2, skillDes: '攻击目标。', skillDes2: [] }
const s2006001 = { skillName: '普通攻击', skillIcon: 'skill_atk', skillType: 1, action: 3, skillDes: '攻击目标。', skillDes2: [] }
const s2006011 = { skillName: '摄魂', skillIcon: 'skill_aoyin', skillType: 2, action: 81, skillDes: '削弱攻击力最高的对手。', skillDes2: [] }
const s2007001 = { skillName: '普通攻击', skillIcon: 'skill_atk', skillType: 1, action: 1, skillDes: '攻击目标。', skillDes2: [] }
const s2008001 = { skillName: '普通攻击', skillIcon: 'skill_atk', skillType: 1, action: 2, skillDes: '攻击目标。', skillDes2: [] }
const s3001001 = { skillName: '普通攻击', skillIcon: 'skill_atk', skillType: 1, action: 1, skillDes: '攻击目标。', skillDes2: [] }
const s3001011 = { skillName: '噬骨', skillIcon: 'skill_yayu', skillType: 2, action: 81, skillDes: '扑咬身前的敌人并使其眩晕。', skillDes2: [] }
const s3002001 = { skillName: '普通攻击', skillIcon: 'skill_atk', skillType: 1, action: 1, skillDes: '攻击目标。', skillDes2: [] }
const s3002011 = { skillName: '凿击', skillIcon: 'skill_zuochi', skillType: 2, action: 81, skillDes: '以长齿贯穿身前的敌人，降低其防御。', skillDes2: [] }
const s3003001 = { skillName: '普通攻击', skillIcon: 'skill_atk', skillType: 1, action: 3, skillDes: '攻击目标。', skillDes2: [] }
const s3003011 = { skillName: '水火齐吐', skillIcon: 'skill_jiuying', skillType: 2, action: 81, skillDes: '对全体敌人造成法术伤害并灼烧。', skillDes2: [] }
const s3004001 = { skillName: '普通攻击', skillIcon: 'skill_atk', skillType: 1, action: 2, skillDes: '攻击目标。', skillDes2: [] }
const s3004011 = { skillName: '裂羽', skillIcon: 'skill_dafeng', skillType: 2, action: 81, skillDes: '振翅，对全体敌人造成伤害并击退。', skillDes2: [] }
const s3005001 = { skillName: '普通攻击', skillIcon: 'skill_atk', skillType: 1, action: 1, skillDes: '攻击目标。', skillDes2: [] }
const s3005011 = { skillName: '奔突', skillIcon: 'skill_fengxi', skillType: 2, action: 81, skillDes: '猛冲，对身前的敌人造成大量伤害并击飞。', skillDes2: [] }
const s3006001 = { skillName: '普通攻击', skillIcon: 'skill_atk', skillType: 1, action: 3, skillDes: '攻击目标。', skillDes2: [] }
const s3006011 = {
  skillName: '吞象', skillIcon: 'skill_xiushe', skillType: 2, action: 81, skillDes: '对攻击力最高的敌人造成大量伤害并使其中毒。', skillDes2: [],
}
const s110005999 = { skillName: '咆哮', skillIcon: 'skill_yayu', skillType: 2, action: 81, skillDes: '咆哮登场。', skillDes2: [] }
const s50111 = {
  skillName: '破阵', skillIcon: 'talent_1_1', skillType: 3, action: 51, skillDes: '对身前的敌人造成攻击力220%的物理伤害。',
  skillDes2: ['对身前的敌人造成攻击力260%的物理伤害。', '对身前的敌人造成攻击力300%的物理伤害。'],
}
const s50121 = {
  skillName: '斗志', skillIcon: 'talent_1_2', skillType: 3, action: 51, skillDes: '攻击力提高15%，并恢复攻击力60%的生命。',
  skillDes2: ['攻击力提高15%，并恢复攻击力120%的生命。', '攻击力提高15%，并恢复攻击力180%的生命。'],
}
const s50211 = {
  skillName: '铁壁', skillIcon: 'talent_2_1', skillType: 3, action: 51, skillDes: '为全体同伴加上自身生命上限6%的{shield}。',
  skillDes2: ['为全体同伴加上自身生命上限8%的{shield}。', '为全体同伴加上自身生命上限10%的{shield}。'],
}
const s50221 = {
  skillName: '震慑', skillIcon: 'talent_2_2', skillType: 3, action: 51, skillDes: '使身前的敌人{stun}1.5秒，并造成攻击力60%的物理伤害。',
  skillDes2: ['使身前的敌人{stun}1.5秒，并造成攻击力120%的物理伤害。', '使身前的敌人{stun}1.5秒，并造成攻击力180%的物理伤害。'],
}
const s50311 = {
  skillName: '回春', skillIcon: 'talent_3_1', skillType: 3, action: 51, skillDes: '为全体同伴恢复攻击力110%的生命。',
  skillDes2: ['为全体同伴恢复攻击力140%的生命。', '为全体同伴恢复攻击力170%的生命。'],
}
const s50321 = {
  skillName: '清心', skillIcon: 'talent_3_2', skillType: 3, action: 51, skillDes: '解除全体同伴的两种不利效果，并恢复攻击力30%的生命。',
  skillDes2: ['解除全体同伴的两种不利效果，并恢复攻击力60%的生命。', '解除全体同伴的两种不利效果，并恢复攻击力90%的生命。'],
}
const s50411 = {
  skillName: '穿云', skillIcon: 'talent_4_1', skillType: 3, action: 51, skillDes: '对最远的敌人造成攻击力250%的物理伤害。',
  skillDes2: ['对最远的敌人造成攻击力300%的物理伤害。', '对最远的敌人造成攻击力350%的物理伤害。'],
}
const s50421 = {
  skillName: '连珠', skillIcon: 'talent_4_2', skillType: 3, action: 51, skillDes: '随机对三名敌人造成攻击力130%的物理伤害。',
  skillDes2: ['随机对三名敌人造成攻击力160%的物理伤害。', '随机对三名敌人造成攻击力190%的物理伤害。'],
}
const s50511 = {
  skillName: '天雷', skillIcon: 'talent_5_1', skillType: 3, action: 51, skillDes: '对全体敌人造成攻击力125%的法术伤害。',
  skillDes2: ['对全体敌人造成攻击力150%的法术伤害。', '对全体敌人造成攻击力175%的法术伤害。'],
}
const s50521 = {
  skillName: '禁言', skillIcon: 'talent_5_2', skillType: 3, action: 51, skillDes: '{silence}全体敌人3秒，并造成攻击力40%的法术伤害。',
  skillDes2: ['{silence}全体敌人3秒，并造成攻击力80%的法术伤害。', '{silence}全体敌人3秒，并造成攻击力120%的法术伤害。'],
}
const s61011 = {
  skillName: '翻天覆地', skillIcon: 'gubao_fantianyin', skillType: 5, action: 61, skillDes: '对全体敌人造成全队攻击力80%的真实伤害并使其眩晕1.5秒。',
  skillDes2: ['对全体敌人造成全队攻击力100%的真实伤害并使其眩晕1.5秒。', '对全体敌人造成全队攻击力120%的真实伤害并使其眩晕1.5秒。', '对全体敌人造成全队攻击力140%的真实伤害并使其眩晕1.5秒。', '对全体敌人造成全队攻击力160%的真实伤害并使其眩晕1.5秒。'],
}
const s61021 = {
  skillName: '海晏河清', skillIcon: 'gubao_dinghaizhu', skillType: 5, action: 61, skillDes: '为全体同伴恢复全队攻击力55%的生命。',
  skillDes2: ['为全体同伴恢复全队攻击力70%的生命。', '为全体同伴恢复全队攻击力85%的生命。', '为全体同伴恢复全队攻击力100%的生命。', '为全体同伴恢复全队攻击力115%的生命。'],
}
const s61031 = {
  skillName: '镜照万古', skillIcon: 'gubao_kunlunjing', skillType: 5, action: 61, skillDes: '对全体敌人造成全队攻击力105%的真实伤害并减慢其动作。',
  skillDes2: ['对全体敌人造成全队攻击力130%的真实伤害并减慢其动作。', '对全体敌人造成全队攻击力155%的真实伤害并减慢其动作。', '对全体敌人造成全队攻击力180%的真实伤害并减慢其动作。', '对全体敌人造成全队攻击力205%的真实伤害并减慢其动作。'],
}
const s62011 = {
  skillName: '炉火纯青', skillIcon: 'gubao_bagualu', skillType: 5, action: 61, skillDes: '全体同伴攻击力提高15%，并恢复全队攻击力20%的生命。',
  skillDes2: ['全体同伴攻击力提高15%，并恢复全队攻击力40%的生命。', '全体同伴攻击力提高15%，并恢复全队攻击力60%的生命。', '全体同伴攻击力提高15%，并恢复全队攻击力80%的生命。', '全体同伴攻击力提高15%，并恢复全队攻击力100%的生命。'],
}
const s71011 = {
  skillName: '通晓万物', skillIcon: 'spirit_baize', skillType: 2, action: 71, skillDes: '全体同伴受到的伤害减少15%，并恢复攻击力30%的生命。',
  skillDes2: ['全体同伴受到的伤害减少15%，并恢复攻击力60%的生命。', '全体同伴受到的伤害减少15%，并恢复攻击力90%的生命。', '全体同伴受到的伤害减少15%，并恢复攻击力120%的生命。', '全体同伴受到的伤害减少15%，并恢复攻击力150%的生命。'],
}
const s71021 = {
  skillName: '衔火', skillIcon: 'spirit_bifang', skillType: 2, action: 71, skillDes: '对全体敌人造成攻击力80%的法术伤害并灼烧5秒。',
  skillDes2: ['对全体敌人造成攻击力100%的法术伤害并灼烧5秒。', '对全体敌人造成攻击力120%的法术伤害并灼烧5秒。', '对全体敌人造成攻击力140%的法术伤害并灼烧5秒。', '对全体敌人造成攻击力160%的法术伤害并灼烧5秒。'],
}
const s72011 = { skillName: '微光', skillIcon: 'spirit_halo', skillType: 3, action: 51, skillDes: '全体同伴攻击力提高3%。', skillDes2: [] }
const s72021 = { skillName: '清辉', skillIcon: 'spirit_halo', skillType: 3, action: 51, skillDes: '全体同伴攻击力提高6%。', skillDes2: [] }
const s72031 = { skillName: '灵韵', skillIcon: 'spirit_halo', skillType: 3, action: 51, skillDes: '全体同伴攻击力提高9%。', skillDes2: [] }
const s72041 = { skillName: '瑞气', skillIcon: 'spirit_halo', skillType: 3, action: 51, skillDes: '全体同伴攻击力提高12%。', skillDes2: [] }
const s72051 = { skillName: '祥云', skillIcon: 'spirit_halo', skillType: 3, action: 51, skillDes: '全体同伴攻击力提高15%。', skillDes2: [] }
const s73011 = { skillName: '三才合一', skillIcon: 'aura_symbol', skillType: 3, action: 51, skillDes: '全体攻击力提高9%。', skillDes2: [] }
const s73021 = { skillName: '同族同心', skillIcon: 'aura_race', skillType: 3, action: 51, skillDes: '生命上限提高8%。', skillDes2: [] }
const s73031 = { skillName: '血脉相连', skillIcon: 'aura_race', skillType: 3, action: 51, skillDes: '生命上限提高12%。', skillDes2: [] }
const s74011 = {
  skillName: '彤弓', skillIcon: 'weapon_houyi', skillType: 3, action: 51, skillDes: '攻击力提高3%。', skillDes2: ['攻击力提高6%。', '攻击力提高9%。'],
}
const s74021 = {
  skillName: '干戚', skillIcon: 'weapon_xingtian', skillType: 3, action: 51, skillDes: '攻击力提高3%。', skillDes2: ['攻击力提高6%。', '攻击力提高9%。'],
}
const s74051 = {
  skillName: '月桂', skillIcon: 'weapon_change', skillType: 3, action: 51, skillDes: '攻击力提高3%。', skillDes2: ['攻击力提高6%。', '攻击力提高9%。'],
}
const s74061 = {
  skillName: '七星', skillIcon: 'weapon_zhongkui', skillType: 3, action: 51, skillDes: '攻击力提高3%。', skillDes2: ['攻击力提高6%。', '攻击力提高9%。'],
}
const s75011 = {
  skillName: '灵犀', skillIcon: 'ornament_1', skillType: 3, action: 51, skillDes: '暴击率提高4%。', skillDes2: ['暴击率提高8%。', '暴击率提高12%。'],
}
const s75021 = {
  skillName: '避尘', skillIcon: 'ornament_2', skillType: 3, action: 51, skillDes: '受到的伤害减少3%。',
  skillDes2: ['受到的伤害减少6%。', '受到的伤害减少9%。'],
}
const s76041 = { skillName: '焚天', skillIcon: 'soul_fentian', skillType: 3, action: 51, skillDes: '暴击率提高4%。', skillDes2: [] }
const s76051 = { skillName: '焚天', skillIcon: 'soul_fentian', skillType: 3, action: 51, skillDes: '暴击率提高8%。', skillDes2: [] }
const s76061 = { skillName: '焚天', skillIcon: 'soul_fentian', skillType: 3, action: 51, skillDes: '暴击率提高12%。', skillDes2: [] }

export const rows: Rows<SkillRow> = {
  50111: { ...s50111, skillID: 50111, skillLv: 1, battlePower: 90, triggerConID: [1], target: [1], effectID: [[10220]], CoolingTime: [0] },
  50112: { ...s50111, skillID: 50112, skillLv: 2, battlePower: 135, triggerConID: [1], target: [1], effectID: [[10260]], CoolingTime: [0] },
  50113: { ...s50111, skillID: 50113, skillLv: 3, battlePower: 180, triggerConID: [1], target: [1], effectID: [[10300]], CoolingTime: [0] },
  50121: { ...s50121, skillID: 50121, skillLv: 1, battlePower: 90, triggerConID: [1], target: [2], effectID: [[50031, 30060]], CoolingTime: [0] },
  50122: { ...s50121, skillID: 50122, skillLv: 2, battlePower: 135, triggerConID: [1], target: [2], effectID: [[50031, 30120]], CoolingTime: [0] },
  50123: { ...s50121, skillID: 50123, skillLv: 3, battlePower: 180, triggerConID: [1], target: [2], effectID: [[50031, 30180]], CoolingTime: [0] },
  50211: { ...s50211, skillID: 50211, skillLv: 1, battlePower: 90, triggerConID: [1], target: [3], effectID: [[40006]], CoolingTime: [0] },
  50212: { ...s50211, skillID: 50212, skillLv: 2, battlePower: 135, triggerConID: [1], target: [3], effectID: [[40008]], CoolingTime: [0] },
  50213: { ...s50211, skillID: 50213, skillLv: 3, battlePower: 180, triggerConID: [1], target: [3], effectID: [[40010]], CoolingTime: [0] },
  50221: { ...s50221, skillID: 50221, skillLv: 1, battlePower: 90, triggerConID: [1], target: [1], effectID: [[10060, 50012]], CoolingTime: [0] },
  50222: { ...s50221, skillID: 50222, skillLv: 2, battlePower: 135, triggerConID: [1], target: [1], effectID: [[10120, 50012]], CoolingTime: [0] },
  50223: { ...s50221, skillID: 50223, skillLv: 3, battlePower: 180, triggerConID: [1], target: [1], effectID: [[10180, 50012]], CoolingTime: [0] },
  50311: { ...s50311, skillID: 50311, skillLv: 1, battlePower: 90, triggerConID: [1], target: [3], effectID: [[30110]], CoolingTime: [0] },
  50312: { ...s50311, skillID: 50312, skillLv: 2, battlePower: 135, triggerConID: [1], target: [3], effectID: [[30140]], CoolingTime: [0] },
  50313: { ...s50311, skillID: 50313, skillLv: 3, battlePower: 180, triggerConID: [1], target: [3], effectID: [[30170]], CoolingTime: [0] },
  50321: { ...s50321, skillID: 50321, skillLv: 1, battlePower: 90, triggerConID: [1], target: [3], effectID: [[50024, 30030]], CoolingTime: [0] },
  50322: { ...s50321, skillID: 50322, skillLv: 2, battlePower: 135, triggerConID: [1], target: [3], effectID: [[50024, 30060]], CoolingTime: [0] },
  50323: { ...s50321, skillID: 50323, skillLv: 3, battlePower: 180, triggerConID: [1], target: [3], effectID: [[50024, 30090]], CoolingTime: [0] },
  50411: { ...s50411, skillID: 50411, skillLv: 1, battlePower: 90, triggerConID: [1], target: [11], effectID: [[10250]], CoolingTime: [0] },
  50412: { ...s50411, skillID: 50412, skillLv: 2, battlePower: 135, triggerConID: [1], target: [11], effectID: [[10300]], CoolingTime: [0] },
  50413: { ...s50411, skillID: 50413, skillLv: 3, battlePower: 180, triggerConID: [1], target: [11], effectID: [[10350]], CoolingTime: [0] },
  50421: { ...s50421, skillID: 50421, skillLv: 1, battlePower: 90, triggerConID: [1], target: [8], effectID: [[10130]], CoolingTime: [0] },
  50422: { ...s50421, skillID: 50422, skillLv: 2, battlePower: 135, triggerConID: [1], target: [8], effectID: [[10160]], CoolingTime: [0] },
  50423: { ...s50421, skillID: 50423, skillLv: 3, battlePower: 180, triggerConID: [1], target: [8], effectID: [[10190]], CoolingTime: [0] },
  50511: { ...s50511, skillID: 50511, skillLv: 1, battlePower: 90, triggerConID: [1], target: [5], effectID: [[20125]], CoolingTime: [0] },
  50512: { ...s50511, skillID: 50512, skillLv: 2, battlePower: 135, triggerConID: [1], target: [5], effectID: [[20150]], CoolingTime: [0] },
  50513: { ...s50511, skillID: 50513, skillLv: 3, battlePower: 180, triggerConID: [1], target: [5], effectID: [[20175]], CoolingTime: [0] },
  50521: { ...s50521, skillID: 50521, skillLv: 1, battlePower: 90, triggerConID: [1], target: [5], effectID: [[20040, 50014]], CoolingTime: [0] },
  50522: { ...s50521, skillID: 50522, skillLv: 2, battlePower: 135, triggerConID: [1], target: [5], effectID: [[20080, 50014]], CoolingTime: [0] },
  50523: { ...s50521, skillID: 50523, skillLv: 3, battlePower: 180, triggerConID: [1], target: [5], effectID: [[20120, 50014]], CoolingTime: [0] },
  61011: { ...s61011, skillID: 61011, skillLv: 1, battlePower: 150, triggerConID: [1], target: [5], effectID: [[60080, 50012]], CoolingTime: [0] },
  61012: { ...s61011, skillID: 61012, skillLv: 2, battlePower: 225, triggerConID: [1], target: [5], effectID: [[60100, 50012]], CoolingTime: [0] },
  61013: { ...s61011, skillID: 61013, skillLv: 3, battlePower: 300, triggerConID: [1], target: [5], effectID: [[60120, 50012]], CoolingTime: [0] },
  61014: { ...s61011, skillID: 61014, skillLv: 4, battlePower: 375, triggerConID: [1], target: [5], effectID: [[60140, 50012]], CoolingTime: [0] },
  61015: { ...s61011, skillID: 61015, skillLv: 5, battlePower: 450, triggerConID: [1], target: [5], effectID: [[60160, 50012]], CoolingTime: [0] },
  61021: { ...s61021, skillID: 61021, skillLv: 1, battlePower: 150, triggerConID: [1], target: [3], effectID: [[30055]], CoolingTime: [0] },
  61022: { ...s61021, skillID: 61022, skillLv: 2, battlePower: 225, triggerConID: [1], target: [3], effectID: [[30070]], CoolingTime: [0] },
  61023: { ...s61021, skillID: 61023, skillLv: 3, battlePower: 300, triggerConID: [1], target: [3], effectID: [[30085]], CoolingTime: [0] },
  61024: { ...s61021, skillID: 61024, skillLv: 4, battlePower: 375, triggerConID: [1], target: [3], effectID: [[30100]], CoolingTime: [0] },
  61025: { ...s61021, skillID: 61025, skillLv: 5, battlePower: 450, triggerConID: [1], target: [3], effectID: [[30115]], CoolingTime: [0] },
  61031: { ...s61031, skillID: 61031, skillLv: 1, battlePower: 200, triggerConID: [1], target: [5], effectID: [[60105, 50016]], CoolingTime: [0] },
  61032: { ...s61031, skillID: 61032, skillLv: 2, battlePower: 300, triggerConID: [1], target: [5], effectID: [[60130, 50016]], CoolingTime: [0] },
  61033: { ...s61031, skillID: 61033, skillLv: 3, battlePower: 400, triggerConID: [1], target: [5], effectID: [[60155, 50016]], CoolingTime: [0] },
  61034: { ...s61031, skillID: 61034, skillLv: 4, battlePower: 500, triggerConID: [1], target: [5], effectID: [[60180, 50016]], CoolingTime: [0] },
  61035: { ...s61031, skillID: 61035, skillLv: 5, battlePower: 600, triggerConID: [1], target: [5], effectID: [[60205, 50016]], CoolingTime: [0] },
  62011: { ...s62011, skillID: 62011, skillLv: 1, battlePower: 150, triggerConID: [1], target: [3], effectID: [[50031, 30020]], CoolingTime: [0] },
  62012: { ...s62011, skillID: 62012, skillLv: 2, battlePower: 225, triggerConID: [1], target: [3], effectID: [[50031, 30040]], CoolingTime: [0] },
  62013: { ...s62011, skillID: 62013, skillLv: 3, battlePower: 300, triggerConID: [1], target: [3], effectID: [[50031, 30060]], CoolingTime: [0] },
  62014: { ...s62011, skillID: 62014, skillLv: 4, battlePower: 375, triggerConID: [1], target: [3], effectID: [[50031, 30080]], CoolingTime: [0] },
  62015: { ...s62011, skillID: 62015, skillLv: 5, battlePower: 450, triggerConID: [1], target: [3], effectID: [[50031, 30100]], CoolingTime: [0] },
  71011: { ...s71011, skillID: 71011, skillLv: 1, battlePower: 100, triggerConID: [1], target: [3], effectID: [[50033, 30030]], CoolingTime: [0] },
  71012: { ...s71011, skillID: 71012, skillLv: 2, battlePower: 150, triggerConID: [1], target: [3], effectID: [[50033, 30060]], CoolingTime: [0] },
  71013: { ...s71011, skillID: 71013, skillLv: 3, battlePower: 200, triggerConID: [1], target: [3], effectID: [[50033, 30090]], CoolingTime: [0] },
  71014: { ...s71011, skillID: 71014, skillLv: 4, battlePower: 250, triggerConID: [1], target: [3], effectID: [[50033, 30120]], CoolingTime: [0] },
  71015: { ...s71011, skillID: 71015, skillLv: 5, battlePower: 300, triggerConID: [1], target: [3], effectID: [[50033, 30150]], CoolingTime: [0] },
  71021: { ...s71021, skillID: 71021, skillLv: 1, battlePower: 100, triggerConID: [1], target: [5], effectID: [[20080, 50001]], CoolingTime: [0] },
  71022: { ...s71021, skillID: 71022, skillLv: 2, battlePower: 150, triggerConID: [1], target: [5], effectID: [[20100, 50001]], CoolingTime: [0] },
  71023: { ...s71021, skillID: 71023, skillLv: 3, battlePower: 200, triggerConID: [1], target: [5], effectID: [[20120, 50001]], CoolingTime: [0] },
  71024: { ...s71021, skillID: 71024, skillLv: 4, battlePower: 250, triggerConID: [1], target: [5], effectID: [[20140, 50001]], CoolingTime: [0] },
  71025: { ...s71021, skillID: 71025, skillLv: 5, battlePower: 300, triggerConID: [1], target: [5], effectID: [[20160, 50001]], CoolingTime: [0] },
  72011: { ...s72011, skillID: 72011, skillLv: 1, battlePower: 20, triggerConID: [2], target: [3], effectID: [[50131]], CoolingTime: [0] },
  72021: { ...s72021, skillID: 72021, skillLv: 1, battlePower: 40, triggerConID: [2], target: [3], effectID: [[50132]], CoolingTime: [0] },
  72031: { ...s72031, skillID: 72031, skillLv: 1, battlePower: 60, triggerConID: [2], target: [3], effectID: [[50133]], CoolingTime: [0] },
  72041: { ...s72041, skillID: 72041, skillLv: 1, battlePower: 80, triggerConID: [2], target: [3], effectID: [[50134]], CoolingTime: [0] },
  72051: { ...s72051, skillID: 72051, skillLv: 1, battlePower: 100, triggerConID: [2], target: [3], effectID: [[50135]], CoolingTime: [0] },
  73011: { ...s73011, skillID: 73011, skillLv: 1, battlePower: 0, triggerConID: [2], target: [2], effectID: [[50133]], CoolingTime: [0] },
  73021: { ...s73021, skillID: 73021, skillLv: 1, battlePower: 0, triggerConID: [2], target: [2], effectID: [[50122]], CoolingTime: [0] },
  73031: { ...s73031, skillID: 73031, skillLv: 1, battlePower: 0, triggerConID: [2], target: [2], effectID: [[50123]], CoolingTime: [0] },
  74011: { ...s74011, skillID: 74011, skillLv: 1, battlePower: 120, triggerConID: [2], target: [2], effectID: [[50131]], CoolingTime: [0] },
  74012: { ...s74011, skillID: 74012, skillLv: 2, battlePower: 180, triggerConID: [2], target: [2], effectID: [[50132]], CoolingTime: [0] },
  74013: { ...s74011, skillID: 74013, skillLv: 3, battlePower: 240, triggerConID: [2], target: [2], effectID: [[50133]], CoolingTime: [0] },
  74021: { ...s74021, skillID: 74021, skillLv: 1, battlePower: 120, triggerConID: [2], target: [2], effectID: [[50131]], CoolingTime: [0] },
  74022: { ...s74021, skillID: 74022, skillLv: 2, battlePower: 180, triggerConID: [2], target: [2], effectID: [[50132]], CoolingTime: [0] },
  74023: { ...s74021, skillID: 74023, skillLv: 3, battlePower: 240, triggerConID: [2], target: [2], effectID: [[50133]], CoolingTime: [0] },
  74051: { ...s74051, skillID: 74051, skillLv: 1, battlePower: 120, triggerConID: [2], target: [2], effectID: [[50131]], CoolingTime: [0] },
  74052: { ...s74051, skillID: 74052, skillLv: 2, battlePower: 180, triggerConID: [2], target: [2], effectID: [[50132]], CoolingTime: [0] },
  74053: { ...s74051, skillID: 74053, skillLv: 3, battlePower: 240, triggerConID: [2], target: [2], effectID: [[50133]], CoolingTime: [0] },
  74061: { ...s74061, skillID: 74061, skillLv: 1, battlePower: 120, triggerConID: [2], target: [2], effectID: [[50131]], CoolingTime: [0] },
  74062: { ...s74061, skillID: 74062, skillLv: 2, battlePower: 180, triggerConID: [2], target: [2], effectID: [[50132]], CoolingTime: [0] },
  74063: { ...s74061, skillID: 74063, skillLv: 3, battlePower: 240, triggerConID: [2], target: [2], effectID: [[50133]], CoolingTime: [0] },
  75011: { ...s75011, skillID: 75011, skillLv: 1, battlePower: 40, triggerConID: [2], target: [2], effectID: [[50111]], CoolingTime: [0] },
  75012: { ...s75011, skillID: 75012, skillLv: 2, battlePower: 60, triggerConID: [2], target: [2], effectID: [[50112]], CoolingTime: [0] },
  75013: { ...s75011, skillID: 75013, skillLv: 3, battlePower: 80, triggerConID: [2], target: [2], effectID: [[50113]], CoolingTime: [0] },
  75021: { ...s75021, skillID: 75021, skillLv: 1, battlePower: 40, triggerConID: [2], target: [2], effectID: [[50201]], CoolingTime: [0] },
  75022: { ...s75021, skillID: 75022, skillLv: 2, battlePower: 60, triggerConID: [2], target: [2], effectID: [[50202]], CoolingTime: [0] },
  75023: { ...s75021, skillID: 75023, skillLv: 3, battlePower: 80, triggerConID: [2], target: [2], effectID: [[50203]], CoolingTime: [0] },
  76041: { ...s76041, skillID: 76041, skillLv: 1, battlePower: 60, triggerConID: [2], target: [2], effectID: [[50111]], CoolingTime: [0] },
  76051: { ...s76051, skillID: 76051, skillLv: 1, battlePower: 120, triggerConID: [2], target: [2], effectID: [[50112]], CoolingTime: [0] },
  76061: { ...s76061, skillID: 76061, skillLv: 1, battlePower: 180, triggerConID: [2], target: [2], effectID: [[50113]], CoolingTime: [0] },
  1001001: { ...s1001001, skillID: 1001001, skillLv: 1, battlePower: 0, triggerConID: [1], target: [4], effectID: [[10100]], CoolingTime: [0] },
  1001011: { ...s1001011, skillID: 1001011, skillLv: 1, battlePower: 80, triggerConID: [1], target: [4], effectID: [[10130]], CoolingTime: [0] },
  1001012: { ...s1001011, skillID: 1001012, skillLv: 2, battlePower: 120, triggerConID: [1], target: [4], effectID: [[10150]], CoolingTime: [0] },
  1001013: { ...s1001011, skillID: 1001013, skillLv: 3, battlePower: 160, triggerConID: [1], target: [4], effectID: [[10170]], CoolingTime: [0] },
  1001021: { ...s1001021, skillID: 1001021, skillLv: 1, battlePower: 120, triggerConID: [1], target: [8], effectID: [[10130]], CoolingTime: [0] },
  1001022: { ...s1001021, skillID: 1001022, skillLv: 2, battlePower: 180, triggerConID: [1], target: [8], effectID: [[10150]], CoolingTime: [0] },
  1001023: { ...s1001021, skillID: 1001023, skillLv: 3, battlePower: 240, triggerConID: [1], target: [8], effectID: [[10170]], CoolingTime: [0] },
  1001031: { ...s1001031, skillID: 1001031, skillLv: 1, battlePower: 160, triggerConID: [1], target: [5], effectID: [[10160, 50001]], CoolingTime: [0] },
  1001032: { ...s1001031, skillID: 1001032, skillLv: 2, battlePower: 240, triggerConID: [1], target: [5], effectID: [[10185, 50001]], CoolingTime: [0] },
  1001033: { ...s1001031, skillID: 1001033, skillLv: 3, battlePower: 320, triggerConID: [1], target: [5], effectID: [[10210, 50001]], CoolingTime: [0] },
  1001041: { ...s1001041, skillID: 1001041, skillLv: 1, battlePower: 60, triggerConID: [2], target: [2], effectID: [[50111]], CoolingTime: [0] },
  1001042: { ...s1001041, skillID: 1001042, skillLv: 2, battlePower: 90, triggerConID: [2], target: [2], effectID: [[50112]], CoolingTime: [0] },
  1001043: { ...s1001041, skillID: 1001043, skillLv: 3, battlePower: 120, triggerConID: [2], target: [2], effectID: [[50113]], CoolingTime: [0] },
  1001051: { ...s1001051, skillID: 1001051, skillLv: 1, battlePower: 60, triggerConID: [3], target: [2], effectID: [[50031, 30040]], CoolingTime: [2000] },
  1001052: { ...s1001051, skillID: 1001052, skillLv: 2, battlePower: 90, triggerConID: [3], target: [2], effectID: [[50031, 30080]], CoolingTime: [2000] },
  1001053: { ...s1001051, skillID: 1001053, skillLv: 3, battlePower: 120, triggerConID: [3], target: [2], effectID: [[50031, 30120]], CoolingTime: [2000] },
  1002001: { ...s1002001, skillID: 1002001, skillLv: 1, battlePower: 0, triggerConID: [1], target: [1], effectID: [[10100]], CoolingTime: [0] },
  1002011: {
    ...s1002011, skillID: 1002011, skillLv: 1, battlePower: 80, triggerConID: [1, 1], target: [1, 2], effectID: [[10120], [40008]], CoolingTime: [0, 0],
  },
  1002012: {
    ...s1002011, skillID: 1002012, skillLv: 2, battlePower: 120, triggerConID: [1, 1], target: [1, 2], effectID: [[10140], [40008]], CoolingTime: [0, 0],
  },
  1002013: {
    ...s1002011, skillID: 1002013, skillLv: 3, battlePower: 160, triggerConID: [1, 1], target: [1, 2], effectID: [[10155], [40008]], CoolingTime: [0, 0],
  },
  1002021: {
    ...s1002021, skillID: 1002021, skillLv: 1, battlePower: 120, triggerConID: [1, 1], target: [1, 2], effectID: [[10160, 50021], [40012]],
    CoolingTime: [0, 0],
  },
  1002022: {
    ...s1002021, skillID: 1002022, skillLv: 2, battlePower: 180, triggerConID: [1, 1], target: [1, 2], effectID: [[10185, 50021], [40012]],
    CoolingTime: [0, 0],
  },
  1002023: {
    ...s1002021, skillID: 1002023, skillLv: 3, battlePower: 240, triggerConID: [1, 1], target: [1, 2], effectID: [[10210, 50021], [40012]],
    CoolingTime: [0, 0],
  },
  1002031: {
    ...s1002031, skillID: 1002031, skillLv: 1, battlePower: 160, triggerConID: [1, 1], target: [1, 2], effectID: [[10200, 50012], [40012]],
    CoolingTime: [0, 0],
  },
  1002032: {
    ...s1002031, skillID: 1002032, skillLv: 2, battlePower: 240, triggerConID: [1, 1], target: [1, 2], effectID: [[10230, 50012], [40012]],
    CoolingTime: [0, 0],
  },
  1002033: {
    ...s1002031, skillID: 1002033, skillLv: 3, battlePower: 320, triggerConID: [1, 1], target: [1, 2], effectID: [[10260, 50012], [40012]],
    CoolingTime: [0, 0],
  },
  1002041: { ...s1002041, skillID: 1002041, skillLv: 1, battlePower: 60, triggerConID: [4], target: [2], effectID: [[30200]], CoolingTime: [20000] },
  1002042: { ...s1002041, skillID: 1002042, skillLv: 2, battlePower: 90, triggerConID: [4], target: [2], effectID: [[30400]], CoolingTime: [20000] },
  1002043: { ...s1002041, skillID: 1002043, skillLv: 3, battlePower: 120, triggerConID: [4], target: [2], effectID: [[30600]], CoolingTime: [20000] },
  1002051: { ...s1002051, skillID: 1002051, skillLv: 1, battlePower: 60, triggerConID: [6], target: [2], effectID: [[40005]], CoolingTime: [4000] },
  1002052: { ...s1002051, skillID: 1002052, skillLv: 2, battlePower: 90, triggerConID: [6], target: [2], effectID: [[40010]], CoolingTime: [4000] },
  1002053: { ...s1002051, skillID: 1002053, skillLv: 3, battlePower: 120, triggerConID: [6], target: [2], effectID: [[40015]], CoolingTime: [4000] },
  1003001: { ...s1003001, skillID: 1003001, skillLv: 1, battlePower: 0, triggerConID: [1], target: [4], effectID: [[20100]], CoolingTime: [0] },
  1003011: { ...s1003011, skillID: 1003011, skillLv: 1, battlePower: 80, triggerConID: [1], target: [6], effectID: [[30150]], CoolingTime: [0] },
  1003012: { ...s1003011, skillID: 1003012, skillLv: 2, battlePower: 120, triggerConID: [1], target: [6], effectID: [[30175]], CoolingTime: [0] },
  1003013: { ...s1003011, skillID: 1003013, skillLv: 3, battlePower: 160, triggerConID: [1], target: [6], effectID: [[30195]], CoolingTime: [0] },
  1003021: { ...s1003021, skillID: 1003021, skillLv: 1, battlePower: 120, triggerConID: [1], target: [3], effectID: [[30090]], CoolingTime: [0] },
  1003022: { ...s1003021, skillID: 1003022, skillLv: 2, battlePower: 180, triggerConID: [1], target: [3], effectID: [[30105]], CoolingTime: [0] },
  1003023: { ...s1003021, skillID: 1003023, skillLv: 3, battlePower: 240, triggerConID: [1], target: [3], effectID: [[30115]], CoolingTime: [0] },
  1003031: { ...s1003031, skillID: 1003031, skillLv: 1, battlePower: 160, triggerConID: [1], target: [3], effectID: [[30130, 50033]], CoolingTime: [0] },
  1003032: { ...s1003031, skillID: 1003032, skillLv: 2, battlePower: 240, triggerConID: [1], target: [3], effectID: [[30150, 50033]], CoolingTime: [0] },
  1003033: { ...s1003031, skillID: 1003033, skillLv: 3, battlePower: 320, triggerConID: [1], target: [3], effectID: [[30170, 50033]], CoolingTime: [0] },
  1003041: { ...s1003041, skillID: 1003041, skillLv: 1, battlePower: 60, triggerConID: [2], target: [3], effectID: [[50131]], CoolingTime: [0] },
  1003042: { ...s1003041, skillID: 1003042, skillLv: 2, battlePower: 90, triggerConID: [2], target: [3], effectID: [[50132]], CoolingTime: [0] },
  1003043: { ...s1003041, skillID: 1003043, skillLv: 3, battlePower: 120, triggerConID: [2], target: [3], effectID: [[50133]], CoolingTime: [0] },
  1003051: { ...s1003051, skillID: 1003051, skillLv: 1, battlePower: 60, triggerConID: [5], target: [6], effectID: [[30040]], CoolingTime: [0] },
  1003052: { ...s1003051, skillID: 1003052, skillLv: 2, battlePower: 90, triggerConID: [5], target: [6], effectID: [[30080]], CoolingTime: [0] },
  1003053: { ...s1003051, skillID: 1003053, skillLv: 3, battlePower: 120, triggerConID: [5], target: [6], effectID: [[30120]], CoolingTime: [0] },
  1004001: { ...s1004001, skillID: 1004001, skillLv: 1, battlePower: 0, triggerConID: [1], target: [1], effectID: [[10100]], CoolingTime: [0] },
  1004011: { ...s1004011, skillID: 1004011, skillLv: 1, battlePower: 80, triggerConID: [1], target: [1], effectID: [[10130]], CoolingTime: [0] },
  1004012: { ...s1004011, skillID: 1004012, skillLv: 2, battlePower: 120, triggerConID: [1], target: [1], effectID: [[10150]], CoolingTime: [0] },
  1004013: { ...s1004011, skillID: 1004013, skillLv: 3, battlePower: 160, triggerConID: [1], target: [1], effectID: [[10170]], CoolingTime: [0] },
  1004021: { ...s1004021, skillID: 1004021, skillLv: 1, battlePower: 120, triggerConID: [1], target: [1], effectID: [[10170, 50021]], CoolingTime: [0] },
  1004022: { ...s1004021, skillID: 1004022, skillLv: 2, battlePower: 180, triggerConID: [1], target: [1], effectID: [[10195, 50021]], CoolingTime: [0] },
  1004023: { ...s1004021, skillID: 1004023, skillLv: 3, battlePower: 240, triggerConID: [1], target: [1], effectID: [[10220, 50021]], CoolingTime: [0] },
  1004031: {
    ...s1004031, skillID: 1004031, skillLv: 1, battlePower: 160, triggerConID: [1, 1], target: [1, 2], effectID: [[10220, 50023], [50032]],
    CoolingTime: [0, 0],
  },
  1004032: {
    ...s1004031, skillID: 1004032, skillLv: 2, battlePower: 240, triggerConID: [1, 1], target: [1, 2], effectID: [[10255, 50023], [50032]],
    CoolingTime: [0, 0],
  },
  1004033: {
    ...s1004031, skillID: 1004033, skillLv: 3, battlePower: 320, triggerConID: [1, 1], target: [1, 2], effectID: [[10285, 50023], [50032]],
    CoolingTime: [0, 0],
  },
  1004041: { ...s1004041, skillID: 1004041, skillLv: 1, battlePower: 60, triggerConID: [2], target: [2], effectID: [[50121]], CoolingTime: [0] },
  1004042: { ...s1004041, skillID: 1004042, skillLv: 2, battlePower: 90, triggerConID: [2], target: [2], effectID: [[50122]], CoolingTime: [0] },
  1004043: { ...s1004041, skillID: 1004043, skillLv: 3, battlePower: 120, triggerConID: [2], target: [2], effectID: [[50123]], CoolingTime: [0] },
  1004051: { ...s1004051, skillID: 1004051, skillLv: 1, battlePower: 60, triggerConID: [3], target: [2], effectID: [[30080]], CoolingTime: [1000] },
  1004052: { ...s1004051, skillID: 1004052, skillLv: 2, battlePower: 90, triggerConID: [3], target: [2], effectID: [[30160]], CoolingTime: [1000] },
  1004053: { ...s1004051, skillID: 1004053, skillLv: 3, battlePower: 120, triggerConID: [3], target: [2], effectID: [[30240]], CoolingTime: [1000] },
  1005001: { ...s1005001, skillID: 1005001, skillLv: 1, battlePower: 0, triggerConID: [1], target: [4], effectID: [[20100]], CoolingTime: [0] },
  1005011: { ...s1005011, skillID: 1005011, skillLv: 1, battlePower: 80, triggerConID: [1], target: [4], effectID: [[20140]], CoolingTime: [0] },
  1005012: { ...s1005011, skillID: 1005012, skillLv: 2, battlePower: 120, triggerConID: [1], target: [4], effectID: [[20160]], CoolingTime: [0] },
  1005013: { ...s1005011, skillID: 1005013, skillLv: 3, battlePower: 160, triggerConID: [1], target: [4], effectID: [[20180]], CoolingTime: [0] },
  1005021: { ...s1005021, skillID: 1005021, skillLv: 1, battlePower: 120, triggerConID: [1], target: [8], effectID: [[20130]], CoolingTime: [0] },
  1005022: { ...s1005021, skillID: 1005022, skillLv: 2, battlePower: 180, triggerConID: [1], target: [8], effectID: [[20150]], CoolingTime: [0] },
  1005023: { ...s1005021, skillID: 1005023, skillLv: 3, battlePower: 240, triggerConID: [1], target: [8], effectID: [[20170]], CoolingTime: [0] },
  1005031: { ...s1005031, skillID: 1005031, skillLv: 1, battlePower: 160, triggerConID: [1], target: [5], effectID: [[20150, 50016]], CoolingTime: [0] },
  1005032: { ...s1005031, skillID: 1005032, skillLv: 2, battlePower: 240, triggerConID: [1], target: [5], effectID: [[20175, 50016]], CoolingTime: [0] },
  1005033: { ...s1005031, skillID: 1005033, skillLv: 3, battlePower: 320, triggerConID: [1], target: [5], effectID: [[20195, 50016]], CoolingTime: [0] },
  1005041: { ...s1005041, skillID: 1005041, skillLv: 1, battlePower: 60, triggerConID: [2], target: [2], effectID: [[50191]], CoolingTime: [0] },
  1005042: { ...s1005041, skillID: 1005042, skillLv: 2, battlePower: 90, triggerConID: [2], target: [2], effectID: [[50192]], CoolingTime: [0] },
  1005043: { ...s1005041, skillID: 1005043, skillLv: 3, battlePower: 120, triggerConID: [2], target: [2], effectID: [[50193]], CoolingTime: [0] },
  1005051: { ...s1005051, skillID: 1005051, skillLv: 1, battlePower: 60, triggerConID: [7], target: [9], effectID: [[50011]], CoolingTime: [9000] },
  1005052: { ...s1005051, skillID: 1005052, skillLv: 2, battlePower: 90, triggerConID: [7], target: [9], effectID: [[50011]], CoolingTime: [8000] },
  1005053: { ...s1005051, skillID: 1005053, skillLv: 3, battlePower: 120, triggerConID: [7], target: [9], effectID: [[50011]], CoolingTime: [7000] },
  1006001: { ...s1006001, skillID: 1006001, skillLv: 1, battlePower: 0, triggerConID: [1], target: [1], effectID: [[10100]], CoolingTime: [0] },
  1006011: { ...s1006011, skillID: 1006011, skillLv: 1, battlePower: 80, triggerConID: [1], target: [1], effectID: [[10140]], CoolingTime: [0] },
  1006012: { ...s1006011, skillID: 1006012, skillLv: 2, battlePower: 120, triggerConID: [1], target: [1], effectID: [[10160]], CoolingTime: [0] },
  1006013: { ...s1006011, skillID: 1006013, skillLv: 3, battlePower: 160, triggerConID: [1], target: [1], effectID: [[10180]], CoolingTime: [0] },
  1006021: { ...s1006021, skillID: 1006021, skillLv: 1, battlePower: 120, triggerConID: [1], target: [12], effectID: [[10190]], CoolingTime: [0] },
  1006022: { ...s1006021, skillID: 1006022, skillLv: 2, battlePower: 180, triggerConID: [1], target: [12], effectID: [[10220]], CoolingTime: [0] },
  1006023: { ...s1006021, skillID: 1006023, skillLv: 3, battlePower: 240, triggerConID: [1], target: [12], effectID: [[10245]], CoolingTime: [0] },
  1006031: { ...s1006031, skillID: 1006031, skillLv: 1, battlePower: 160, triggerConID: [1], target: [5], effectID: [[10150, 50014]], CoolingTime: [0] },
  1006032: { ...s1006031, skillID: 1006032, skillLv: 2, battlePower: 240, triggerConID: [1], target: [5], effectID: [[10175, 50014]], CoolingTime: [0] },
  1006033: { ...s1006031, skillID: 1006033, skillLv: 3, battlePower: 320, triggerConID: [1], target: [5], effectID: [[10195, 50014]], CoolingTime: [0] },
  1006041: { ...s1006041, skillID: 1006041, skillLv: 1, battlePower: 60, triggerConID: [2], target: [2], effectID: [[50151]], CoolingTime: [0] },
  1006042: { ...s1006041, skillID: 1006042, skillLv: 2, battlePower: 90, triggerConID: [2], target: [2], effectID: [[50152]], CoolingTime: [0] },
  1006043: { ...s1006041, skillID: 1006043, skillLv: 3, battlePower: 120, triggerConID: [2], target: [2], effectID: [[50153]], CoolingTime: [0] },
  1006051: { ...s1006051, skillID: 1006051, skillLv: 1, battlePower: 60, triggerConID: [3], target: [2], effectID: [[50025, 30030]], CoolingTime: [3000] },
  1006052: { ...s1006051, skillID: 1006052, skillLv: 2, battlePower: 90, triggerConID: [3], target: [2], effectID: [[50025, 30060]], CoolingTime: [3000] },
  1006053: { ...s1006051, skillID: 1006053, skillLv: 3, battlePower: 120, triggerConID: [3], target: [2], effectID: [[50025, 30090]], CoolingTime: [3000] },
  1007001: { ...s1007001, skillID: 1007001, skillLv: 1, battlePower: 0, triggerConID: [1], target: [4], effectID: [[20100]], CoolingTime: [0] },
  1007011: { ...s1007011, skillID: 1007011, skillLv: 1, battlePower: 80, triggerConID: [1], target: [4], effectID: [[20130]], CoolingTime: [0] },
  1007012: { ...s1007011, skillID: 1007012, skillLv: 2, battlePower: 120, triggerConID: [1], target: [4], effectID: [[20150]], CoolingTime: [0] },
  1007013: { ...s1007011, skillID: 1007013, skillLv: 3, battlePower: 160, triggerConID: [1], target: [4], effectID: [[20170]], CoolingTime: [0] },
  1007021: { ...s1007021, skillID: 1007021, skillLv: 1, battlePower: 120, triggerConID: [1], target: [5], effectID: [[20090]], CoolingTime: [0] },
  1007022: { ...s1007021, skillID: 1007022, skillLv: 2, battlePower: 180, triggerConID: [1], target: [5], effectID: [[20105]], CoolingTime: [0] },
  1007023: { ...s1007021, skillID: 1007023, skillLv: 3, battlePower: 240, triggerConID: [1], target: [5], effectID: [[20115]], CoolingTime: [0] },
  1007031: { ...s1007031, skillID: 1007031, skillLv: 1, battlePower: 160, triggerConID: [1], target: [7], effectID: [[20210, 50013]], CoolingTime: [0] },
  1007032: { ...s1007031, skillID: 1007032, skillLv: 2, battlePower: 240, triggerConID: [1], target: [7], effectID: [[20240, 50013]], CoolingTime: [0] },
  1007033: { ...s1007031, skillID: 1007033, skillLv: 3, battlePower: 320, triggerConID: [1], target: [7], effectID: [[20275, 50013]], CoolingTime: [0] },
  1007041: { ...s1007041, skillID: 1007041, skillLv: 1, battlePower: 60, triggerConID: [2], target: [2], effectID: [[50171]], CoolingTime: [0] },
  1007042: { ...s1007041, skillID: 1007042, skillLv: 2, battlePower: 90, triggerConID: [2], target: [2], effectID: [[50172]], CoolingTime: [0] },
  1007043: { ...s1007041, skillID: 1007043, skillLv: 3, battlePower: 120, triggerConID: [2], target: [2], effectID: [[50173]], CoolingTime: [0] },
  1007051: { ...s1007051, skillID: 1007051, skillLv: 1, battlePower: 60, triggerConID: [8], target: [3], effectID: [[30020]], CoolingTime: [0] },
  1007052: { ...s1007051, skillID: 1007052, skillLv: 2, battlePower: 90, triggerConID: [8], target: [3], effectID: [[30040]], CoolingTime: [0] },
  1007053: { ...s1007051, skillID: 1007053, skillLv: 3, battlePower: 120, triggerConID: [8], target: [3], effectID: [[30060]], CoolingTime: [0] },
  1008001: { ...s1008001, skillID: 1008001, skillLv: 1, battlePower: 0, triggerConID: [1], target: [4], effectID: [[20100]], CoolingTime: [0] },
  1008011: { ...s1008011, skillID: 1008011, skillLv: 1, battlePower: 80, triggerConID: [1], target: [6], effectID: [[30130]], CoolingTime: [0] },
  1008012: { ...s1008011, skillID: 1008012, skillLv: 2, battlePower: 120, triggerConID: [1], target: [6], effectID: [[30150]], CoolingTime: [0] },
  1008013: { ...s1008011, skillID: 1008013, skillLv: 3, battlePower: 160, triggerConID: [1], target: [6], effectID: [[30170]], CoolingTime: [0] },
  1008021: { ...s1008021, skillID: 1008021, skillLv: 1, battlePower: 120, triggerConID: [1], target: [3], effectID: [[30075]], CoolingTime: [0] },
  1008022: { ...s1008021, skillID: 1008022, skillLv: 2, battlePower: 180, triggerConID: [1], target: [3], effectID: [[30085]], CoolingTime: [0] },
  1008023: { ...s1008021, skillID: 1008023, skillLv: 3, battlePower: 240, triggerConID: [1], target: [3], effectID: [[30100]], CoolingTime: [0] },
  1008031: { ...s1008031, skillID: 1008031, skillLv: 1, battlePower: 160, triggerConID: [1], target: [3], effectID: [[30110, 50024]], CoolingTime: [0] },
  1008032: { ...s1008031, skillID: 1008032, skillLv: 2, battlePower: 240, triggerConID: [1], target: [3], effectID: [[30125, 50024]], CoolingTime: [0] },
  1008033: { ...s1008031, skillID: 1008033, skillLv: 3, battlePower: 320, triggerConID: [1], target: [3], effectID: [[30145, 50024]], CoolingTime: [0] },
  1008041: { ...s1008041, skillID: 1008041, skillLv: 1, battlePower: 60, triggerConID: [2], target: [2], effectID: [[50181]], CoolingTime: [0] },
  1008042: { ...s1008041, skillID: 1008042, skillLv: 2, battlePower: 90, triggerConID: [2], target: [2], effectID: [[50182]], CoolingTime: [0] },
  1008043: { ...s1008041, skillID: 1008043, skillLv: 3, battlePower: 120, triggerConID: [2], target: [2], effectID: [[50183]], CoolingTime: [0] },
  1008051: { ...s1008051, skillID: 1008051, skillLv: 1, battlePower: 60, triggerConID: [5], target: [6], effectID: [[30030]], CoolingTime: [0] },
  1008052: { ...s1008051, skillID: 1008052, skillLv: 2, battlePower: 90, triggerConID: [5], target: [6], effectID: [[30060]], CoolingTime: [0] },
  1008053: { ...s1008051, skillID: 1008053, skillLv: 3, battlePower: 120, triggerConID: [5], target: [6], effectID: [[30090]], CoolingTime: [0] },
  1009001: { ...s1009001, skillID: 1009001, skillLv: 1, battlePower: 0, triggerConID: [1], target: [1], effectID: [[10100]], CoolingTime: [0] },
  1009011: { ...s1009011, skillID: 1009011, skillLv: 1, battlePower: 80, triggerConID: [1], target: [2], effectID: [[40010]], CoolingTime: [0] },
  1009012: { ...s1009011, skillID: 1009012, skillLv: 2, battlePower: 120, triggerConID: [1], target: [2], effectID: [[40012]], CoolingTime: [0] },
  1009013: { ...s1009011, skillID: 1009013, skillLv: 3, battlePower: 160, triggerConID: [1], target: [2], effectID: [[40014]], CoolingTime: [0] },
  1009021: { ...s1009021, skillID: 1009021, skillLv: 1, battlePower: 120, triggerConID: [1], target: [3], effectID: [[40006]], CoolingTime: [0] },
  1009022: { ...s1009021, skillID: 1009022, skillLv: 2, battlePower: 180, triggerConID: [1], target: [3], effectID: [[40007]], CoolingTime: [0] },
  1009023: { ...s1009021, skillID: 1009023, skillLv: 3, battlePower: 240, triggerConID: [1], target: [3], effectID: [[40008]], CoolingTime: [0] },
  1009031: {
    ...s1009031, skillID: 1009031, skillLv: 1, battlePower: 160, triggerConID: [1, 1], target: [1, 3], effectID: [[10120, 50015], [40008]],
    CoolingTime: [0, 0],
  },
  1009032: {
    ...s1009031, skillID: 1009032, skillLv: 2, battlePower: 240, triggerConID: [1, 1], target: [1, 3], effectID: [[10140, 50015], [40008]],
    CoolingTime: [0, 0],
  },
  1009033: {
    ...s1009031, skillID: 1009033, skillLv: 3, battlePower: 320, triggerConID: [1, 1], target: [1, 3], effectID: [[10155, 50015], [40008]],
    CoolingTime: [0, 0],
  },
  1009041: { ...s1009041, skillID: 1009041, skillLv: 1, battlePower: 60, triggerConID: [2], target: [2], effectID: [[50161]], CoolingTime: [0] },
  1009042: { ...s1009041, skillID: 1009042, skillLv: 2, battlePower: 90, triggerConID: [2], target: [2], effectID: [[50162]], CoolingTime: [0] },
  1009043: { ...s1009041, skillID: 1009043, skillLv: 3, battlePower: 120, triggerConID: [2], target: [2], effectID: [[50163]], CoolingTime: [0] },
  1009051: { ...s1009051, skillID: 1009051, skillLv: 1, battlePower: 60, triggerConID: [2], target: [2], effectID: [[50201]], CoolingTime: [0] },
  1009052: { ...s1009051, skillID: 1009052, skillLv: 2, battlePower: 90, triggerConID: [2], target: [2], effectID: [[50202]], CoolingTime: [0] },
  1009053: { ...s1009051, skillID: 1009053, skillLv: 3, battlePower: 120, triggerConID: [2], target: [2], effectID: [[50203]], CoolingTime: [0] },
  1010001: { ...s1010001, skillID: 1010001, skillLv: 1, battlePower: 0, triggerConID: [1], target: [4], effectID: [[10100]], CoolingTime: [0] },
  1010011: { ...s1010011, skillID: 1010011, skillLv: 1, battlePower: 80, triggerConID: [1], target: [12], effectID: [[10130]], CoolingTime: [0] },
  1010012: { ...s1010011, skillID: 1010012, skillLv: 2, battlePower: 120, triggerConID: [1], target: [12], effectID: [[10150]], CoolingTime: [0] },
  1010013: { ...s1010011, skillID: 1010013, skillLv: 3, battlePower: 160, triggerConID: [1], target: [12], effectID: [[10170]], CoolingTime: [0] },
  1010021: { ...s1010021, skillID: 1010021, skillLv: 1, battlePower: 120, triggerConID: [1], target: [12], effectID: [[10175, 50036]], CoolingTime: [0] },
  1010022: { ...s1010021, skillID: 1010022, skillLv: 2, battlePower: 180, triggerConID: [1], target: [12], effectID: [[10200, 50036]], CoolingTime: [0] },
  1010023: { ...s1010021, skillID: 1010023, skillLv: 3, battlePower: 240, triggerConID: [1], target: [12], effectID: [[10230, 50036]], CoolingTime: [0] },
  1010031: { ...s1010031, skillID: 1010031, skillLv: 1, battlePower: 160, triggerConID: [1], target: [11], effectID: [[10240, 50002]], CoolingTime: [0] },
  1010032: { ...s1010031, skillID: 1010032, skillLv: 2, battlePower: 240, triggerConID: [1], target: [11], effectID: [[10275, 50002]], CoolingTime: [0] },
  1010033: { ...s1010031, skillID: 1010033, skillLv: 3, battlePower: 320, triggerConID: [1], target: [11], effectID: [[10310, 50002]], CoolingTime: [0] },
  1010041: { ...s1010041, skillID: 1010041, skillLv: 1, battlePower: 60, triggerConID: [2], target: [2], effectID: [[50171]], CoolingTime: [0] },
  1010042: { ...s1010041, skillID: 1010042, skillLv: 2, battlePower: 90, triggerConID: [2], target: [2], effectID: [[50172]], CoolingTime: [0] },
  1010043: { ...s1010041, skillID: 1010043, skillLv: 3, battlePower: 120, triggerConID: [2], target: [2], effectID: [[50173]], CoolingTime: [0] },
  1010051: { ...s1010051, skillID: 1010051, skillLv: 1, battlePower: 60, triggerConID: [3], target: [2], effectID: [[50031, 30030]], CoolingTime: [2000] },
  1010052: { ...s1010051, skillID: 1010052, skillLv: 2, battlePower: 90, triggerConID: [3], target: [2], effectID: [[50031, 30060]], CoolingTime: [2000] },
  1010053: { ...s1010051, skillID: 1010053, skillLv: 3, battlePower: 120, triggerConID: [3], target: [2], effectID: [[50031, 30090]], CoolingTime: [2000] },
  1011001: { ...s1011001, skillID: 1011001, skillLv: 1, battlePower: 0, triggerConID: [1], target: [4], effectID: [[20100]], CoolingTime: [0] },
  1011011: { ...s1011011, skillID: 1011011, skillLv: 1, battlePower: 80, triggerConID: [1], target: [4], effectID: [[20120]], CoolingTime: [0] },
  1011012: { ...s1011011, skillID: 1011012, skillLv: 2, battlePower: 120, triggerConID: [1], target: [4], effectID: [[20140]], CoolingTime: [0] },
  1011013: { ...s1011011, skillID: 1011013, skillLv: 3, battlePower: 160, triggerConID: [1], target: [4], effectID: [[20155]], CoolingTime: [0] },
  1011021: { ...s1011021, skillID: 1011021, skillLv: 1, battlePower: 120, triggerConID: [1], target: [5], effectID: [[20080, 50021]], CoolingTime: [0] },
  1011022: { ...s1011021, skillID: 1011022, skillLv: 2, battlePower: 180, triggerConID: [1], target: [5], effectID: [[20090, 50021]], CoolingTime: [0] },
  1011023: { ...s1011021, skillID: 1011023, skillLv: 3, battlePower: 240, triggerConID: [1], target: [5], effectID: [[20105, 50021]], CoolingTime: [0] },
  1011031: { ...s1011031, skillID: 1011031, skillLv: 1, battlePower: 160, triggerConID: [1], target: [5], effectID: [[20120, 50022]], CoolingTime: [0] },
  1011032: { ...s1011031, skillID: 1011032, skillLv: 2, battlePower: 240, triggerConID: [1], target: [5], effectID: [[20140, 50022]], CoolingTime: [0] },
  1011033: { ...s1011031, skillID: 1011033, skillLv: 3, battlePower: 320, triggerConID: [1], target: [5], effectID: [[20155, 50022]], CoolingTime: [0] },
  1011041: { ...s1011041, skillID: 1011041, skillLv: 1, battlePower: 60, triggerConID: [2], target: [2], effectID: [[50171]], CoolingTime: [0] },
  1011042: { ...s1011041, skillID: 1011042, skillLv: 2, battlePower: 90, triggerConID: [2], target: [2], effectID: [[50172]], CoolingTime: [0] },
  1011043: { ...s1011041, skillID: 1011043, skillLv: 3, battlePower: 120, triggerConID: [2], target: [2], effectID: [[50173]], CoolingTime: [0] },
  1011051: { ...s1011051, skillID: 1011051, skillLv: 1, battlePower: 60, triggerConID: [9], target: [2], effectID: [[50031, 30020]], CoolingTime: [0] },
  1011052: { ...s1011051, skillID: 1011052, skillLv: 2, battlePower: 90, triggerConID: [9], target: [2], effectID: [[50031, 30040]], CoolingTime: [0] },
  1011053: { ...s1011051, skillID: 1011053, skillLv: 3, battlePower: 120, triggerConID: [9], target: [2], effectID: [[50031, 30060]], CoolingTime: [0] },
  1012001: { ...s1012001, skillID: 1012001, skillLv: 1, battlePower: 0, triggerConID: [1], target: [1], effectID: [[10100]], CoolingTime: [0] },
  1012011: { ...s1012011, skillID: 1012011, skillLv: 1, battlePower: 80, triggerConID: [1], target: [1], effectID: [[10120]], CoolingTime: [0] },
  1012012: { ...s1012011, skillID: 1012012, skillLv: 2, battlePower: 120, triggerConID: [1], target: [1], effectID: [[10140]], CoolingTime: [0] },
  1012013: { ...s1012011, skillID: 1012013, skillLv: 3, battlePower: 160, triggerConID: [1], target: [1], effectID: [[10155]], CoolingTime: [0] },
  1012021: { ...s1012021, skillID: 1012021, skillLv: 1, battlePower: 120, triggerConID: [1], target: [1], effectID: [[10155]], CoolingTime: [0] },
  1012022: { ...s1012021, skillID: 1012022, skillLv: 2, battlePower: 180, triggerConID: [1], target: [1], effectID: [[10180]], CoolingTime: [0] },
  1012023: { ...s1012021, skillID: 1012023, skillLv: 3, battlePower: 240, triggerConID: [1], target: [1], effectID: [[10200]], CoolingTime: [0] },
  1012031: {
    ...s1012031, skillID: 1012031, skillLv: 1, battlePower: 160, triggerConID: [1, 1], target: [1, 2], effectID: [[10195], [50034]], CoolingTime: [0, 0],
  },
  1012032: {
    ...s1012031, skillID: 1012032, skillLv: 2, battlePower: 240, triggerConID: [1, 1], target: [1, 2], effectID: [[10225], [50034]], CoolingTime: [0, 0],
  },
  1012033: {
    ...s1012031, skillID: 1012033, skillLv: 3, battlePower: 320, triggerConID: [1, 1], target: [1, 2], effectID: [[10255], [50034]], CoolingTime: [0, 0],
  },
  1012041: { ...s1012041, skillID: 1012041, skillLv: 1, battlePower: 60, triggerConID: [2], target: [2], effectID: [[50171]], CoolingTime: [0] },
  1012042: { ...s1012041, skillID: 1012042, skillLv: 2, battlePower: 90, triggerConID: [2], target: [2], effectID: [[50172]], CoolingTime: [0] },
  1012043: { ...s1012041, skillID: 1012043, skillLv: 3, battlePower: 120, triggerConID: [2], target: [2], effectID: [[50173]], CoolingTime: [0] },
  1012051: { ...s1012051, skillID: 1012051, skillLv: 1, battlePower: 60, triggerConID: [2], target: [2], effectID: [[50111]], CoolingTime: [0] },
  1012052: { ...s1012051, skillID: 1012052, skillLv: 2, battlePower: 90, triggerConID: [2], target: [2], effectID: [[50112]], CoolingTime: [0] },
  1012053: { ...s1012051, skillID: 1012053, skillLv: 3, battlePower: 120, triggerConID: [2], target: [2], effectID: [[50113]], CoolingTime: [0] },
  2001001: { ...s2001001, skillID: 2001001, skillLv: 1, battlePower: 0, triggerConID: [1], target: [1], effectID: [[10100]], CoolingTime: [0] },
  2002001: { ...s2002001, skillID: 2002001, skillLv: 1, battlePower: 0, triggerConID: [1], target: [4], effectID: [[20100]], CoolingTime: [0] },
  2003001: { ...s2003001, skillID: 2003001, skillLv: 1, battlePower: 0, triggerConID: [1], target: [1], effectID: [[10100]], CoolingTime: [0] },
  2003011: { ...s2003011, skillID: 2003011, skillLv: 1, battlePower: 0, triggerConID: [1], target: [1], effectID: [[10150, 50021]], CoolingTime: [0] },
  2004001: { ...s2004001, skillID: 2004001, skillLv: 1, battlePower: 0, triggerConID: [1], target: [1], effectID: [[10100]], CoolingTime: [0] },
  2005001: { ...s2005001, skillID: 2005001, skillLv: 1, battlePower: 0, triggerConID: [1], target: [4], effectID: [[10100]], CoolingTime: [0] },
  2006001: { ...s2006001, skillID: 2006001, skillLv: 1, battlePower: 0, triggerConID: [1], target: [4], effectID: [[20100]], CoolingTime: [0] },
  2006011: { ...s2006011, skillID: 2006011, skillLv: 1, battlePower: 0, triggerConID: [1], target: [7], effectID: [[20140, 50035]], CoolingTime: [0] },
  2007001: { ...s2007001, skillID: 2007001, skillLv: 1, battlePower: 0, triggerConID: [1], target: [1], effectID: [[10100]], CoolingTime: [0] },
  2008001: { ...s2008001, skillID: 2008001, skillLv: 1, battlePower: 0, triggerConID: [1], target: [4], effectID: [[10100]], CoolingTime: [0] },
  3001001: { ...s3001001, skillID: 3001001, skillLv: 1, battlePower: 0, triggerConID: [1], target: [1], effectID: [[10100]], CoolingTime: [0] },
  3001011: { ...s3001011, skillID: 3001011, skillLv: 1, battlePower: 0, triggerConID: [1], target: [1], effectID: [[10180, 50012]], CoolingTime: [0] },
  3002001: { ...s3002001, skillID: 3002001, skillLv: 1, battlePower: 0, triggerConID: [1], target: [1], effectID: [[10100]], CoolingTime: [0] },
  3002011: { ...s3002011, skillID: 3002011, skillLv: 1, battlePower: 0, triggerConID: [1], target: [1], effectID: [[10190, 50036]], CoolingTime: [0] },
  3003001: { ...s3003001, skillID: 3003001, skillLv: 1, battlePower: 0, triggerConID: [1], target: [4], effectID: [[20100]], CoolingTime: [0] },
  3003011: { ...s3003011, skillID: 3003011, skillLv: 1, battlePower: 0, triggerConID: [1], target: [5], effectID: [[20130, 50001]], CoolingTime: [0] },
  3004001: { ...s3004001, skillID: 3004001, skillLv: 1, battlePower: 0, triggerConID: [1], target: [4], effectID: [[10100]], CoolingTime: [0] },
  3004011: { ...s3004011, skillID: 3004011, skillLv: 1, battlePower: 0, triggerConID: [1], target: [5], effectID: [[10120, 50022]], CoolingTime: [0] },
  3005001: { ...s3005001, skillID: 3005001, skillLv: 1, battlePower: 0, triggerConID: [1], target: [1], effectID: [[10100]], CoolingTime: [0] },
  3005011: { ...s3005011, skillID: 3005011, skillLv: 1, battlePower: 0, triggerConID: [1], target: [1], effectID: [[10210, 50023]], CoolingTime: [0] },
  3006001: { ...s3006001, skillID: 3006001, skillLv: 1, battlePower: 0, triggerConID: [1], target: [4], effectID: [[20100]], CoolingTime: [0] },
  3006011: { ...s3006011, skillID: 3006011, skillLv: 1, battlePower: 0, triggerConID: [1], target: [7], effectID: [[20230, 50002]], CoolingTime: [0] },
  110005999: { ...s110005999, skillID: 110005999, skillLv: 1, battlePower: 0, triggerConID: [1], target: [5], effectID: [[50021]], CoolingTime: [0] },
}
