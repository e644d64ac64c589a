import type { Motif } from './paint/emblems.ts'
import { motifs } from './paint/motifs.ts'

/** Which thing an item's picture shows, by the characters and words of its name: the last that fits counts. */
const table = `
sword 剑 jian  blade 刀 斧 钩 戚 dao  spear 枪 矛 戟 槊 qiang  bow 弓 箭 弩 gong  fan 扇 shan  staff 杖 棒 笔 尺 鞭 zhang
armor 甲 衣 袍 铠 衫 战袍 kai  crown 冠 盔 帽 簪 guan  boots 靴 履 鞋 xue  ring 戒 环 镯 jie  hoop 圈  jade 玉 佩 璧 珏 琮 yu
pill 丹 丸 dan  gourd 葫 芦 hulu  bottle 瓶 露 液 药 浆 ping  scroll 卷 轴 图 画 诏 juan  book 书 经 典 录 谱 册 诀 shu
ticket 券 票 帖 契 quan  charm 符 咒 箓 fu  coins 币 钱 铜 bi tongbi  ingot 元宝 锭 金 yuanbao  gem 钻 宝石 baoshi
crystal 晶 jing  shard 片 屑 碎 suipian  herb 草 叶 苗 藤 木 枝 cao  flower 花 莲 兰 hua  fruit 果 桃 参 枣 guo  feather 羽 翎 yumao
egg 蛋 卵 胎 danluan  chest 箱 匣 盒 奁 xiang baoxiang  bag 袋 包 囊 dai libao  bell 钟 铃 zhong  mirror 镜 jing4
cauldron 鼎 炉 釜 ding  lamp 灯 烛 deng  flame 火 焰 炎 huo  drop 水 血 滴 泪 泉 shui  stone 石 矿 土 壤 砂 岩 shi
key 钥 匙 yaoshi  token 令 牌 印 玺 章 ling  drum 鼓 gu  cup 杯 酒 茶 爵 jiu  silk 丝 布 绸 绫 帛 绳 si  bone 骨 角 牙 gu2
dish 食 饭 糕 肉 饼 粥 shi2  orb 珠 球 魂 魄 灵 zhu hun  cloud 云 气 尘 烟 雾 yun  hourglass 漏  zither 琴 瑟
banner 旗 幡  shield 盾  pagoda 塔  boat 船 舟  letter 信 函
`

const things = new Map<string, Motif>()
const isMotif = (name: string): name is keyof typeof motifs => name in motifs
for (const [thing = '', ...words] of table
  .trim()
  .split(/\s{2,}|\n/)
  .map(line => line.split(' '))) {
  if (isMotif(thing)) for (const word of [thing, ...words]) things.set(word, thing)
}

/** The thing that a name speaks of; the end of a name tells what something is, its beginning which one. */
export function thingOf(name: string): Motif | undefined {
  const parts = name.toLowerCase().split(/[_\d]+/)
  for (let i = parts.length; i-- > 0; ) {
    const part = parts[i] ?? ''
    const found = things.get(part)
    if (found) return found
    for (const character of [...part].reverse()) {
      const shown = character > '\u2e80' ? things.get(character) : undefined
      if (shown) return shown
    }
  }
  return undefined
}
