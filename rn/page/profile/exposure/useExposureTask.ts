/*
 * Holds what a member needs to earn exposure cards. One record comes from the server, and the
 * form, the tag picker and the answers in `canHave` are derived from it. Saving a text, changing
 * tags, changing the latest job and taking a card each lead back to a new load of that record.
 * Refs keep what must last between renders without causing one: the number of loads, the waiting
 * timer and the member's consent.
 */
import { useEffect, useRef, useState } from 'react'
import { useBroadcast } from '@/core/events/useBroadcast'
import { useForm } from '@/core/form/useForm'
import { useSending } from '@/core/form/useSending'
import { KeltoNative } from '@/core/host/KeltoNative'
import { useRecord } from '@/core/list/useRecord'
import { keepFromToast } from '@/core/message/keepFromToast'
import { showDialog } from '@/core/message/showDialog'
import { toast } from '@/core/message/toast'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { flag, text } from '@/core/record/values'
import { err_to_msg } from '@/core/request/RequestError'
import { ping } from '@/core/tracking/ping'
import { isSameId } from '@/core/util/isSameId'
import { tagsChanged } from '@/page/job/list/tagBroadcasts'
import { broadcastExpChange, expChanged } from '@/page/person/editExperience'
import { jobForTags } from '@/page/person/tag/jobForTags'
import {
  type ExposureCard,
  loadExposureTask,
  receiveCard,
  saveDescription,
  superCardCondition,
} from '@/page/profile/exposure/exposureTask'

const route = record({ mode: flag, scene: text })

/** The server takes its time to judge a new text. */
const judging = 300

const notStored = new Error('Nothing was stored')

/** The tasks for which members get exposure cards, what they write for them, and the cards. */
export function useExposureTask() {
  const page = usePageContext()
  const { mode: isOpen, scene } = useRoute(route)
  const mode = Boolean(isOpen)
  // The given fields come last, so a caller could replace the event name or the request as well.
  const tell = (fields: object) => ping({ event_name: 'exposure_card_task', req: page.req, ...fields })

  // Counts the loads begun. The first sends `reload` as false and leaves the count at 1; each
  // later one sends true, which is how the error branch tells a first load from a repeated one.
  const loads = useRef(0)
  const task = useRecord({
    async fetcher() {
      try {
        const { data } = await loadExposureTask(mode, loads.current++ > 0, undefined, scene)
        const { satisfy_desc, satisfy_tags, lasted_exp_censor, light_resume_level } = data
        tell({
          ping_type: 'success',
          satisfy_desc,
          satisfy_tags,
          lasted_exp_censor,
          light_resume_level,
          cur_super_action: data.cur_super_action,
          cur_special_action: data.cur_special_action,
          super_card_status: data.cards?.super_card?.card_status,
          special_card_status: data.cards?.special_card?.card_status,
        })
        return data
      } catch (error) {
        tell({ type: 'err' })
        // Nobody has asked for it, and what is shown stays.
        if (loads.current > 1) keepFromToast(err_to_msg(error))
        // Thrown on, so that the record learns of the failure too.
        throw error
      }
    },
  })
  const { data = {} } = task
  const { lasted_exp_info: exp, satisfy_desc, satisfy_tags, lasted_exp_censor, cards, light_resume_level } = data
  // Before the record arrives its fields are undefined, so this is false and `canHave` follows
  // `mode` alone.
  const isSatisfied = Boolean(satisfy_desc && satisfy_tags)

  const reloading = useRef<ReturnType<typeof setTimeout>>(undefined)
  // A reload that still waits must not run once the page is gone.
  useEffect(() => () => clearTimeout(reloading.current), [])
  const pass_sus = useRef<1>(undefined)
  const form = useForm({
    initial: { description: exp?.exp_desc ?? '' },
    async save({ description }) {
      tell({ ping_type: 'desc_save' })
      // The consent is read as the request starts and dropped once it is answered, so the next
      // text has to be agreed to anew.
      const { user } = await saveDescription(page, { exp_id: exp?.exp_id, description, pass_sus: pass_sus.current })
      pass_sus.current = undefined
      // Set before the checks below, so the tasks are also read again when the answer ends in
      // `notStored`.
      reloading.current = setTimeout(task.retry, judging)
      if (user?.sus_msg) askForReview(user.sus_msg)
      // A question from the server counts as a refusal, even though a user came with it.
      // `onRefused` knows this one error by identity and shows no toast, as the dialog already
      // speaks for it.
      if (!user || user.sus_msg) throw notStored
      toast('保存成功')
      tell({ type: 'desc_save_ok' })
      KeltoNative.updateMyInfo?.(user, true)
      broadcastExpChange({ id: exp?.exp_id, isWork: true })
    },
    onRefused(error) {
      if (error !== notStored) toast_error_handler(error)
      return undefined
    },
  })
  function askForReview(question: string) {
    const agree = () => {
      // Must precede the submit, because `save` reads the ref to send the consent along with the
      // same text.
      pass_sus.current = 1
      void form.submit()
    }
    showDialog('', question, [{ text: '取消' }, { text: '确定', onPress: agree }], true)
  }

  useBroadcast(tagsChanged, ({ source }) => {
    if (source === 'exposure_card') void task.retry()
  })
  // The first job was added, or another one is the latest now.
  useBroadcast(expChanged, ({ id }) => {
    // The change told by `save` carries the id shown here and is passed over; the timer reloads in
    // that case.
    if (!isSameId(id, exp?.exp_id)) void task.retry()
  })

  const chooseTags = () => {
    if (!exp) return
    const { exp_id, exp_tags = [], profession2, major2 } = exp
    openSchemaThrottle(
      page,
      screenRoute('SelectTag', {
        ...jobForTags(exp, profession2, major2),
        tags: exp_tags.join(','),
        react_id: page.react_id,
        source: 'exposure_card',
        from: 'exposure_card',
        editMode: 0,
        work_exp_id: exp_id,
      }),
    )
    tell({ ping_type: 'tag_click' })
  }

  const [isEarly, setEarly] = useState(false)
  /** Marks what is still missing for a card that the member wants already. */
  const askEarly = (card: ExposureCard) => {
    if (card === 'special_card') tell({ ping_type: 'click_wait_btn', type: 'special_expouse_card' })
    setEarly(true)
    if (lasted_exp_censor) toast('当前经历审核中，预计24小时内完成，请稍候再试')
  }
  // The reload is awaited, so sending ends only when the new card status has been asked for. An
  // error from `receiveCard` still goes on to `useSending` afterwards.
  const { isSending: isReceiving, send: receive } = useSending(async (card: ExposureCard) => {
    try {
      await receiveCard(card)
      toast('领取成功')
    } finally {
      // Also after a failure: the card may be there.
      await task.retry()
    }
  })

  // With level 2 and status 0 the super card is free at once, tasks or not; with level 2 and
  // status 1 it is not, unless `mode` is set. At level 0 the tasks decide. The special card
  // ignores the level, but a job under review blocks it even with `mode`.
  const canHave = {
    super_card: superCardCondition({
      light_resume_level,
      card_status: cards?.super_card?.card_status,
      mode,
      isSatisfied,
    }),
    special_card: (isSatisfied || mode) && !lasted_exp_censor,
  }
  return { task, exp, form, chooseTags, isEarly, askEarly, canHave, isReceiving, receive }
}
