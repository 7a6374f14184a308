/*
 * Draws the two lines above a list of promoted jobs. isPromoter alone chooses the wording of both:
 * the promoter reads of a list of their own, and recommendUser isn't used; others read the name
 * before 正在招聘. With an empty name, 正在招聘 stands alone.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { determineIosFontWeight500 } from '@/components/scale/design750'

interface Props {
  /** Who spreads the jobs. */
  recommendUser: string
  /** That is the member who looks at them. */
  isPromoter: boolean
}

const { Words, Title, Subtitle } = makeParts((tokens, isDark) => ({
  Words: view({}),
  Title: text({
    fontSize: 21,
    fontWeight: determineIosFontWeight500(),
    lineHeight: 30,
    color: isDark ? tokens['common-primary'] : '#15161F',
  }),
  Subtitle: text({ fontSize: 14, lineHeight: 20, color: isDark ? tokens['common-secondary'] : '#3d3d3d' }),
}))

export const PromotionListHeader = ({ recommendUser, isPromoter }: Props) => (
  <Words>
    <Title accessibilityRole="header">{isPromoter ? '推广列表' : `${recommendUser}正在招聘`}</Title>
    <Subtitle>{isPromoter ? '你正在推广的职位' : '点击「感兴趣」直接投递'}</Subtitle>
  </Words>
)
