/*
 * Reads the company from the route and shows either the rating form or a notice that the company
 * account is missing. Around the form it puts a page whose back button asks before leaving. The
 * ref `cancelRating` is shared with the form: a confirmed quit sets it, and the form's cleanup
 * reads it to tell that quit from other ways of closing.
 */
import { useEffect, useRef, useState } from 'react'
import { BackButton } from '@/components/bar/BackButton'
import { TitleBar } from '@/components/bar/TitleBar'
import { Page } from '@/components/page/Page'
import { setSwipeEnable } from '@/core/device/swipe'
import { useLeave } from '@/core/form/useLeave'
import { showDialog } from '@/core/message/showDialog'
import { goBack } from '@/core/navigation/goBack'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { logV2 } from '@/core/tracking/pingUrls'
import { useTapOnce } from '@/core/util/useTapOnce'
import { CorpAccountMissingView } from '@/page/company/data/CorpAccountMissingView'
import { CompanyRatingForm } from '@/page/company/review/edit/CompanyRatingForm'

const route = record({ webcid: text, cname: text, fr: text, from: text })

/** A member rates a company. */
export default function CompanyRatingEditor() {
  const { webcid, cname, fr, from } = useRoute(route)
  // `||` lets an empty `fr` fall through to `from`. An empty webcid counts as missing too, so
  // Editor can rely on a real string.
  return webcid ? <Editor webcid={webcid} cname={cname} fr={fr || from} /> : <CorpAccountMissingView />
}

interface Props {
  webcid: string
  cname?: string
  /** Where the member came from. */
  fr?: string
}

function Editor({ webcid, cname = '公司', fr }: Props) {
  const page = usePageContext()
  const { react_id } = page
  const cancelRating = useRef(false)
  const [isOpen, setOpen] = useState(false)

  useEffect(() => {
    logV2(page, 'review_edit.all.all.show', { fr })
    // The page is still on its way in until then, and the host minds its gestures.
    const timer = setTimeout(() => {
      setOpen(true)
      setSwipeEnable(react_id, false)
    }, 400)
    // A page closed within 400 ms never switches the gesture off.
    return () => clearTimeout(timer)
  }, [page, react_id, fr])

  const onBack = useTapOnce(() => {
    const quit = () => {
      // Set before goBack, because the form logs the quit only if it finds this true while it
      // unmounts.
      cancelRating.current = true
      goBack(react_id)
    }
    const buttons = [{ text: '取消填写', onPress: quit }, { text: '继续填写' }]
    showDialog('', '你对公司的评分将会帮助其他求职者，确定不继续填写了吗？', buttons)
  })
  const leave = useLeave(isOpen, { ask: onBack, close: onBack })
  return (
    <Page CustomTitleBar={<TitleBar title={`点评${cname}`} leftComponent={<BackButton onPress={leave} />} />}>
      <CompanyRatingForm webcid={webcid} fr={fr} cancelRating={cancelRating} />
    </Page>
  )
}
