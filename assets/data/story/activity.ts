import { FIRST_ACTIVITY_STEP, PlotTrigger } from '#managers/plot/kinds.ts'
import { boss, jingwei, kuafu, nvjiao } from './companions.ts'
import { choose, player, type Scene } from './script.ts'

const WORLD_BOSS_WINDOW = 'ActivityWorldBoss'
const QUAKE = { shake: [600, 14] }

/** World bosses are drawn several times as large as others. */
const WORLD_BOSS_ZOOM = 0.75
const xiangliu = boss('相柳', 'xiangliu', WORLD_BOSS_ZOOM)
const unmasked = boss('相柳真身', 'xiangliuzhen', WORLD_BOSS_ZOOM)

/** The story's activity line: what is told when a player first meets an event. The device keeps his place in it. */
export const activityStory: readonly Scene[] = [
  {
    id: FIRST_ACTIVITY_STEP,
    name: '相柳出泽',
    when: [PlotTrigger.WORLD_BOSS, WORLD_BOSS_WINDOW, 1],
    ground: 'shijieboss',
    steps: [
      xiangliu('九颗脑袋，饿了九座山……你们，先填哪一张嘴？', QUAKE),
      nvjiao('是相柳，共工的旧臣。它爬过的地方都成了毒泽，当年禹三次填土，三次都陷了下去。'),
      kuafu('这大家伙，俺们几个可打不死它！'),
      choose(
        ['那就叫上全天下的道友。', jingwei('对！一人砍它一刀，九颗脑袋也不够砍。')],
        ['打不死，也要打疼它。', kuafu('说得好！它疼一分，泽里的水就退一寸。')],
      ),
      player('选好今天的增益，布好阵——让它记住每一个人的名字。'),
    ],
  },
  {
    name: '相柳真身',
    when: [PlotTrigger.WORLD_BOSS, WORLD_BOSS_WINDOW, 2],
    ground: 'shijieboss2',
    steps: [
      unmasked('砍得好……那几颗脑袋，我早就嫌重了。', QUAKE),
      jingwei('断掉的脑袋化成了黑云！先前那副模样，只是它蜕下来的皮。'),
      nvjiao('一支队伍挡不住它了。{name}，等第一队把它逼退，再让第二队接上。'),
      player('两队轮番上阵，一口气也不给它喘。'),
    ],
  },
]
