/*
 * Draws one entry of the showcase as a card and leads to the list behind it. A tap is reported
 * first and then handed to runShowcaseFillGuide, which either opens the list at once or puts a
 * question before it. The card reads the basic profile data itself, because the guide needs both
 * the data and its mutate.
 */
import { IconPicture } from '@/components/icon/IconPicture'
import { useTheme } from '@/components/theme/useTheme'
import { openRNPage } from '@/core/navigation/openSchema'
import type { PageContextValue } from '@/core/page/PageContext'
import { useTapOnce } from '@/core/util/useTapOnce'
import { contact_detail_new_ping } from '@/page/person/contact_detail_new_ping'
import type { ShowcaseEntry } from '@/page/person/data/ProfileBasicData'
import { useFetchBasic } from '@/page/person/data/useFetchBasic'
import { showcaseIcon, showcaseTags } from '@/page/person/showcase/showcaseKinds'
import { runShowcaseFillGuide } from '@/page/profile/showcase/runShowcaseFillGuide'
import { ShowcaseCardParts } from '@/page/profile/showcase/showcaseCardParts'

interface Props {
  data: ShowcaseEntry
  /** Its place, and how many there are. */
  index: number
  length: number
  isMe: boolean
  /** Not set: all there is. */
  width?: number
  isMember: boolean
  mem_id?: number
  /** 1 for a friend of the viewer. */
  isFriend: number | false
  /** The viewer, and whose showcase it is. */
  u2Info: { uid?: number | string; uid2?: number | string }
  context: PageContextValue
  isPublishMutipleWindow: boolean
}

const { Card, Icon, Lines, Title, Line, Tag, Separator, Note } = ShowcaseCardParts

/**
 * A job_card with a count of 30 reads "30个职位"; a type without a unit shows the bare number, and a
 * count of 0 hides number and separator.
 */
const units: Record<string, string | undefined> = { job_card: '个职位', cooperate_card: '个需求' }

/** The positions or the demands of a member, which open in a list. */
export function ShowcaseCard({ data, isMe, width, isMember, u2Info, context, ...told }: Props) {
  const { type = '', title, count = 0 } = data
  const basic = useFetchBasic()
  const { tokens } = useTheme()

  // The job list takes both ids and the membership as 0 or 1. Every other type opens the list of
  // demands, where uid is the owner of the showcase, not the viewer.
  const open = () =>
    type === 'job_card'
      ? openRNPage(context, 'ProfileJobShowCaseList', { ...u2Info, isMe, isMember: Number(isMember) })
      : openRNPage(context, 'ProfileCooperationList', { uid: u2Info.uid2, isMe })
  const press = useTapOnce(() => {
    // What the destructuring leaves in told goes into the event: index, length, mem_id, isFriend
    // and isPublishMutipleWindow. A new prop ends up there too unless it is taken out by name.
    contact_detail_new_ping({ event_name: 'profile_detail.showcase_card.click', type, isMe, isMember, ...told })
    runShowcaseFillGuide(context, basic, open)
  })
  return (
    <Card activeOpacity={0.8} onPress={press} style={width ? { width } : undefined}>
      <Icon source={showcaseIcon(type)} />
      <Lines>
        <Title numberOfLines={1}>{title}</Title>
        <Line>
          <Tag>{showcaseTags[type]}</Tag>
          {count > 0 ? (
            <>
              <Separator />
              <Note>{`${count}${units[type] ?? ''}`}</Note>
            </>
          ) : null}
        </Line>
      </Lines>
      <IconPicture kind="right" size={12} color={tokens['common-tertiary']} />
    </Card>
  )
}
