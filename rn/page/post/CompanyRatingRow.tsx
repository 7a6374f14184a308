/*
 * Draws one row from a post's company review: the company's name if there is one, a label and the
 * stars. The total is divided by ten for the stars, so 45 becomes a score of 4.5. A missing total
 * or one of 0 draws nothing.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { StarScore } from '@/components/layout/StarScore'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import type { PostBlock } from '@/page/record/feed/PostBlock'

interface Props {
  data?: PostBlock['company_review_detail']
  style?: StyleProp<ViewStyle>
}

const { Row, Name, Words } = makeParts((tokens, isDark) => {
  // Name and label share this colour, so the row reads as one text in both themes.
  const color = isDark ? tokens['common-secondary'] : '#6e727a'
  return {
    Row: view({ flexDirection: 'row', alignItems: 'center', marginTop: 10 }),
    Name: text({ maxWidth: 90, fontSize: 12, color }),
    Words: text({ marginRight: 4, fontSize: 12, color }),
  }
})

const closeStar = { marginRight: 2 }

/** How many stars the author of a post gives to a company. */
export const CompanyRatingRow = ({ data: { company_name, total } = {}, style }: Props) =>
  total ? (
    <Row style={style}>
      {company_name ? <Name numberOfLines={1}>{company_name}</Name> : null}
      <Words>{company_name ? ' · 打分' : '打分'}</Words>
      <StarScore score={total / 10} starStyle={closeStar} />
    </Row>
  ) : null
