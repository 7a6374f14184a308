/*
 * Shows a candidate's tags under a heading, cut to a single row, or one encouraging sentence when
 * there are none. Plain strings and tag records are first brought to one shape, so that the
 * drawing step knows only records.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'

interface CareerTag {
  id: number | string
  tag: string
}

interface Props {
  /** Plain texts too. */
  tags?: readonly (CareerTag | string)[]
  /** 1 for a man. */
  gender?: number
}

/**
 * FirstLine wraps, but is 30 high and hides the rest: a tag takes 8 of margin and 20 of height, so
 * the first row ends at 28 and the tags of a second would start at 36, out of sight.
 */
const { Title, FirstLine, Tag, Words } = makeParts(tokens => ({
  Title: text({ fontSize: 13, fontWeight: '500', color: tokens['common-primary'] }),
  FirstLine: view({ flexDirection: 'row', flexWrap: 'wrap', height: 30, overflow: 'hidden' }),
  Tag: view({
    justifyContent: 'center',
    height: 20,
    marginTop: 8,
    marginRight: 6,
    paddingHorizontal: 6,
    borderRadius: 4,
    backgroundColor: tokens['tag-gray-bg'],
  }),
  Words: text({ fontSize: 12, color: tokens['common-secondary'] }),
}))

/** What a candidate is good at, in one line. */
export function CandidateCareerTags({ tags = [], gender }: Props) {
  // A gender that is missing or anything but 1 gets the female pronoun.
  const who = gender === 1 ? '他' : '她'
  if (tags.length === 0) {
    return <Words style={sentence}>{`候选人还没完善优势亮点，但不妨碍${who}的优秀，找${who}聊聊发现亮点`}</Words>
  }
  return (
    <>
      <Title>职业标签</Title>
      <FirstLine>
        {tags
          .map(tag => (typeof tag === 'string' ? { id: tag, tag } : tag))
          .map(({ id, tag }) => (
            <Tag key={id}>
              <Words numberOfLines={1}>{tag}</Words>
            </Tag>
          ))}
      </FirstLine>
    </>
  )
}

const sentence = { fontSize: 13 }
