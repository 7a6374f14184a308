/*
 * Turns a few facts about a person into a wrapping row of small tags. Presence gets a green tag
 * with a dot, and the other facts go through one helper that colours them blue when the viewer
 * shares them. A fact that is missing or empty leaves no tag, so the row may end up empty.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'

interface Status {
  /** 1 while the person is here. */
  active?: number | string
  city?: string
  school_name?: string
  /** It is the viewer's school too. */
  is_ht?: unknown
  /** What both share, the closest first. */
  common?: readonly string[] | null
}

const { Row, Tag, Dot, Label } = makeParts((tokens, isDark) => {
  // One green for the dot and the word beside it, so that the two match in either theme.
  const green = isDark ? tokens['common-green'] : '#25a86f'
  return {
    Row: view({ flexDirection: 'row', flexWrap: 'wrap', gap: 4 }),
    Tag: view(
      {
        flexDirection: 'row',
        alignItems: 'center',
        maxWidth: '100%',
        height: 20,
        paddingHorizontal: 6,
        borderRadius: 4,
        backgroundColor: tokens['tag-gray-bg'],
      },
      {
        isShared: { backgroundColor: tokens['common-blue-bg'] },
        isOnline: { backgroundColor: isDark ? '#1d3329' : '#e9f7f0' },
      },
    ),
    Dot: view({ width: 6, height: 6, marginRight: 4, borderRadius: 3, backgroundColor: green }),
    Label: text(
      { flexShrink: 1, fontSize: 12, lineHeight: 20, color: tokens['common-secondary'] },
      { isOnline: { color: green } },
    ),
  }
})

/** Whether a person is here, where they live and what they share with the viewer. */
export function ContactStatusTags({ data: { active, city, school_name, is_ht, common } }: { data: Status }) {
  // Further entries are not shown: of ['a', 'b'] the row gets 'a'. Null and an empty list both
  // give undefined, hence no tag.
  const shared = common?.[0]
  return (
    <Row>
      {Number(active) === 1 ? (
        <Tag isOnline>
          <Dot />
          <Label isOnline>在线</Label>
        </Tag>
      ) : null}
      {city ? plainTag(`在${city}`) : null}
      {school_name ? plainTag(school_name, Boolean(is_ht)) : null}
      {shared ? plainTag(shared, true) : null}
    </Row>
  )
}

/**
 * Text is cut after one line, since the tag has a fixed height of 20.
 */
const plainTag = (words: string, isShared = false) => (
  <Tag isShared={isShared}>
    <Label numberOfLines={1}>{words}</Label>
  </Tag>
)
