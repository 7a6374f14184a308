/*
 * Shows stories of members in a carousel whose cards snap into place. The kind of membership comes
 * from the prop or from the card chosen in the payment context, `useMemberTalk` gives the stories
 * for it, and each becomes a `StoryCard`. Another choice in the context therefore changes the
 * stories too, unless the prop fixes the kind.
 */
import { Avatar } from '@/components/avatar/Avatar'
import { SnapCarousel } from '@/components/carousel/SnapCarousel'
import { HigVipNameAfterIcon } from '@/components/member/HigVipNameAfterIcon'
import { PositionVerifiedMark } from '@/components/member/PositionVerifiedMark'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { scaleSize } from '@/components/scale/design750'
import { useIOSPay } from '@/page/member/ios/PayIOSContext'
import { SectionCard } from '@/page/member/pay/part/SectionCard'
import { type MemberStory, useMemberTalk } from '@/page/member/upsell/memberTalk'
import { memberColor } from '@/styles/member/memberColor'

interface Props {
  /** Without it: the kind of the card in front. */
  cur_mem_id?: number
}

/**
 * `Company` may shrink but `Position` may not, so a long company name is cut first; the limit of
 * 60% keeps a long position from taking the whole line. In the line above, `Name` gives way in the
 * same manner.
 */
const { Card, Who, Words, Line, Name, Tag, Company, Position, Story } = makeParts((tokens, isDark) => ({
  Card: view({
    flex: 1,
    minHeight: 132,
    padding: 12,
    borderRadius: 8,
    backgroundColor: isDark ? tokens['bg-page'] : '#FEF7EE',
  }),
  Who: view({ flexDirection: 'row', alignItems: 'center', gap: 10 }),
  Words: view({ flex: 1, gap: 2 }),
  Line: view({ flexDirection: 'row', alignItems: 'center' }),
  Name: text({ flexShrink: 1, fontSize: 15, lineHeight: 21, fontWeight: '600', color: tokens['common-primary'] }),
  Tag: text({
    marginLeft: 6,
    paddingHorizontal: 6,
    borderRadius: 4,
    overflow: 'hidden',
    fontSize: 11,
    lineHeight: 17,
    color: memberColor.gold,
    backgroundColor: memberColor.cream,
  }),
  Company: text({ flexShrink: 1, marginRight: 6, fontSize: 12, lineHeight: 17, color: tokens['common-secondary'] }),
  Position: text({ flexShrink: 0, maxWidth: '60%', fontSize: 12, lineHeight: 17, color: tokens['common-secondary'] }),
  Story: text({ marginTop: 10, fontSize: 13, lineHeight: 20, color: tokens['common-primary'] }),
}))

const StoryCard = ({ story }: { story: MemberStory }) => {
  // The story comes in pieces, which are joined without anything between them. Without pieces the
  // text is empty and the card still stands.
  const { avatar, realname, mem_id, tag, company, position, judge, content_android = [] } = story
  return (
    <Card>
      <Who>
        <Avatar uri={avatar} size="m" />
        <Words>
          <Line>
            <Name numberOfLines={1}>{realname}</Name>
            <HigVipNameAfterIcon card={{ mem_id, mem_st: 1 }} />
            {tag ? <Tag numberOfLines={1}>{tag}</Tag> : null}
          </Line>
          <Line>
            {company ? <Company numberOfLines={1}>{company}</Company> : null}
            <Position numberOfLines={1}>{position}</Position>
            <PositionVerifiedMark isPositionJudge={Boolean(judge)} />
          </Line>
        </Words>
      </Who>
      <Story numberOfLines={4}>{content_android.map(({ text }) => text).join('')}</Story>
    </Card>
  )
}

/**
 * Defined outside the component, this and `keyOf` stay the same functions from render to render.
 */
const renderStory = (story: MemberStory) => <StoryCard story={story} />
/**
 * Two stories may bear the same name, so the place goes in front to keep their keys apart.
 */
const keyOf = ({ realname }: MemberStory, place: number) => `${place} ${realname}`

/** What members have made of a membership. */
export function MemberTalkCarousel({ cur_mem_id }: Props) {
  const { ios_select_mem_info } = useIOSPay()
  // With `||` a kind of 0 counts as not given: 0 from the prop and 8 from the chosen card ask for
  // the stories of 8. When neither has a kind, 0 is asked for.
  const stories = useMemberTalk(cur_mem_id || ios_select_mem_info?.mem_id || 0)
  // Leaves out the whole section, title included, as long as there are no stories.
  if (stories.length === 0) return null
  return (
    <SectionCard title="会员成功案例" no_padding main_style={{ paddingBottom: 16 }}>
      <SnapCarousel
        data={stories}
        keyExtractor={keyOf}
        renderItem={renderStory}
        itemWidth={scaleSize(580)}
        inset={scaleSize(40)}
        style={{ marginTop: 12, marginHorizontal: -16 }}
      />
    </SectionCard>
  )
}
