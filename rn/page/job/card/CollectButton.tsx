/*
 * Draws a star that sends a collect or cancel request for one job and changes only after the
 * server has accepted it. A success then leads to a toast or, the first time a member collects, a
 * sheet that tells where collected jobs are found. At the end a broadcast tells listeners which
 * job changed and in which direction.
 */
import { useState } from 'react'
import { DefaultIcons } from '@/components/bar/DefaultIcons'
import { OfferSheet } from '@/components/overlay/OfferSheet'
import { makeParts } from '@/components/parts/makeParts'
import { image, touchable } from '@/components/parts/Part'
import { AppConfig } from '@/core/config/AppConfig'
import { broadcastOf } from '@/core/events/broadcastOf'
import { useSending } from '@/core/form/useSending'
import { toast } from '@/core/message/toast'
import { usePageContext } from '@/core/page/PageContext'
import { record } from '@/core/record/record'
import { number, text } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { readBooleanByUser, writeBooleanByUser } from '@/core/storage/memberMarks'
import { logSchema } from '@/core/tracking/pingUrls'
import { useDeliberateTap } from '@/core/util/useDeliberateTap'
import { compareVersionJobTab } from '@/core/variables/uiVersion'
import type { JobCardRecord } from '@/page/job/JobCardRecord'

/** Lists of collected jobs follow it. */
const collectionChanged = broadcastOf({
  action: 'jobs_collection_positionupdate',
  data: record({ collection_scene: text, collection_type: number, ejid: text }, 'ejid'),
})

/** The member knows where collected jobs are found. */
const mark = 'job_collected_before'

const { Press, Star } = makeParts(tokens => ({
  Press: touchable({}),
  Star: image(
    { width: 20, height: 20, tintColor: tokens['common-tertiary'] },
    { isCollected: { tintColor: tokens['common-blue'] } },
  ),
}))

/** Puts a job that was searched for into the member's collection, or takes it out. */
export function CollectButton({ job }: { job: JobCardRecord }) {
  const page = usePageContext()
  const [isIntersted, setIntersted] = useState(false)
  const [showFirstModal, setFirstModal] = useState(false)
  const { ejid = '' } = job

  const { send } = useSending(async () => {
    try {
      // The state before the tap picks the request: false asks for job_interest_ok, true for
      // job_interest_cancel.
      await kel_get(`sdk/search/job_interest_${isIntersted ? 'cancel' : 'ok'}`, { ejid }, AppConfig.node)
    } catch {
      // A failed request ends here, so the star stays as it was and neither words nor broadcast
      // follow.
      return
    }
    // The setter doesn't change isIntersted within this run. The lines below still see the value
    // from before the tap: false means the job has just been collected, which sends
    // collection_type 1.
    setIntersted(!isIntersted)
    if (isIntersted) toast('取消收藏')
    else {
      // The stored mark picks one of two answers: a toast if it is set, otherwise the sheet, after
      // which the mark is written so that the next success gets the toast.
      await readBooleanByUser(mark, false, hasCollected => {
        if (hasCollected) return toast('收藏成功')
        setFirstModal(true)
        writeBooleanByUser(mark, true)
      })
      logSchema(page, job.common?.action_bar?.collection_pings)
    }
    collectionChanged.send({ collection_scene: 'search', collection_type: isIntersted ? 0 : 1, ejid })
  })
  const channel = compareVersionJobTab(page.auth_info.version) ? '职位' : '机遇'
  return (
    <>
      <Press
        accessibilityLabel={isIntersted ? '取消收藏' : '收藏'}
        hitSlop={10}
        onPress={useDeliberateTap(isIntersted, send)}
      >
        <Star isCollected={isIntersted} source={DefaultIcons[isIntersted ? 'collected' : 'collect']} />
      </Press>
      {showFirstModal ? (
        <OfferSheet
          title="职位收藏成功~"
          words={`你可以在 ${channel}频道 > 职位收藏 里找到 \r\n 已经收藏的职位进行投递`}
          onHide={() => setFirstModal(false)}
        />
      ) : null}
    </>
  )
}
