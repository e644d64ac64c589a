import { RewardBonus } from '#enums/RewardBonus.ts'
import type { Num } from '#types'
import { hurtset } from './hurtset.ts'

type Names = Readonly<Record<Num, string>>

/** Names by number, from the given number on. */
function from(first: number, ...names: string[]): Names {
  return Object.fromEntries(names.map((name, k) => [first + k, name]))
}

const qualities = (...names: string[]) => from(1, ...names)

interface NamePlate {
  img: string
  color: string
}

const namePlates: Readonly<Record<Num, NamePlate>> = {
  3: { img: 'dk_common_heroname3', color: '#e0f5ff' },
  4: { img: 'dk_common_heroname4', color: '#fce0ff' },
  5: { img: 'dk_common_heroname5', color: '#fff5cb' },
}

/**
 * Frames and colours by quality, race, occupation and the like, the same for all windows. Frames lie in "ui/public" and
 * "ui/public2", those of the fight in "ui/game".
 */
export class SceneLooks {
  static readonly hurtset = hurtset

  /** There is no race 2. */
  static readonly heroRaceTypeArr: readonly number[] = [1, 3, 4, 5, 6]

  static readonly gubaoMarkupType = RewardBonus

  /** A clone has its share of these; all else is as its host's. */
  static readonly imagePerPro: readonly string[] = [
    'atkSpeed',
    'moveSpeed',
    'hp',
    'atk',
    'physicsDef',
    'magicDef',
    'physicsDefPen',
    'magicDefPen',
  ]

  /** Soul slot -> degrees. */
  static readonly soulAngle: Readonly<Record<Num, number>> = { 1: 180, 2: 90, 3: 270, 4: 0, 5: 135, 6: -45 }
  /** The slot whose mark lies in the upper right corner of a soul, where cells write its level. */
  static readonly cornerSoulSlot = 5

  /** Equipment slot -> its name's language id. */
  static readonly equiptypes: Readonly<Record<Num, number>> = { 1: 1156, 2: 1157, 3: 1158, 4: 1159, 7: 1530, 8: 1531 }

  // Items

  /** Back of a tip. */
  static readonly itemquality = qualities(
    'img_common_tips_bai',
    'img_common_tips_green',
    'img_common_tips_blue',
    'img_common_tips_purple',
    'img_common_tips_gold',
    'img_common_tips_red',
  )
  static readonly itemIconQuality = qualities(
    'quality01',
    'quality02',
    'quality03',
    'quality04',
    'quality05',
    'quality06',
  )
  /** Back of an item. */
  static readonly itemIconQuality2 = qualities(
    'dk_common_pinzhihui',
    'dk_common_pinzhilv',
    'dk_common_pinzhilan',
    'dk_common_pinzhizhi',
    'dk_common_pinzhicheng',
    'dk_common_pinzhihong',
  )
  static readonly souleQualityKuang = qualities(
    'dk_common_pinzhi1',
    'dk_common_pinzhi2',
    'dk_common_pinzhi3',
    'dk_common_pinzhi4',
    'dk_common_pinzhi5',
    'dk_common_pinzhi6',
  )
  /** Frame of a hero's fragment. */
  static readonly roledebrisKuang = from(
    3,
    'dk_soushen_suipianlan',
    'dk_soushen_suipianzhi',
    'dk_soushen_suipiancheng',
    'dk_soushen_suipianred',
  )
  /** Effect of an item that flies to its place. */
  static readonly itemeffs = qualities('Bai', 'Lv', 'Lan', 'Zi', 'Cheng')

  // Heroes

  static readonly heroSoulFrameName = from(
    2,
    'dk_shenhun_k1',
    'dk_shenhun_k2',
    'dk_shenhun_k3',
    'dk_shenhun_k4',
    'dk_shenhun_k5',
  )
  /** Card of the hero list. */
  static readonly heroListQuality = from(3, 'dk_yxlb_yxkpfan', 'dk_yxlb_yxkpxian', 'dk_yxlb_yxkpshen')
  static readonly sHeroHeadQuality = from(3, 'dk_common_jstxlan', 'dk_common_jstxzhi', 'dk_common_jstxcheng')
  static readonly heroQualityMap = namePlates
  static readonly heroQualityTag = namePlates
  /** Icon of an occupation. */
  static readonly jobs = from(
    1,
    'icon_common_lishi',
    'icon_common_jiashi',
    'icon_common_yaoshi',
    'icon_common_lieshou',
    'icon_common_shushi',
  )
  /** The pictures 3 and 4 are named crosswise. */
  static readonly heroOccupationImg = from(
    1,
    'dk_common_zhiye1',
    'dk_common_zhiye2',
    'dk_common_zhiye4',
    'dk_common_zhiye3',
    'dk_common_zhiye5',
  )
  /** A race as a word, and as a badge. */
  static readonly zis: Names = {
    1: 'wz_common_shen',
    3: 'wz_common_ren',
    4: 'wz_common_yao',
    5: 'wz_common_gui',
    6: 'wz_common_mo',
  }
  static readonly racialTypeImg: Names = {
    1: 'dk_common_zhongzu1',
    3: 'dk_common_zhongzu3',
    4: 'dk_common_zhongzu4',
    5: 'dk_common_zhongzu5',
    6: 'dk_common_zhongzu6',
  }
  /** How a hero's cards are cleared: in line-ups, on the cards of a fight, in tips. */
  static readonly battleSymbolImg = from(1, 'dk_common_renyi', 'dk_common_sanxiao', 'dk_common_zhuiji')
  static readonly clearType = from(1, 'wz_zhandou_renyixiao', 'wz_zhandou_sanxiao', 'wz_zhandou_zhuiji')
  static readonly herotype = from(1, 'tip_danxiao', 'tip_sanxiao', 'tip_zuiji')
  static readonly skill1kuan: Names = {
    0: 'bz_img_cheng01',
    1: 'bz_img_lv01',
    2: 'bz_img_lan01',
    9: 'list_img_skill01',
  }
  static readonly skill2kuan: Names = {
    0: 'bz_img_cheng02',
    1: 'bz_img_lv02',
    2: 'bz_img_lan02',
    9: 'list_img_skill02',
  }

  // Creatures and treasures

  /** The five elements. */
  static readonly characterImg = from(
    1,
    'icon_common_jin',
    'icon_common_mu',
    'icon_common_sui',
    'icon_common_huo',
    'icon_common_tu',
  )
  static readonly creaturQualityFrame = qualities(
    'dk_lingshou_kapai5',
    'dk_lingshou_kapai4',
    'dk_lingshou_kapai3',
    'dk_lingshou_kapai2',
    'dk_lingshou_kapai1',
    'dk_lingshou_kapai7',
  )
  static readonly creaturTagQuality = qualities(
    'dk_lingshou_putong',
    'dk_lingshou_youliang',
    'dk_lingshou_xiyou',
    'dk_lingshou_shishi',
    'dk_lingshou_chuanshuo',
    'dk_lingshou_shenhua',
  )
  static readonly creaturSkillQuality = qualities(
    'dk_lingshou_jineng_bai',
    'dk_lingshou_jineng_lv',
    'dk_lingshou_jineng_lan',
    'dk_lingshou_jineng_zhi',
    'dk_lingshou_jineng_cheng',
  )
  /** Active, passive, aura. */
  static readonly creaturSkillTag = from(1, 'img_jineng_zhudong', 'img_jineng_beidong', 'img_jineng_guanghuan')
  static readonly activeGuBaoTag = from(1, 'dk_shenqi_bq1', 'dk_shenqi_bq2', 'dk_shenqi_bq3')

  // Titles, affixes, ranks

  static readonly headTitleBgQlty = from(
    0,
    'dk_common_chenghao0',
    'dk_common_chenghao1',
    'dk_common_chenghao2',
    'dk_common_chenghao3',
    'dk_common_chenghao4',
    'dk_common_chenghao5',
    'dk_common_chenghao6',
  )
  /** Back of an affix. */
  static readonly citiaoquality = qualities(
    'dk_yibao_ctbai',
    'dk_yibao_ctlv',
    'dk_yibao_ctlan',
    'dk_yibao_ctzhi',
    'dk_yibao_cthuang',
    'dk_yibao_cthong',
  )
  static readonly rankIcon = from(1, 'icon_common_diyi', 'icon_common_dier', 'icon_common_disan')

  // Colours of texts by quality. "Heidi" is for dark backs, "Baidi" for light and "Lvdi" for green ones.

  static readonly colors = qualities('#E2E0D6', '#A5FF85', '#85E4FF', '#FF85E7', '#FFF36B', '#FF8585')
  static readonly qualityColorHeidi = qualities('#d5d5d5', '#63dc4f', '#60c3fb', '#ae88fe', '#ffd161', '#ff5454')
  static readonly qualityColorHeidi2 = qualities('#a3a3a3', '#2eac19', '#22aad6', '#cd56eb', '#db9a29', '#e83636')
  /** Here 5 is red and 6 is gold. */
  static readonly qualityColorHeidi3 = qualities('#f1fcff', '#b5ff94', '#94e0FF', '#c494ff', '#ff7474', '#ffd270')
  static readonly qualityColorBaidi = qualities('#685e4d', '#409a43', '#4d7ba3', '#926bb9', '#c2814b', '#d95557')
  static readonly qualityColorLvdi = qualities('#685e4d', '#289a00', '#22aad6', '#cd56eb', '#ba6c0f', '#d52d2d')
  static readonly qualityColor = qualities('#685e4d', '#629b19', '#378aca', '#b150c9', '#b87b11', '#c24f4F')
  static readonly citiaocolor = qualities('#e3e3e3', '#d4ff80', '#b5f4ff', '#f7d7ff', '#fff25f', '#ffc0c0')
  static readonly citiaooutline = qualities('#a76729', '#429245', '#4a7490', '#964cc1', '#a76729', '#b24444')
  static readonly citiaocolor3 = qualities('#d5d5d5', '#63dc4f', '#60c3fb', '#e88ffe', '#ffd161', '#ff5454')
  static readonly citiaocolor4 = qualities('#eaeaea', '#d6ffd7', '#ffffff', '#f8d4ff', '#fff7b8', '#ffdbdb')
  static readonly headTitleTxtQlty = from(0, ...Array<string>(7).fill('#ffffff'))
  static readonly headTitleTxtOlQlty = from(
    0,
    '#6e6e6e',
    '#74858e',
    '#679149',
    '#3c84aa',
    '#8868c9',
    '#bc7240',
    '#c54646',
  )
  static readonly creaturTagColor = qualities('#eaf9fe', '#eefeea', '#b7edfe', '#ecdbff', '#f7e8a9', '#fff6f6')
  static readonly creaturTagOutLine = qualities('#6f8088', '#5e834a', '#2e70a5', '#744ba6', '#b36a19', '#c43333')
  static readonly activeGuBaoTagColor = from(1, '#f3ffef', '#ffece8', '#f9ecff')
  static readonly activeGuBaoTagColorOutline = from(1, '#49723d', '#b43d3c', '#7a48a9')
}
