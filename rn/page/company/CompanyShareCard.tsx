import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'

interface ShareTags {
  /** Two levels of one thing, such as a trade. */
  firstLevel?: string
  secondLevel?: string
  others?: readonly (string | undefined)[]
}

interface CompanyShareCardProps extends ShareTags {
  /** "company", or anything else for a live stream. */
  type: string
  /** Who is recommended. */
  name: string
  /** Above a company. */
  tip?: string
}

const { Card, Tip, Title, Words, Tags, TagBox, Tag } = makeParts(tokens => ({
  Card: view({ alignItems: 'center', padding: 20, borderRadius: 12, backgroundColor: tokens['bg-card'] }),
  Tip: text(
    { fontSize: 13, lineHeight: 18, textAlign: 'center', color: tokens['common-secondary'] },
    { live: { marginTop: 12 } },
  ),
  Title: view({ flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 8 }),
  Words: text({ flexShrink: 1, fontSize: 18, fontWeight: 'bold', lineHeight: 26, color: tokens['common-primary'] }),
  Tags: view({ flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 8, marginTop: 14 }),
  TagBox: view({ paddingHorizontal: 10, paddingVertical: 4, borderRadius: 4, backgroundColor: tokens['tag-gray-bg'] }),
  Tag: text({ fontSize: 12, lineHeight: 17, color: tokens['common-secondary'] }),
}))

/** Two levels make one tag. One that says no more than the other is left out. */
export function shareTags({ firstLevel = '', secondLevel = '', others = [] }: ShareTags) {
  const both = secondLevel === firstLevel ? secondLevel : `${firstLevel}${secondLevel}`
  const pair = secondLevel === '全部' ? firstLevel : both
  return [...new Set([secondLevel && pair, ...others])].filter(Boolean) as string[]
}

/** Recommends a company to others, or invites them to its live stream. */
export function CompanyShareCard({ type, name, tip, ...levels }: CompanyShareCardProps) {
  const { tokens } = useTheme()
  const isCompany = type === 'company'
  const sign = <IconPicture kind="like" size={16} color={tokens['common-blue']} />
  return (
    <Card>
      <Tip live={!isCompany}>{isCompany ? tip : '邀您共赴直播间'}</Tip>
      <Title>
        {sign}
        <Words numberOfLines={1}>{`为您推荐 ${name}`}</Words>
        {sign}
      </Title>
      <Tags>
        {shareTags(levels).map(tag => (
          <TagBox key={tag}>
            <Tag>{tag}</Tag>
          </TagBox>
        ))}
      </Tags>
    </Card>
  )
}
