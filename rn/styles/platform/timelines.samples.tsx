/*
 * Renders a titled timeline with a footer for older entries, combining two style sets in one
 * example; it exports a single sample, not an array.
 */
import { View } from 'react-native'
import type { Samples } from '@/components/sample/Samples'
import bullet from '@/resource/feed/ground/bullet.png'
import right from '@/resource/kit/icon/right.png'
import medal from '@/resource/kit/member/medal.png'
import { TimelineListStyles as List } from '@/styles/platform/TimelineListStyles'
import { TimelineSectionStyles as Section } from '@/styles/platform/TimelineSectionStyles'

/**
 * The time is the key, so two entries of one timeline must not share it. The last entry loses its
 * bottom margin: index 2 of three, or index 0 when there is just one. With no entries the title
 * and the footer still appear. Leaving out the third value of an entry means no arrow. The
 * negative side margin lets the white ground reach 16 beyond the parent on both sides.
 */
const timeline = (title: string, entries: [time: string, text: string, leadsOn?: boolean][]) => (
  <View style={{ marginHorizontal: -16, paddingTop: 16, backgroundColor: '#FFFFFF' }}>
    <Section.TimelineContainer>
      <Section.TitleContainer>
        <Section.TitleIcon source={medal} />
        <Section.TitleText>{title}</Section.TitleText>
      </Section.TitleContainer>
      <List.Container>
        {entries.map(([time, text, leadsOn], index) => (
          <List.ItemView key={time} last={index === entries.length - 1}>
            <List.DotIcon source={bullet} />
            <List.ItemTime>{time}</List.ItemTime>
            <View style={{ flexDirection: 'row' }}>
              <List.ItemText>{text}</List.ItemText>
              {leadsOn ? <List.ArrowIcon source={right} tintColor="#AFB1BC" /> : null}
            </View>
          </List.ItemView>
        ))}
      </List.Container>
      <Section.BottomMore>
        <Section.MoreText>查看更早的经历</Section.MoreText>
      </Section.BottomMore>
    </Section.TimelineContainer>
  </View>
)

const samples: Samples = {
  name: 'TimelineListStyles',
  alsoCalled: ['TimelineSectionStyles'],
  states: {
    平常: timeline('林晚的职场大事', [
      ['2026 年 11 月', '升任产品总监', true],
      ['2025 年 3 月', '在行业大会上分享了团队做跨境支付的三年，现场有四百多位同行', true],
      ['2022 年 7 月', '加入云栈科技'],
    ]),
    一条: timeline('近期动态', [['昨天', '获得了 3 位同事的认可']]),
  },
}
export default samples
