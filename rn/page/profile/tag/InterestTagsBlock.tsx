/*
 * Shows interests under a heading as small wrapping tags, and draws nothing for an empty or absent
 * list. A tag whose score is exactly 50 gets a blue ground instead of the grey one.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'

interface InterestTag {
  id: number | string
  tag_name: string
  /**
   * It may come as text and is made a number before it is compared: '50' and 50 both mark the tag,
   * while a missing score becomes NaN and marks nothing.
   */
  score?: number | string
}

/** Of what both like. */
const highlighted = 50

const { Title, Row, Tag, Words } = makeParts((tokens, isDark) => ({
  Title: text({ fontSize: 14, fontWeight: '600', color: tokens['common-primary'] }),
  Row: view({ flexDirection: 'row', flexWrap: 'wrap' }),
  Tag: view(
    {
      justifyContent: 'center',
      height: 20,
      marginTop: 8,
      marginRight: 8,
      paddingHorizontal: 6,
      borderRadius: 4,
      backgroundColor: tokens['tag-gray-bg'],
    },
    { isShared: { backgroundColor: isDark ? tokens['common-blue-bg'] : '#E7F4FF' } },
  ),
  Words: text({ fontSize: 12, color: tokens['common-secondary'] }),
}))

export const InterestTagsBlock = ({ data = [] }: { data?: readonly InterestTag[] }) =>
  data.length > 0 ? (
    <>
      <Title>我喜欢</Title>
      <Row>
        {data.map(({ id, tag_name, score }) => (
          <Tag key={id} isShared={Number(score) === highlighted}>
            <Words numberOfLines={1}>{tag_name}</Words>
          </Tag>
        ))}
      </Row>
    </>
  ) : null
