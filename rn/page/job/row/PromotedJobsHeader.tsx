/*
 * Draws the head of a job list from the company, name and avatar in the route. The title is
 * shortened by counting characters before it is laid out, while the line about the person is cut
 * by the layout. A missing company or name becomes an empty text.
 */
import { Avatar } from '@/components/avatar/Avatar'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { TitleBanner } from '@/page/job/piece/TitleBanner'
import { PromotionHeaderStyles } from '@/styles/job/PromotionHeaderStyles'

const route = record({ company: text, name: text, avatar: text })

const {
  HeaderWrapper,
  ContentWrapper,
  PageTitleText,
  SubTitle1Text,
  PromotionPersionView,
  PromotionPersionInfo,
  ListFilterContainer,
} = PromotionHeaderStyles

const lineLength = 9
const mostOfName = 14

/** Two lines at most. */
export function promotedJobsTitle(company: string) {
  // The three characters of 的职位 count too. A company of 14 gives 17, which is below 18, and stays
  // whole; one of 15 gives 18 and is cut to its first 14 and the dots.
  const title = `${company}的职位`
  return title.length < 2 * lineLength ? title : `${company.slice(0, mostOfName)}...的职位`
}

/** The head of a company's jobs that one of its people spreads, over the filter of the list. */
export function PromotedJobsHeader() {
  const { company = '', name = '', avatar } = useRoute(route)
  return (
    <HeaderWrapper>
      <TitleBanner />
      <ContentWrapper>
        <PageTitleText accessibilityRole="header">{promotedJobsTitle(company)}</PageTitleText>
        <SubTitle1Text>可通过认证员工投递，提升通过率哦</SubTitle1Text>
        <PromotionPersionView>
          <Avatar uri={avatar} size={20} shape="round" />
          <PromotionPersionInfo numberOfLines={1}>{`来自${name}的推广`}</PromotionPersionInfo>
        </PromotionPersionView>
      </ContentWrapper>
      <ListFilterContainer />
    </HeaderWrapper>
  )
}
