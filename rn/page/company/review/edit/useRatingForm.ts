import { omitBy } from 'es-toolkit'
import { type RefObject, useCallback, useEffect, useRef, useState } from 'react'
import { companyReviewed } from '@/core/events/companyReviewed'
import { useBroadcast } from '@/core/events/useBroadcast'
import { useForm } from '@/core/form/useForm'
import { toast } from '@/core/message/toast'
import { goBack } from '@/core/navigation/goBack'
import { usePageContext } from '@/core/page/PageContext'
import { logV2 } from '@/core/tracking/pingUrls'
import { isSameId } from '@/core/util/isSameId'
import { publishRating } from '@/page/company/review/edit/publishRating'
import { quitRecord } from '@/page/company/review/edit/quitRecord'
import { draftKey, emptyRating, type RatingForm, readDraft, writeDraft } from '@/page/company/review/edit/ratingDraft'
import { identityOf, nameOf } from '@/page/company/review/edit/ratingNames'
import { ratingPublished } from '@/page/company/review/ratingPublished'
import { loadGossipUserNames } from '@/page/content/comment/loadUserNames'
import type { CommentUserName } from '@/page/record/comment/CommentUserName'

interface Options {
  webcid: string
  /** Where the member came from. */
  fr?: string
  /** The member has said so when asked. */
  cancelRating: RefObject<boolean>
}

/** A rating, from its draft to the page of the company. What was typed stays until the server has taken it. */
export function useRatingForm({ webcid, fr, cancelRating }: Options) {
  const page = usePageContext()
  const { react_id, auth_info } = page
  const key = draftKey(webcid, auth_info.u)
  const [draft, setDraft] = useState<RatingForm>()
  const [names, setNames] = useState<readonly CommentUserName[]>([])
  const submitSuccess = useRef(false)

  const loadNames = useCallback(() => loadGossipUserNames().then(setNames), [])
  useEffect(() => void loadNames(), [loadNames])

  const form = useForm({
    initial: draft ?? emptyRating,
    check(rating) {
      const missing = missingIn(rating)
      // Nothing goes out under a name that the member has not seen.
      if (!missing && names.length === 0) loadNames()
      const reason = missing ?? (nameOf(names, rating.identity) ? undefined : '请先选择发布身份')
      if (reason) toast(reason)
      return !reason
    },
    async save(rating) {
      const publishData = await publishRating(webcid, rating, nameOf(names, rating.identity) ?? {})
      submitSuccess.current = true
      // The page may be closed by now, and has kept its draft.
      writeDraft(key, {})
      ratingPublished.send({ webcid, publishData })
      companyReviewed.send({ webcid })
    },
    onSaved: () => goBack(react_id, 0, '发布成功'),
  })

  useBroadcast(companyReviewed, rated => {
    if (submitSuccess.current || !isSameId(rated.webcid, webcid)) return
    submitSuccess.current = true
    goBack(react_id, 0, '这家公司你已经点评过了')
  })

  const name = nameOf(names, form.values.identity)
  // What was begun under a name keeps it, whatever the member chooses elsewhere.
  const values = form.values.comment && name ? { ...form.values, identity: identityOf(name) } : form.values
  const latest = useRef({ values, isRead: false })
  latest.current = { values, isRead: draft !== undefined }
  useEffect(() => {
    const reading = readDraft(key)
    reading.then(setDraft)
    return () => {
      const { values, isRead } = latest.current
      if (cancelRating.current) logV2(page, 'review_edit.top.quit.click', { ...quitRecord(values), fr })
      if (submitSuccess.current) writeDraft(key, {})
      else if (isRead) writeDraft(key, values)
      // Closed before the host has said what it kept: only what was typed since takes its place.
      else reading.then(kept => writeDraft(key, { ...kept, ...typedIn(values) }))
    }
  }, [key, page, fr, cancelRating])

  return { ...form, names, name, loadNames }
}

const typedIn = (rating: RatingForm) =>
  omitBy(rating, (value, field) => value === emptyRating[field as keyof RatingForm])

function missingIn({ total, comment }: RatingForm) {
  if (!total) return '请先给公司打分'
  return comment.trim() ? undefined : '请写下你的感受'
}
