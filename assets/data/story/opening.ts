/*
 * Tells a new player's first scenes, which `mainStory` puts before those of the chapters. Their
 * ids are fixed, 1, 1001 and 1101, and each scene leads to the id of the next; the last leads to
 * 1501, the closing of the first chapter.
 */
import { PlotTrigger, PlotType } from '#managers/plot/kinds.ts'
import { card, choose, left, narrate, player, right, type Scene } from './script.ts'

const jingwei = left('精卫', 'Hero_jingwei')
const houyi = left('后羿', 'Hero_houyi')
/**
 * Here `kuafu` and `nvjiao` speak from the right, opposite `jingwei`; in companions.ts all three
 * are on the left.
 */
const kuafu = right('夸父', 'Hero_kuafu')
const nvjiao = right('女娇', 'Hero_nvjiao')
/**
 * Without a figure the right side is left empty, and whoever stood there disappears.
 */
const voice = right('？？？')
const jiuying = right('九婴', 'jiuying', 1.6)
const yayu = right('猰貐', 'yayu', 1.6)

const QUAKE = { shake: [600, 10] }

/**
 * Its rows are 1 to 11. Skipping from the first nine gets as far as 9, just before the battle;
 * from the battle, only to 10, just before the naming.
 */
const prologue: Scene = {
  id: 1,
  name: '序章',
  when: [PlotTrigger.AT_ONCE],
  ground: 'nanshan',
  steps: [
    narrate('story_peace', '上古之时，天道将山海间的异兽一一绘入长卷。从此四海安宁，已有千年。'),
    narrate('story_breach', '直到那一夜，不周山下涌出黑雾。长卷崩裂，万兽脱困而出。'),
    narrate('story_suns', '次日清晨，十个太阳一齐升上了天空。'),
    card('醒醒……快醒醒！'),
    { Types: PlotType.EYES_OPEN, playTime: 2000 },
    jingwei('可算醒了！你跟着半幅画卷从天上掉下来，险些砸中我的石子堆。'),
    voice('把画卷——交出来！', QUAKE),
    jiuying('毁了这最后半幅，天底下就再没有什么关得住我们了！'),
    houyi('退到我身后。画卷既然认你为主，我的弓便听你号令。'),
    { Types: PlotType.OPENING_BATTLE },
    // The battle ends with the naming. A player with a name passes this step unseen, and only that saves the scene.
    { Types: PlotType.RENAME, time: PlotTrigger.WINDOW_CLOSED, parameters: ['Rename'] },
  ],
}

const settingOut: Scene = {
  id: 1001,
  name: '十日并出',
  when: [PlotTrigger.AT_ONCE],
  ground: 'jiaotu',
  steps: [
    card('第一章　十日并出'),
    houyi('{name}，画卷已记下你的名字。每降伏一头异兽，它便能补回一分。'),
    houyi('我先往汤谷去，盯住天上那十只金乌。这一路，就由他们三个陪你。'),
    kuafu('俺是夸父！追了半辈子太阳，如今一下来了十个，倒不知该追哪个了。'),
    nvjiao('涂山女娇。再凶的异兽，也逃不过我的狐火。'),
    jingwei('受了伤就找我精卫！听，前面村子里有哭声，怕是异兽已经进村了。'),
    choose(
      ['救人要紧，我们快走！', kuafu('痛快！俺走最前头，有刀有爪都冲俺来。')],
      ['我……真的做得到吗？', nvjiao('方才那一战，你不是做得很好么？别怕，有我们在。')],
    ),
    player('好。就从这座村子开始，把山海补回来。'),
  ],
}

const firstBoss: Scene = {
  id: 1101,
  name: '猰貐',
  when: [PlotTrigger.WAVE, 101, 2],
  steps: [
    yayu('好香的生人气……在画里饿了一千年，今天总算能吃个饱！', QUAKE),
    jingwei('是猰貐！{name}，多攒几张相连的技能卡，给它来一下狠的！'),
  ],
}

/** From a new player's first moment to the boss of the first checkpoint. */
export const opening: readonly Scene[] = [prologue, settingOut, firstBoss]
