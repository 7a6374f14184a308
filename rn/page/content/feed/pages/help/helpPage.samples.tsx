/*
 * Shows the head, the numbers and the ask button of the help page by themselves, including long
 * texts, a head without title or intro, and a single number that is 0.
 */
import { Animated } from 'react-native'
import { allOnStage } from '@/components/sample/onStage'
import { type Samples, samplesOf } from '@/components/sample/Samples'
import { AskButton } from '@/page/content/feed/pages/help/AskButton'
import { HelpHead } from '@/page/content/feed/pages/help/HelpHead'
import { HelpStats } from '@/page/content/feed/pages/help/HelpStats'

/**
 * It stays at 0, so each head looks as it does before any scrolling.
 */
const animateScrollY = new Animated.Value(0)
const intro = '有问题的人提问，有办法的人回答。一句也行。'

export default [
  {
    name: 'HelpHead',
    states: allOnStage({
      平常: <HelpHead animateScrollY={animateScrollY} title="年终总结大赛" intro={intro} />,
      长文字: <HelpHead animateScrollY={animateScrollY} title="三十岁以后还要不要回老家发展" intro={intro.repeat(4)} />,
      还没有话题: <HelpHead animateScrollY={animateScrollY} />,
    }),
  },
  samplesOf(HelpStats, {
    平常: {
      stats: [
        { name: '动态', count: 75 },
        { name: '关注', count: 1204 },
        { name: '已解决', count: 86 },
      ],
    },
    一个: { stats: [{ name: '动态', count: 0 }] },
  }),
  samplesOf(AskButton, { 平常: { url: 'vornkelto://postpub' } }, { inline: true }),
] satisfies Samples[]
