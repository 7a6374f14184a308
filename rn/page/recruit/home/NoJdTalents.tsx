/*
 * Draws suggested talents as a carousel of cards, inside a provider from which each card reads its
 * list's chat limit. A tap on a card opens the contact's profile, a tap on its button opens the
 * chat, and both report under the same sid. Cards are reported as shown by their index: the first
 * one on mount, the others when the carousel snaps to them.
 */
import { observer } from 'mobx-react-lite'
import { useCallback, useEffect, useRef } from 'react'
import { useWindowDimensions } from 'react-native'
import { ContactAvatar } from '@/components/avatar/ContactAvatar'
import { Button } from '@/components/button/Button'
import { SnapCarousel } from '@/components/carousel/SnapCarousel'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { open_contact_detail } from '@/core/navigation/openers/open_contact_detail'
import { usePageContext } from '@/core/page/PageContext'
import { watchRecord } from '@/core/store/sharedRecord'
import { ping } from '@/core/tracking/ping'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { openTalentChat } from '@/page/recruit/contact/openTalentChat'
import { TalentListProvider } from '@/page/recruit/contact/TalentListProvider'
import { getButtonType, hasChat } from '@/page/recruit/talent/getButtonType'
import { PingScenes } from '@/page/recruit/talent/PingScenes'
import { type TalentItem, talentKey } from '@/page/recruit/talent/TalentItem'
import { useTalentList } from '@/page/recruit/talent/TalentListContext'

interface Props {
  talents: readonly TalentItem[]
  sid: string
}

const { Block, Title, Card, Person, Lines, Name, Line } = makeParts(tokens => ({
  Block: view({ gap: 12, paddingVertical: 20 }),
  Title: text({
    paddingHorizontal: 16,
    fontSize: 16,
    fontWeight: '600',
    lineHeight: 22,
    color: tokens['common-primary'],
  }),
  Card: touchable({ gap: 16, padding: 16, borderRadius: 12, backgroundColor: tokens['bg-card'] }),
  Person: view({ flexDirection: 'row', gap: 12 }),
  Lines: view({ flex: 1, gap: 4 }),
  Name: text({ fontSize: 16, fontWeight: '500', lineHeight: 22, color: tokens['common-primary'] }),
  Line: text({ fontSize: 12, lineHeight: 17, color: tokens['common-secondary'] }),
}))

const from = 'job_recruitor_no_jd'

/** Who may interest a recruiter without a position, one after another. */
export function NoJdTalents({ talents, sid }: Props) {
  // The hook follows the window, so the width is right again after a rotation: a window of 375
  // gives items of 319.
  const itemWidth = useWindowDimensions().width - 56
  const shown = useRef(new Set<number>()).current
  const tellShow = useEffectEvent((index: number) => {
    const talent = talents[index]
    // An empty list has nothing at index 0, so the call on mount ends here without marking the
    // index. A card that is snapped to again is found in the set and not reported twice.
    if (!talent || shown.has(index)) return
    shown.add(index)
    ping('no_jd_show_talent_card_show', { uid2: talent.uid, recent_dc_chat: talent.recent_dc_chat })
  })
  // The first card is in view without any snap, so it is reported on mount. Should the carousel
  // also tell index 0, the set swallows it.
  useEffect(() => tellShow(0), [])
  // The function stays the same until sid changes, so a render of the parent alone does not hand
  // the carousel a new renderer.
  const renderTalent = useCallback((talent: TalentItem) => <NoJdTalent talent={talent} sid={sid} />, [sid])
  return (
    <TalentListProvider talents={() => talents} pingScene={PingScenes.recruiterNoJob} sid={sid}>
      <Block>
        <Title>这些人才可能适合你</Title>
        <SnapCarousel
          data={talents}
          keyExtractor={talentKey}
          itemWidth={itemWidth}
          renderItem={renderTalent}
          onSnapToItem={tellShow}
        />
      </Block>
    </TalentListProvider>
  )
}

const NoJdTalent = observer(function NoJdTalent({ talent, sid }: { talent: TalentItem; sid: string }) {
  const page = usePageContext()
  const list = useTalentList()
  // Texts and button are read from the watched record, so they follow its changes; the avatar and
  // the chat are handed the talent itself.
  const current = watchRecord(talent)
  const { uid, name, company, position, school } = current
  // A falsy type leaves the card without a button; otherwise hasChat(type) picks between the two
  // labels.
  const type = getButtonType(current, { u: page.auth_info.u })

  const openProfile = () => {
    const fields = { u2: uid, isvistor: false, sid, from, hasRecommendData: true }
    ping('job_recruitor_no_jd_card_open_contact_detail', fields)
    open_contact_detail({ uid, query: { from, sid } })
  }
  const chat = () =>
    openTalentChat({
      page,
      talent,
      fr: PingScenes.recruiterNoJob,
      sourceName: 'fr',
      showLimit: list.showChatLimit,
      // Both reports wait for the chat to begin and not for the tap, because mid is known only
      // here.
      onBegun: ({ mid }) => {
        ping('jobs_candidate_card_dc_chat', { u2: uid, scene: PingScenes.recruiterNoJob, sid })
        ping('job_recruitor_no_jd_send_message', { uid2: uid, sid, from, mid, hasRecommendData: true })
      },
    })
  // Missing fields leave no stray dot: position "A" and company "B" give "A·B", a company alone
  // gives "B".
  return (
    <Card accessibilityRole="none" activeOpacity={0.8} pressThrottle={500} onPress={openProfile}>
      <Person>
        <ContactAvatar contact={talent} avatar_size="m" />
        <Lines>
          <Name numberOfLines={1}>{name || '神秘人'}</Name>
          <Line numberOfLines={1}>{[position, company].filter(Boolean).join('·')}</Line>
          <Line numberOfLines={1}>{school}</Line>
        </Lines>
      </Person>
      {type ? (
        <Button type="button_m_block_blue_round" onClick={chat}>
          {hasChat(type) ? '继续沟通' : '立即沟通'}
        </Button>
      ) : null}
    </Card>
  )
})
