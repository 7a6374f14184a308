/*
 * Draws the labels of an article as a row of pills that wraps, and hands the pressed one to
 * onGive. It keeps no state of its own: whether a pill looks selected comes from the label's me,
 * so a press shows only once the parent passes changed labels. A missing or empty list draws
 * nothing, not even the row's padding.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import type { ArticleLabel } from '@/page/content/article/ArticleFeed'

interface Props {
  labels?: readonly ArticleLabel[]
  /**
   * Gets the label as it was drawn, so its me and num are those from before the press.
   */
  onGive: (label: ArticleLabel) => void
}

const { Row, Tag, Words } = makeParts(tokens => ({
  Row: view({ flexDirection: 'row', flexWrap: 'wrap', gap: 8, paddingHorizontal: 16, paddingBottom: 16 }),
  Tag: touchable(
    {
      maxWidth: '100%',
      paddingHorizontal: 14,
      paddingVertical: 7,
      borderRadius: 16,
      backgroundColor: tokens['tag-gray-bg'],
    },
    { mine: { backgroundColor: tokens['tag-selected-bg'] } },
  ),
  Words: text({ fontSize: 13, color: tokens['common-secondary'] }, { mine: { color: tokens['common-blue'] } }),
}))

/** What readers find the article to be. A tap agrees. */
export const ArticleTags = ({ labels = [], onGive }: Props) =>
  labels.length > 0 ? (
    <Row>
      {labels.map(given => {
        // A count of 0 is not shown: 好文 with 3 reads "好文 3", with 0 only "好文", as trim takes the
        // space left over. The label is also the key, so no two in a list may be the same.
        const { label, num = 0, me } = given
        const mine = Boolean(me)
        return (
          <Tag key={label} mine={mine} accessibilityState={{ selected: mine }} onPress={() => onGive(given)}>
            <Words mine={mine} numberOfLines={1}>
              {`${label} ${num || ''}`.trim()}
            </Words>
          </Tag>
        )
      })}
    </Row>
  ) : null
