/*
 * Draws a card with a few faces, the names and a label that looks like a button, and on a tap
 * opens a sheet with the whole list. Card and sheet read the same record, which the card loads
 * with `webcid` and `page_config` as its filter, so the sheet has no request of its own here. A
 * tap on a person closes the sheet and then goes to that person's `target`.
 */
import { use, useState } from 'react'
import { View } from 'react-native'
import { PersonRow } from '@/components/layout/PersonRow'
import { PopupModal } from '@/components/overlay/PopupModal'
import { RecordLoader } from '@/components/page/RecordLoader'
import { makeParts } from '@/components/parts/makeParts'
import { scrollView } from '@/components/parts/Part'
import { useRecord } from '@/core/list/useRecord'
import { afterSheet } from '@/core/message/afterSheet'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { trackEvent } from '@/core/tracking/trackEvent'
import { useTapOnce } from '@/core/util/useTapOnce'
import { getKolCard, type OpinionLeader } from '@/page/content/circle/api/generalCircleApi'
import { CardPlaceContext, type CircleCardProps } from '@/page/content/circle/item/CardPlace'
import { KolEntryParts } from '@/page/content/circle/item/KolEntryParts'
import crown from '@/resource/circle/crown.png'
import crownGround from '@/resource/circle/crownGround.png'
import others from '@/resource/topic/more.png'

const shape = record({ title: text, desc: text })
const { People } = makeParts(() => ({ People: scrollView({ minHeight: 240, maxHeight: 480 }) }))
const { Container, BackLogo, Title, TitleLogo, TitleText, Avatar, ...Parts } = KolEntryParts

/** Those whom many in the circle listen to. They are asked for by the card, and write under nicknames. */
export function KolCard({ feedData }: CircleCardProps) {
  const context = usePageContext()
  const { webcid, page_config } = use(CardPlaceContext)
  const leaders = useRecord({ fetcher: getKolCard, filter: { webcid, page_config } })
  const [isOpen, setOpen] = useState(false)
  // When `shape` gives nothing, the empty object lets both defaults apply, so the card is drawn
  // even without fields of its own.
  const { title = '圈子达人', desc = '' } = shape(feedData) ?? {}
  // Empty as long as the record holds no data. The card then stands without faces and names, while
  // the sheet leaves that state to `RecordLoader`.
  const people = leaders.data?.data ?? []
  // The sheet is told to close first, and the navigation goes through `afterSheet` instead of
  // running in the tap itself, so that the page does not open while the sheet is still up.
  const openLeader = ({ target }: OpinionLeader) => {
    setOpen(false)
    afterSheet(() => openSchemaThrottle(context, target))
  }
  // Tracking and opening share one guard, so a quick double tap is counted as one click.
  const open = useTapOnce(() => {
    trackEvent('gossip_circle.kol_card.click', { webcid, page_config })
    setOpen(true)
  })
  // Seven people give faces at places 0 to 4 and the `others` picture at place 5; exactly five
  // give no such picture. The line of names joins all seven and is cut at the end of the line.
  return (
    <>
      <Container activeOpacity={0.8} onPress={open}>
        <BackLogo source={crownGround} />
        <Title>
          <TitleLogo source={crown} />
          <TitleText numberOfLines={1}>{title}</TitleText>
        </Title>
        <View>
          {people.slice(0, 5).map(({ id, avatar }, place) => (
            <Avatar key={String(id)} place={place} source={{ uri: avatar }} />
          ))}
          {people.length > 5 ? <Parts.AvatarLogo place={5} source={others} /> : null}
        </View>
        <Parts.BottomContainer>
          <Parts.KolName numberOfLines={1}>{people.map(({ name }) => name).join('、')}</Parts.KolName>
          <Parts.KolDesc numberOfLines={1}>{desc}</Parts.KolDesc>
        </Parts.BottomContainer>
        <Parts.ListButton>
          <Parts.ListButtonText>查看全部</Parts.ListButtonText>
        </Parts.ListButton>
      </Container>
      <PopupModal visible={isOpen} title={title} footer={null} onClose={() => setOpen(false)}>
        <People>
          <RecordLoader record={leaders}>
            {({ data = [] }) =>
              data.map(leader => (
                <PersonRow
                  key={String(leader.id)}
                  person={leader}
                  line={leader.desc}
                  onPress={() => openLeader(leader)}
                />
              ))
            }
          </RecordLoader>
        </People>
      </PopupModal>
    </>
  )
}
