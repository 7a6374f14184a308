/*
 * Draws a tappable card for one person: avatar, two lines of text and perhaps a relation tag. A
 * tap opens the target and logs the ping, both with the `react_id` of the page. The frame, the
 * avatar and the tag come from the shared styles, while the two lines are styled here.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text } from '@/components/parts/Part'
import { openSchema } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { logSchema } from '@/core/tracking/pingUrls'
import { useTapOnce } from '@/core/util/useTapOnce'
import { PersonMiniCardStyles } from '@/page/job/piece/PersonMiniCardStyles'

interface Props {
  avatar?: string
  title?: string
  subtitle?: string
  /** Where a tap leads. */
  target?: string
  /**
   * Without it the card has no third line.
   */
  relation_tag?: string
  click_ping?: string
}

const { CardContainerTouch, CardContainer, CardAvatar, ReTag } = PersonMiniCardStyles

const { Title, Subtitle } = makeParts((tokens, isDark) => ({
  Title: text({ marginHorizontal: 4, fontSize: 15, color: isDark ? tokens['common-primary'] : '#333333' }),
  Subtitle: text({
    marginTop: 2,
    marginHorizontal: 4,
    fontSize: 12,
    color: isDark ? tokens['common-tertiary'] : '#A6ABB7',
  }),
}))

/** Somebody in a row of small cards. */
export function PersonMiniCard({ avatar, title, subtitle, target = '', relation_tag, click_ping }: Props) {
  const { react_id } = usePageContext()
  // Opening and logging share one `useTapOnce` callback, so a tap that it holds back is neither
  // opened nor logged.
  const open = useTapOnce(() => {
    openSchema(react_id, target)
    logSchema(react_id, click_ping)
  })
  return (
    <CardContainerTouch onPress={open}>
      <CardContainer>
        <CardAvatar uri={avatar} shape="round" />
        <Title numberOfLines={1}>{title?.trim()}</Title>
        <Subtitle numberOfLines={1}>{subtitle?.trim()}</Subtitle>
        {relation_tag ? <ReTag numberOfLines={1}>{relation_tag}</ReTag> : null}
      </CardContainer>
    </CardContainerTouch>
  )
}
