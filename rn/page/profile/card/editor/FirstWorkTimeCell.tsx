/*
 * Shows the month of the first job, lets the member pick another, and warns when it is later than
 * the earliest job on the card. On mount, ask compares the two and only for a late month asks the
 * server whether to show the tip. From then on hasTip rules: while it stands, a picked month that
 * is still late needs a confirmation, and without it every month is taken as picked.
 */
import { memo, useEffect, useState } from 'react'
import { AppConfig } from '@/core/config/AppConfig'
import { showDialog } from '@/core/message/showDialog'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import { readAs, record } from '@/core/record/record'
import { flag } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { ping } from '@/core/tracking/ping'
import { cmpTimes } from '@/core/util/months'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { useCard, useCardEditor } from '@/page/profile/card/CardRoot'
import { CardCell } from '@/page/profile/card/editor/CardCell'
import { useCardRoute } from '@/page/profile/card/editor/cardRoute'
import { earliestWorkStart, isAfterFirstJob } from '@/page/profile/card/editor/firstWorkTime'
import { getStartDateDefaultSel, showExpDateYearMonthPicker } from '@/page/profile/edit/datePickers'

const tip = record({ show: flag })
/**
 * The stem of three tracking names, which end in all.show, back.click and save.click.
 */
const popup = 'edit_business_card.work_time_confirm_popup'

/** The month of the first job. One that does not fit the jobs is pointed out, and asked about. */
export const FirstWorkTimeCell = memo(function FirstWorkTimeCell() {
  const editor = useCardEditor()
  const { from_resume, first_work_time: opened } = useCardRoute()
  // The card's own month wins, and the route's stands in while the card has none. Being shown does
  // not write it to the card.
  const value = useCard(card => card.first_work_time || opened)
  const [hasTip, showTip] = useState(false)
  const track = (event: string) => ping(event, { from: from_resume ? 'resume' : 'profile' })

  const ask = useEffectEvent(async () => {
    // Spares the request when the month fits: 2020-03 against a first job in 2017-07 goes on,
    // 2016-05 stops here.
    if (!isAfterFirstJob(editor.card, value)) return
    // Taken from the card and not from the shown value, as the later comparison is with the card.
    // When the month came from the route, the card's is empty both times and still matches.
    const asked = editor.card.first_work_time
    try {
      const path = 'sdk/profile/get_guide_first_work_time_tip_show'
      const { show } = await kel_get(path, { from_resume: Number(from_resume ?? 0) }, AppConfig.node).then(readAs(tip))
      // The member may have chosen another month meanwhile.
      if (editor.card.first_work_time === asked) showTip(Boolean(show))
    } catch (error) {
      // hasTip stays false after a failure, so later months are taken without a question.
      toast_error_handler(error)
    }
  })
  // Asked once, on mount; months picked later are judged in take.
  useEffect(() => void ask(), [])

  const set = (first_work_time: string) => {
    // The same month picked again leaves the card untouched. A card without a month is compared as
    // an empty text.
    if (cmpTimes(first_work_time, editor.card.first_work_time ?? '') !== 0) editor.updateInfo({ first_work_time })
  }
  const take = useEffectEvent((month: string) => {
    // A month that fits takes the warning away and is set at once. With the tip up and a first job
    // in 2017-07, 2016-05 goes this way, while 2021-05 goes on to the dialog.
    if (!hasTip || !isAfterFirstJob(editor.card, month)) {
      showTip(false)
      return set(month)
    }
    const first = earliestWorkStart(editor.card)
    showDialog('', ` 参加工作时间与之前填写的首份工作开始时间(${first})不符，是否仍保存？`, [
      { text: '返回修改', onPress: () => track(`${popup}.back.click`) },
      {
        text: '保存',
        // The tip is left standing, because the kept month still does not fit; the next late month
        // is asked about again.
        onPress() {
          track(`${popup}.save.click`)
          set(month)
        },
      },
    ])
  })
  const choose = () => {
    track('edit_business_card.middle.first_join_work_time.click')
    track(`${popup}.all.show`)
    const shown = value || getStartDateDefaultSel()
    showExpDateYearMonthPicker(editor.page.react_id, shown, false, false, false, take, '参加工作时间')
  }
  return (
    <CardCell
      title="参加工作时间"
      value={value}
      warning={hasTip ? '晚于首份工作的开始时间' : undefined}
      onPress={choose}
    />
  )
})
