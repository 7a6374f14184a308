/*
 * Draws a tag and a title in one row, or nothing when either is missing. A trailing count of
 * positions is cut off the title and set in a text of its own, so the title can be shortened while
 * the count remains.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { showcaseTags } from '@/page/person/showcase/showcaseKinds'
import type { ShowcaseSummary } from '@/page/record/person/showcaseSummary'

interface Props {
  showcase?: ShowcaseSummary
  /** Stands beside an avatar. */
  avatarItem?: boolean
  style?: StyleProp<ViewStyle>
}

const { Row, Tag, Main, Count } = makeParts((tokens, isDark) => {
  // Shared by Main and Count so that both halves read as one line; Main alone adds flexShrink and
  // gives way when space is short.
  const words = { fontSize: 12, lineHeight: 16, color: tokens['common-secondary'] }
  return {
    Row: view({ flexDirection: 'row', alignItems: 'center', marginTop: 4 }, { avatarItem: { marginTop: 8 } }),
    Tag: text({
      marginRight: 4,
      paddingVertical: 1,
      paddingHorizontal: 3,
      borderRadius: 2,
      overflow: 'hidden',
      fontSize: 10,
      lineHeight: 14,
      color: tokens['vip-text'],
      backgroundColor: isDark ? tokens['tag-gray-bg'] : '#FCF8F2',
    }),
    Main: text({ ...words, flexShrink: 1 }),
    Count: text(words),
  }
})

/** One position is no reason to count. */
const countOfJobs = /等(?:[2-9]|[1-9]\d{1,4})个职位$/

/** Whom a member hires or looks for, in one line. How many positions there are stays in sight. */
export function ShowcaseLine({ showcase = {}, avatarItem, style }: Props) {
  // A given tag_text wins over the one for the type, even an empty one, which then hides the row.
  const { showcase_title: title = '', showcase_type = '', tag_text = showcaseTags[showcase_type] } = showcase
  if (!title || !tag_text) return null
  // For a job_card, '工程师等12个职位' splits into '工程师' and '等12个职位'; '等1个职位' does not match and stays
  // in the title.
  const count = showcase_type === 'job_card' ? (countOfJobs.exec(title)?.[0] ?? '') : ''
  return (
    <Row avatarItem={avatarItem} style={style}>
      <Tag>{tag_text}</Tag>
      <Main numberOfLines={1}>{title.slice(0, title.length - count.length)}</Main>
      {count ? <Count>{count}</Count> : null}
    </Row>
  )
}
