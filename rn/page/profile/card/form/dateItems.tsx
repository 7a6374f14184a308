/*
 * Builds the entries for a span of time, each drawn as a start half and an end half that open a
 * picker of months. `dateItem` makes the entry, and a `DateKind` tells it how to read the two
 * dates from a record and which fields a choice writes back. So both kinds share the drawing, the
 * picking and the check.
 */
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { getExpStartAndEndDateFromUserInfo } from '@/core/member/experiences'
import { isStudent } from '@/core/member/professionPath'
import { toDate } from '@/core/util/months'
import { useTapOnce } from '@/core/util/useTapOnce'
import type { BusinessCard } from '@/page/person/card/complete_business_card'
import type { FormItem, FormScope } from '@/page/profile/card/form/FormItem'
import { showExpDateYearMonthPicker } from '@/page/profile/edit/datePickers'

// From when to when: entries of two halves.

interface Dates {
  start?: string
  end?: string
}

/**
 * `fieldsOf` returns only the field that changes, because its result goes straight to
 * `updateInfo`.
 */
interface DateKind {
  read: (card: BusinessCard) => Dates
  fieldsOf: (dates: Dates) => BusinessCard
}

const { Halves, Half, HalfText } = makeParts((tokens, isDark) => ({
  Halves: view({ flexDirection: 'row', justifyContent: 'flex-end', gap: 16 }),
  Half: touchable({ flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 4 }),
  HalfText: text({
    fontSize: 15,
    textAlign: 'right',
    color: isDark ? tokens['common-secondary'] : 'rgba(51, 51, 51, 0.5)',
  }),
}))

interface HalfProps {
  label: string
  value?: string
  onPress: () => void
}

/**
 * A missing start shows its label; the end half is handed `toDate` in place of an empty end.
 */
function DateHalf({ label, value, onPress }: HalfProps) {
  const press = useTapOnce(onPress)
  return (
    <Half hitSlop={{ top: 16, bottom: 16 }} accessibilityLabel={value ? `${label} ${value}` : label} onPress={press}>
      <HalfText>{value || label}</HalfText>
      <IconPicture kind="right" size={10} color="#C9CED9" />
    </Half>
  )
}

function DateHalves({ scope, kind }: { scope: FormScope; kind: DateKind }) {
  // Without `myInfo` the edited record is taken for the member. With it, the member's profession
  // decides between the words for studies and for a job, whatever the record says.
  const { userInfo, updateInfo, context, myInfo = userInfo } = scope
  const { start, end } = kind.read(userInfo)
  const isEdu = isStudent(myInfo.profession2)
  // Serves both halves. An empty start opens the picker with '', an empty end with `toDate`; the
  // month that comes back is written to the half that was tapped.
  const choose = (isEnd: boolean) =>
    showExpDateYearMonthPicker(context.react_id, (isEnd ? end || toDate : start) ?? '', isEnd, isEnd, isEdu, month =>
      updateInfo(kind.fieldsOf(isEnd ? { end: month } : { start: month })),
    )
  return (
    <Halves>
      <DateHalf label={isEdu ? '入学时间' : '入职时间'} value={start} onPress={() => choose(false)} />
      <DateHalf label={isEdu ? '毕业时间' : '离职时间'} value={end || toDate} onPress={() => choose(true)} />
    </Halves>
  )
}

/** What is drawn is never empty: the start itself is looked at. An empty end goes on until today. */
const dateItem = (kind: DateKind): FormItem => ({
  id: 'time',
  title: '时间',
  noArrow: true,
  value: scope => <DateHalves scope={scope} kind={kind} />,
  validator: (_item, { userInfo }) => (kind.read(userInfo).start ? null : '请选择时间'),
})

/** Of the experience that the card shows. They stay on the form. */
export const CardTime = dateItem({
  // What was picked on the form wins over the dates found in the card's experience. A null from
  // there becomes undefined, as `Dates` knows no null.
  read(card) {
    const { start_date, end_date } = getExpStartAndEndDateFromUserInfo(card as object)
    return {
      start: (card.__card_start_date as string | undefined) || (start_date ?? undefined),
      end: (card.__card_end_date as string | undefined) || (end_date ?? undefined),
    }
  },
  // { start: '2020-07' } gives { __card_start_date: '2020-07' }. Given both dates it would write
  // the start alone, so a caller hands over one at a time.
  fieldsOf: ({ start, end }) => (start ? { __card_start_date: start } : { __card_end_date: end }),
})

/** Of a record that is an experience itself. */
export const ExpTime = dateItem({
  read: card => ({ start: card.start_date, end: card.end_date }),
  fieldsOf: ({ start, end }) => (start ? { start_date: start } : { end_date: end }),
})
