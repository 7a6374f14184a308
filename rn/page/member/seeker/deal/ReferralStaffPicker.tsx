/*
 * Lets one person be picked from a list of staff, shown as a titled card of rows with radio
 * buttons. The exported component renders nothing for an empty or absent list, so the inner one
 * mounts, and reports that it was shown, only when there is somebody to show. The choice is held
 * by the parent: `uid2` comes in, a tap goes out through `handleSelect`, and nothing here
 * remembers it.
 */
import { useEffect } from 'react'
import { Radio } from '@/components/choice/Radio'
import { PersonRow } from '@/components/layout/PersonRow'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { ping } from '@/core/tracking/ping'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import type { ContactCardData } from '@/page/record/person/ContactCardData'

/**
 * Both types occur for the same person, so the choice is compared as text: 1006 matches '1006'.
 */
type StaffId = number | string

interface Props {
  /** In the order in which they are shown. */
  uids?: readonly StaffId[]
  /**
   * An id without an entry here still gets its row, with an empty person.
   */
  user_data?: Partial<Record<StaffId, ContactCardData>>
  /** Who is chosen. */
  uid2?: StaffId
  handleSelect: (uid: StaffId) => void
}

const { Section, Title, Words, Line } = makeParts(tokens => ({
  Section: view({ paddingTop: 16, paddingBottom: 4, borderRadius: 8, backgroundColor: tokens['bg-card'] }),
  Title: text({
    paddingHorizontal: 16,
    fontSize: 17,
    fontWeight: '600',
    lineHeight: 24,
    color: tokens['common-primary'],
  }),
  Words: text({
    marginTop: 2,
    paddingHorizontal: 16,
    fontSize: 13,
    lineHeight: 18,
    color: tokens['common-secondary'],
  }),
  Line: view({ height: 1, marginLeft: 76, backgroundColor: tokens['common-border'] }),
}))

/** Who of the company's staff is to refer the member. */
export const ReferralStaffPicker = ({ uids = [], ...picker }: Props) =>
  uids.length > 0 ? <Staff uids={uids} {...picker} /> : null

function Staff({ uids, user_data = {}, uid2 = '', handleSelect }: Props & Required<Pick<Props, 'uids'>>) {
  const recordShow = useEffectEvent(() => ping({ event_name: 'interviewpay.selectstaff.show', num: uids.length }))
  // The empty dependency list sends the event once per mount, with the number of staff at that
  // time.
  useEffect(() => recordShow(), [])
  return (
    <Section accessibilityRole="radiogroup" accessibilityLabel="精选内推员工">
      <Title accessibilityRole="header">精选内推员工</Title>
      <Words>你可指定1人提供内推服务，不指定系统自动匹配</Words>
      {uids.map((uid, index) => (
        <StaffItem
          key={uid}
          person={user_data[uid]}
          isFirst={index === 0}
          isChosen={String(uid) === String(uid2)}
          onPress={() => handleSelect(uid)}
        />
      ))}
    </Section>
  )
}

interface ItemProps {
  person?: ContactCardData
  isFirst: boolean
  isChosen: boolean
  onPress: () => void
}

/**
 * The row and its radio share one `onPress`, so a tap on either chooses the person.
 */
const StaffItem = ({ person = {}, isFirst, isChosen, onPress }: ItemProps) => (
  <>
    {isFirst ? null : <Line />}
    <PersonRow
      person={person}
      onPress={onPress}
      right={<Radio size={20} selected={isChosen} accessibilityLabel={person.name} onPress={onPress} />}
    />
  </>
)
