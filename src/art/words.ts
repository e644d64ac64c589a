/**
 * What the last word of a picture's name says. Names are written in sounds; pictures that stand for a text show its
 * characters.
 */
const said = `
anquanyanzheng 安全验证  baoji 暴击  bei 备  beidong 被动  bjdk 抗暴  boss 首领  bsjc 暴伤  bsjm 免暴  cakan 查看
chenghao 称号  chuanshuoda 传说  ci 雌  dcsh 一次  dier 二  dier 贰  dierjiesuan 二阶  dihun 地魂  disan 三  diyi 一
diyijieduan 一阶  duijue 对决  fangshou 防守  fantan 反弹  fashumianyi 法术免疫  feng 封  ffct 法穿  fsfy 法防
fszq 法强  fu 负  fuli 福利  fy 防  fyct 穿防  fyjc 防御  gedang 格挡  genghuan 更换  gjjc 攻击  gongfang 攻防
gonggao 公告  gongji 攻  gonghuichengyuan 成员  guaiwujingying 精英  guaiwushouling 首领  guanghuan 光环  gui 鬼
guihua 归画  rushi 入世  hccg 合成成功  hcsb 合成失败  hecheng 合成  hechen 可激活  hsfy 忽防  huo 火  huobao 火爆
jiangli 奖励  jiashi 甲士  jiesuo 解锁  jihuo 激活  jin 金  jingying 精英  jinri 今日  jishi 集市  jubao 举报  jujue 拒绝
kjh 可激活  ksj 可升级  zpz 装配中  lahei 拉黑  lianhua 炼化  lianxiwomen 联系我们  libao 礼包  libaoma 礼包码
licheng 历程  lieshou 猎手  liexixiufu 裂隙修复  liexiyixiufu 裂隙已修复  lilian 历练  linqu 领取  lishi 力士
liuchang 流畅  lujing 获取  lunkong 轮空  mianyi 免疫  mingzhong 命中  mo 魔  mu 木  paihangbang 排行
paihangjianli 排行  poshi 破势  qhfwq 切换区服  qiecuo 切磋  qiehuan 切换  qinchu 清除  qiyu 奇遇  red 增  ren 人
renwu 任务  renyi 任意  renyixiao 任意消  rizhi 日志  ronghe 融合  sanxiao 三消  sb 失败  cg 成功  scsb 首充双倍
scsh 十次  setcaptain 队长  shanbi 闪避  shanchu 删除  shen 神  sheng 胜  shenghun 生魂  shengming 命  shengyin 声音
shenli 胜  shenqin 申请  shezhi 设置  shft 反伤  shibai 败  shijie 世界  shishida 史诗  shjc 增伤  shjm 免伤  shouliao 疗
shousuo 搜索  shoutong 首通  shuaxin 刷新  shushi 术士  shuxingtisheng 属性提升  chuantouveyra 穿透  sjjl 升级奖励
smjc 生命  sui 水  tansuodui 探索队  tcyx 退出游戏  te 特  teshu 特殊  tianhun 天魂  tianjia 添加  tiaozhan 挑战  tj 统计
tongyi 同意  touxiang 头  xingxiang 形  tu 土  tuichudenglu 退出登录  tybjr 同意并进入  tuijian 推荐  unlock 解锁  weicanyu 未参与
weihu 维护  wfct 物穿  wlfy 物防  wszq 物强  wujin 无尽  wulimianyi 物理免疫  xiagu 峡谷  xianshi 显示  xiexia 卸下  xin 新
xinxigongxiang 信息共享  xinxishouji 信息收集  xitong 系统  xixue 吸血  xiyouda 稀有  xlsfz 蓄力释放中
xuanzebuwei 选择部位  yanglian 养炼  yanhuikaixi 宴会开席  yanzhenma 验证码  yao 妖  yaoqing 邀请  yaoshi 药师  yellow 增
yhzx 用户中心  yijiannianya 一键碾压  yilingqu 已领取  yincang 隐藏  yinsizhengce 隐私政策  yizhenwang 已阵亡
yuanhun 元魂  yulan 预览  yzhjp 已转化晶片  yzhsp 已转化碎片  zengjia 提升  zhanbao 战报  zhanli 战  zhensong 赠送
zhu 至尊  zhuangpei 装配  zhuanhua 转化  zhuanshu 专属  zhudong 主动  zhuhun 铸魂  zhuiji 追击  zhuling 注灵  zhi 志
zlzq 治强  jlyl 奖励预览  gbjc 古宝加成  bzjc 布阵加成  xq 详情  qianwang 前往  lingqu 领取  go 前往  djyl 点击预览
chuji 初级  zhongji 中级  gaoji 高级  putong 普通  youliang 优良  xiyou 稀有  shishi 史诗  chuanshuo 传说  shenhua 神话
fan 凡  xian 仙  huxiangkezhi 互克  qiangkezhi 强克  luokezhi 弱克  chenmo 沉默  duizhang 队长  huodong 活动
shoushen 搜神  gubao 古宝  shebing 神兵  shenbing 神兵  yiguoqi 已过期  shenqingzhong 申请中  jingyingguai 精英
soulinguai 首领  xiaoguai 小怪  atk 攻  hp 命  def 防  mdef 法  crit 暴  dodge 闪  hit 中  block 挡
stun 晕  silence 默  shield 盾  burn 灼  poison 毒  root 定
`

/**
 * Two spaces or a line break part the entries, and one space parts a name from its characters.
 * With a single space between two entries, the second would be lost without an error.
 */
const captions = new Map(
  said
    .trim()
    .split(/\s{2,}|\n/)
    .map(pair => pair.split(' ') as [string, string]),
)

/** Colours that end a name say how it looks, not what it says. */
const dyed = /(bai|hui|lv|lan|zi|cheng|huang|hong)$/

/** The characters that belong to the name's last words; empty where the name says nothing. */
export function captionOf(name: string): string {
  // The keys are written in small letters, so the name has to be lowered before the lookup.
  const parts = name.toLowerCase().split('_')
  // Goes from the last part back to the second. The first is never read: "ui_huo" gives 火, but
  // "huo" alone gives nothing.
  for (let i = parts.length; i-- > 1; ) {
    // Numbers at the end only tell variants apart: "gongji2" is looked up as "gongji". A part of
    // digits alone becomes empty, matches no key, and the search moves on to the part before it.
    const word = (parts[i] ?? '').replace(/\d+$/, '')
    // The whole word goes first because some keys end like a colour themselves: "yulan" would be
    // cut to "yu" and lose its 预览. Only then does "huolan" become "huo". One colour is taken off,
    // and digits before it stay, so "huo2lan" finds nothing.
    const found = captions.get(word) ?? captions.get(word.replace(dyed, ''))
    // The hit nearest the end wins: "a_gongji_huo" gives 火, not 攻.
    if (found) return found
  }
  // Names without an underscore end here at once, as do those in which no later part is a key,
  // even after trimming.
  return ''
}
