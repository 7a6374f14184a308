/*
 * Asks what the app is for and offers a gift, then catches the member who returns from the gift
 * page. Whoever comes back gets a dialog that leads to a WeChat adviser, if the server has an
 * address for the kind chosen, and is otherwise sent home. Every way out goes through the shared
 * offer hook except the one to WeChat, which opens the address and leaves by itself.
 */
import { useEffect, useState } from 'react'
import { ConfirmDialog } from '@/components/overlay/ConfirmDialog'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { useRecord } from '@/core/list/useRecord'
import { openSchema } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { ping } from '@/core/tracking/ping'
import { useTapOnce } from '@/core/util/useTapOnce'
import { IntentQuestion } from '@/page/growth/intent/IntentQuestion'
import { getModalInfos } from '@/page/growth/intent/intentApi'
import { guideKindOf } from '@/page/growth/intent/intentOptions'
import { leaveQuestion } from '@/page/growth/intent/leaveQuestion'
import { useGiftVisit } from '@/page/growth/intent/useGiftVisit'
import { useOfferQuestion } from '@/page/growth/intent/useOfferQuestion'

const route = record({ abTest: text })

const { Mask } = makeParts(tokens => ({
  Mask: view({ position: 'absolute', inset: 0, backgroundColor: tokens['bg-page'] }),
}))

/** The page that opens takes so long to cover this one. */
const opening = 1000

/** Asks a new member what the app is for, and offers a gift of the membership that fits. */
export default function GrowthRegistryToVipAction() {
  const { react_id } = usePageContext()
  const { abTest } = useRoute(route)
  const { selectOptions, onSelected, btnInfo, jumpToHome, confirm } = useOfferQuestion(abTest)
  const guides = useRecord({ fetcher: () => getModalInfos() })
  // Hiring goes before job hunting: with both gift rows chosen the kind is hr. With no row chosen
  // it is undefined, and so is the guide below.
  const kind = guideKindOf(selectOptions)
  const modalInfo = kind && guides.data?.[kind]

  const [isGuided, setGuided] = useState(false)
  // Runs when the member is back from the gift. A guide without an address has nothing to open, so
  // the dialog is skipped and the way leads home; that also holds while the guides have not
  // arrived.
  const visit = useGiftVisit(() => (modalInfo?.url ? setGuided(true) : jumpToHome('close')))
  useEffect(() => ping('opinion_inquiries.all.all.show', { version: '1.1', pageType: 'vip' }), [])

  // The address is opened before the question is left, so that the page of the guide is on its way
  // when this one goes.
  const goToWechat = () => {
    openSchema(react_id, modalInfo?.url)
    ping('opinion_inquiries.wechat_guide.wechat_guide.click', { type: kind })
    leaveQuestion(react_id, opening)
  }
  // While the guide closes it can still be tapped: the first answer counts.
  const answerGuide = useTapOnce((isWanted: boolean) => {
    // Closes the dialog for either answer. Pressing OK goes to WeChat; closing the dialog counts
    // as a no and leads home.
    setGuided(false)
    if (isWanted) goToWechat()
    else jumpToHome('modal')
  })
  return (
    <IntentQuestion
      title="你想用栖栖做什么？"
      subtitle="选择后可领取会员福利"
      options={selectOptions}
      onToggle={onSelected}
      onClose={() => jumpToHome('close')}
      main={{ text: btnInfo.btnText, onPress: () => jumpToHome('enter') }}
      second={{ text: btnInfo.btnVipText, onPress: () => confirm() && visit.leave() }}
    >
      {visit.showMask ? <Mask /> : null}
      <ConfirmDialog
        visible={isGuided}
        title={modalInfo?.title ?? '添加专属顾问'}
        contentText={modalInfo?.desc ?? '在微信里添加顾问，随时为你答疑'}
        okText="去微信添加"
        onOk={() => answerGuide(true)}
        onRequestClose={() => answerGuide(false)}
      />
    </IntentQuestion>
  )
}
