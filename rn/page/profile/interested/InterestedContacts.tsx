/*
 * Lists people on a profile from one of two sources: those of the owner's field on the own page,
 * else suggestions that grow page by page. Both hooks run whoever is looking, as hooks must not
 * depend on a condition, and isMe picks the list to draw. People then reads the extra fields of
 * each card and hands them to the rows.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text } from '@/components/parts/Part'
import { record } from '@/core/record/record'
import { flag, listOf, number, text as words } from '@/core/record/values'
import { useFetchBasic } from '@/page/person/data/useFetchBasic'
import { useFetchInterestedContactsInfinite } from '@/page/person/data/useFetchInterestedContacts'
import { useFetchMajorContacts } from '@/page/person/data/useFetchMajorContacts'
import { ProfileModule } from '@/page/profile/frame/ProfileModule'
import { InterestedContactRow } from '@/page/profile/interested/InterestedContactRow'
import type { ContactCardData } from '@/page/record/person/ContactCardData'

/** What this list says of a person beyond the card. */
const relation = record({
  common_friends: listOf(record({ avatar: words })),
  cmf: number,
  frMeWantHe: flag,
})

const { More } = makeParts(tokens => ({
  More: text({ paddingVertical: 8, fontSize: 13, textAlign: 'center', color: tokens['common-secondary'] }),
}))

interface Props {
  title: string
  /**
   * Goes into the pings of the rows and, with _add behind it, into the friend request.
   */
  from: string
  people?: readonly ContactCardData[]
  /** There are more of them. */
  showMore?: () => void
}

function People({ title, from, people = [], showMore }: Props) {
  // Read once for the list, since each row passes it on with a friend request.
  const { mycard } = useFetchBasic().data ?? {}
  // Covers a list that is still loading as well as an empty one, so no title stands alone.
  if (people.length === 0) return null
  return (
    <ProfileModule name="InterestedContacts" title={title} noArrow>
      {people.map(card => {
        // Should relation give nothing, all three are undefined, and the row falls back to the
        // person's field.
        const { common_friends, cmf, frMeWantHe } = relation(card) ?? {}
        return (
          <InterestedContactRow
            key={card.id}
            contactDetailNewStyle
            card={card}
            cmf={common_friends}
            cmf_count={cmf}
            frMeWantHe={frMeWantHe}
            from={from}
            mycard={mycard}
          />
        )
      })}
      {showMore ? (
        <More accessibilityRole="button" onPress={showMore}>
          查看更多
        </More>
      ) : null}
    </ProfileModule>
  )
}

/** Whom a visitor of the profile may want to know too; on the own page, people of the owner's field. */
export default function InterestedContacts() {
  // Undefined until the basic data has come, and so long the visitor's list is the one drawn.
  const isMe = useFetchBasic().data?.isMe
  const { data: ofField } = useFetchMajorContacts()
  const { data: pages = [], size, setSize, error, mutate } = useFetchInterestedContactsInfinite()
  if (isMe) return <People title="同行人脉" from="contact_detail_major" people={ofField} />

  // An empty last page marks the end. Before the first page at(-1) is undefined, which does not
  // count as the end.
  const hasEnded = pages.at(-1)?.length === 0
  // size is the number of pages asked for: with two there and three asked for, the third is still
  // coming and the button is hidden. An error brings it back, so that one can try again.
  const isOnItsWay = pages.length < size && !error
  // A page that has failed is asked for once more.
  const showNext = () => (error ? mutate() : setSize(size + 1))
  return (
    <People
      title="你可能感兴趣的人"
      from="contact_detail_interest"
      people={pages.flat()}
      showMore={hasEnded || isOnItsWay ? undefined : showNext}
    />
  )
}
