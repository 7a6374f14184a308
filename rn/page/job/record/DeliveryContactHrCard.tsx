/*
 * Offers two ways to the person who has the resume: a tap on the person opens the profile, and the
 * button leads to the chat. All events go through track, which adds the membership and the uid of
 * that person. The event for showing the card waits until the membership is known, while the taps
 * are counted at any time.
 */
import { useEffect } from 'react'
import { ContactAvatar } from '@/components/avatar/ContactAvatar'
import { getContactVImageByUser } from '@/components/member/getContactVImageByUser'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { open_contact_detail } from '@/core/navigation/openers/open_contact_detail'
import { ping } from '@/core/tracking/ping'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { useTapOnce } from '@/core/util/useTapOnce'
import { DirectChatButton } from '@/page/job/contact/DirectChatButton'
import type { JobCardRecord } from '@/page/job/JobCardRecord'

interface Props {
  job_info: JobCardRecord
  has_chated?: boolean
  /** The seeker's membership: its kind, and 1 while it runs. */
  memId?: number
  /**
   * Only 1 hides the member badge on the chat button; undefined shows it, as any other value does.
   */
  memSt?: number
  /** Both are known. */
  memberInfoReady?: boolean
  trackableToken?: string
}

/**
 * Name and Career may shrink while Login may not, so a long name is cut before the login label is.
 */
const { Card, Title, Subtitle, Row, Person, Words, Line, Name, Login, Career } = makeParts(tokens => ({
  Card: view({ margin: 12, marginBottom: 0, padding: 14, borderRadius: 8, backgroundColor: tokens['bg-card'] }),
  Title: text({ fontSize: 16, fontWeight: '600', lineHeight: 22, color: tokens['common-primary'] }),
  Subtitle: text({ marginTop: 2, fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] }),
  Row: view({ flexDirection: 'row', alignItems: 'center', gap: 12, marginTop: 14 }),
  Person: touchable({ flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8 }),
  Words: view({ flex: 1, gap: 2 }),
  Line: view({ flexDirection: 'row', alignItems: 'center' }),
  Name: text({ flexShrink: 1, fontSize: 15, fontWeight: '600', lineHeight: 21, color: tokens['common-primary'] }),
  Login: text({
    flexShrink: 0,
    marginLeft: 6,
    paddingHorizontal: 4,
    borderRadius: 4,
    overflow: 'hidden',
    fontSize: 11,
    lineHeight: 16,
    color: tokens['common-green'],
    backgroundColor: 'rgba(22, 169, 105, 0.1)',
  }),
  Career: text({ flexShrink: 1, fontSize: 12, lineHeight: 17, color: tokens['common-secondary'] }),
}))

/**
 * Given to the chat button twice, as fr and as interfaceFr, so both carry the same source.
 */
const fr = 'career_resume_feedback_dc'

/** Below what became of a resume: the way to write to who has it. */
export function DeliveryContactHrCard({ job_info, has_chated = false, memId, memSt, ...props }: Props) {
  // The empty object lets the fields below be read when a job comes without a user.
  const { uid, user = {}, active_state } = job_info
  const { memberInfoReady = false, trackableToken } = props
  // The argument is the end of the event name: 'card.show' is sent as
  // delivery_process_detail.contact.card.show.
  const track = (what: string) =>
    ping(`delivery_process_detail.contact.${what}`, { mem_id: memId, mem_st: memSt, u2_uid: uid })

  // Calls the track of the latest render without being a dependency of the effect. As a
  // dependency, track would be a new function on every render and would count the card each time.
  const tellShown = useEffectEvent(() => track('card.show'))
  // biome-ignore lint/correctness/useExhaustiveDependencies: it counts anew for each of them
  useEffect(() => {
    // Nothing is counted before the membership is ready. As memberInfoReady is a dependency, its
    // change to true runs the effect again and sends the event with mem_id and mem_st filled in as
    // far as they are known.
    if (memberInfoReady) tellShown()
  }, [memberInfoReady, memId, memSt, uid])

  // The tap is counted before the uid is checked, so a tap on a person without a uid is counted
  // but opens nothing.
  const openProfile = useTapOnce(() => {
    track('profile.click')
    if (!uid) return
    open_contact_detail({ uid, from: 'delivery_process_detail', trackable_token: trackableToken })
  })
  // With || an empty creator_login_time also gives way to active_state. When both are empty or
  // missing, the label is left out.
  const login = user.creator_login_time || active_state
  // Position and company are filtered before they are joined, so a contact with only one of them
  // shows it without a dot beside it.
  return (
    <Card>
      <Title accessibilityRole="header">直接联系HR</Title>
      <Subtitle>让你的简历优先被关注</Subtitle>
      <Row>
        <Person activeOpacity={0.8} onPress={openProfile}>
          <ContactAvatar contact={user} />
          <Words>
            <Line>
              <Name numberOfLines={1}>{user.name}</Name>
              {login ? <Login numberOfLines={1}>{login}</Login> : null}
            </Line>
            <Line>
              <Career numberOfLines={1}>{[user.position, user.company].filter(Boolean).join('·')}</Career>
              {getContactVImageByUser({ userInfo: user, componentParams: { isUIV6: true } })}
            </Line>
          </Words>
        </Person>
        <DirectChatButton
          job_info={job_info}
          has_chated={has_chated}
          fr={fr}
          interfaceFr={fr}
          newResumeGuide
          showMemberBadge={memSt !== 1}
          onPress={() => track('button.click')}
        />
      </Row>
    </Card>
  )
}
