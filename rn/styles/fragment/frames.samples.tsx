/*
 * Lists samples of what stands around content: switches, backgrounds, panels, a button, an icon
 * and two text helpers. Most states are fixed elements, but Drafts keeps state so that a switch
 * can be tried by hand, and OfType puts another request into the page context because
 * RouteTypeSwitch takes no type as a prop. The text for the bullet sample is split once, when the
 * module loads.
 */
import { type PropsWithChildren, useState } from 'react'
import { TextInput, View } from 'react-native'
import { Button } from '@/components/button/Button'
import { makeParts } from '@/components/parts/makeParts'
import { part, text, view } from '@/components/parts/Part'
import { onStage } from '@/components/sample/onStage'
import { people } from '@/components/sample/people'
import type { Samples } from '@/components/sample/Samples'
import { toast } from '@/core/message/toast'
import { PageContext, usePageContext } from '@/core/page/PageContext'
import { DoneButton } from '@/styles/fragment/DoneButton'
import { GatedMemberLevelIcon } from '@/styles/fragment/GatedMemberLevelIcon'
import { jobWindowSizes } from '@/styles/fragment/jobWindowSizes'
import { MatchSwitch } from '@/styles/fragment/MatchSwitch'
import { PageBackground } from '@/styles/fragment/PageBackground'
import { RouteTypeSwitch } from '@/styles/fragment/RouteTypeSwitch'
import { renderBracketEmphasis } from '@/styles/fragment/renderBracketEmphasis'
import { splitParagraphsAndBullets } from '@/styles/fragment/splitParagraphsAndBullets'

/**
 * Sky is as high as the panel and the space below it together. On a window 375 wide that is 217 +
 * 75 = 292, and on one 750 wide 434 + 150 = 584. Panel stands at the top of Sky, so what remains
 * under it is exactly jobWindowSizes.bottom. Both heights must come from the same sizes for this
 * to hold.
 */
const { Words, DarkWords, Line, Bullets, Input, Pane, Sky, Panel } = makeParts(tokens => ({
  Words: text({ fontSize: 14, lineHeight: 22, color: tokens['common-primary'] }),
  DarkWords: text({ padding: 16, fontSize: 14, lineHeight: 22, color: '#15161F' }),
  Line: view({ flexDirection: 'row', alignItems: 'center', gap: 6 }),
  Bullets: view({ marginTop: 4, paddingLeft: 8 }),
  Input: part(TextInput, {
    height: 40,
    paddingHorizontal: 12,
    borderRadius: 8,
    fontSize: 14,
    color: tokens['common-primary'],
    backgroundColor: tokens['tag-gray-bg'],
  }),
  Pane: view({ height: 64, marginTop: 8 }),
  Sky: view({ height: jobWindowSizes.height + jobWindowSizes.bottom, backgroundColor: tokens['common-blue-bg'] }),
  Panel: view({
    height: jobWindowSizes.height,
    alignItems: 'center',
    justifyContent: 'center',
    marginHorizontal: 16,
    borderRadius: 12,
    backgroundColor: tokens['bg-card'],
  }),
}))

/**
 * The state only says which input is shown. What is typed lives in the inputs themselves, and it
 * outlasts the change because MatchSwitch hides a child instead of taking it away. True shows the
 * first input and false the second.
 */
function Drafts() {
  const [isFirst, setFirst] = useState(true)
  return (
    <View>
      <Button type="button_s_exact_gray_round" onClick={() => setFirst(!isFirst)}>
        {isFirst ? '换到工作经历' : '换到自我介绍'}
      </Button>
      <Pane>
        <MatchSwitch match={isFirst}>
          <Input placeholder="自我介绍，换走再回来还在" placeholderTextColor="#8A8D99" />
          <Input placeholder="工作经历" placeholderTextColor="#8A8D99" />
        </MatchSwitch>
      </Pane>
    </View>
  )
}

/**
 * Replaces the request and keeps the rest of the surrounding context, such as the theme, which
 * would be gone if only req were given.
 */
const OfType = ({ type, children }: PropsWithChildren<{ type?: string }>) => {
  const context = usePageContext()
  return <PageContext value={{ ...context, req: { component: 'KitPage', type } }}>{children}</PageContext>
}
const Seekers = () => <Words>求职者看到的页面</Words>
const Recruiters = () => <Words>招聘者看到的页面</Words>
/**
 * The two states get the same pair of pages and differ only in the type of the request.
 */
const byType = (type?: string) => (
  <OfType type={type}>
    <RouteTypeSwitch First={Seekers} Second={Recruiters} />
  </OfType>
)

/**
 * The first line has no mark and becomes the one paragraph. The other three begin with three
 * different marks and become bullets without them. The last has no space after its mark, which is
 * allowed.
 */
const { paragraphs, bullets } = splitParagraphsAndBullets(
  '我们在找一位愿意长期做产品的同事。\n• 负责职位搜索的体验\n· 和算法同事一起改进推荐\n・每季度做一次用户访谈',
)

/**
 * The paragraphs and bullets are their own keys, so no two in the same list may be equal. The mark
 * was cut off in splitting, so the sample writes one and the same • before each bullet. In the
 * sample of renderBracketEmphasis the text falls into three runs, and only the middle one is
 * strong, with its brackets. The disabled DoneButton has no onPress.
 */
const samples: Samples[] = [
  { name: 'MatchSwitch', states: { 两个草稿: <Drafts /> } },
  { name: 'RouteTypeSwitch', states: { 没有类型: byType(), 类型二: byType('2') } },
  {
    name: 'PageBackground',
    states: {
      平常: onStage(
        <PageBackground>
          <DarkWords>内容从状态栏下面开始</DarkWords>
        </PageBackground>,
        120,
      ),
      有图片: onStage(
        <PageBackground bgImage="/api/pictures/post/51001/2.svg">
          <DarkWords>图片铺满整页</DarkWords>
        </PageBackground>,
        160,
      ),
      自己的颜色: onStage(
        <PageBackground backgroundColor="#FCEBCB">
          <DarkWords>会员页的底色</DarkWords>
        </PageBackground>,
        120,
      ),
    },
  },
  {
    name: 'jobWindowSizes',
    states: {
      随屏幕变大的面板: onStage(
        <Sky>
          <Panel>
            <Words>你想找什么样的工作？</Words>
          </Panel>
        </Sky>,
      ),
    },
  },
  {
    name: 'DoneButton',
    inline: true,
    states: { 可以点: <DoneButton onPress={() => toast('完成')} />, 还不能点: <DoneButton disabled /> },
  },
  {
    name: 'GatedMemberLevelIcon',
    states: {
      名字之后: (
        <Line>
          <Words>{people.vip.name}</Words>
          <GatedMemberLevelIcon vipInfo={{ level: 4, status: 1 }} />
        </Line>
      ),
    },
  },
  {
    name: 'splitParagraphsAndBullets',
    states: {
      职位描述: (
        <View>
          {paragraphs.map(paragraph => (
            <Words key={paragraph}>{paragraph}</Words>
          ))}
          <Bullets>
            {bullets.map(bullet => (
              <Words key={bullet}>{`• ${bullet}`}</Words>
            ))}
          </Bullets>
        </View>
      ),
    },
  },
  {
    name: 'renderBracketEmphasis',
    states: {
      括号里加粗: <Words>{renderBracketEmphasis('面试分两轮，【第二轮需要到杭州】，路费由公司承担。')}</Words>,
    },
  },
]
export default samples
