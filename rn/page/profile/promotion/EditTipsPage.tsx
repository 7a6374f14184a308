/*
 * Lets a member edit a short text, preview it and save it. The loaded record gives the form its
 * initial value, each change comes back from the view through `set`, and the success sheet shows
 * the same `values.tip`. A save ends in that sheet or in a toast, and `modals` holds which sheet
 * is open.
 */
import { BackButton } from '@/components/bar/BackButton'
import { TitleBar } from '@/components/bar/TitleBar'
import { Page } from '@/components/page/Page'
import { RecordLoader } from '@/components/page/RecordLoader'
import { useForm } from '@/core/form/useForm'
import { useLeave } from '@/core/form/useLeave'
import { useRecord } from '@/core/list/useRecord'
import { afterSheet } from '@/core/message/afterSheet'
import { toast } from '@/core/message/toast'
import { openNodePage } from '@/core/navigation/openers/openNodePage'
import { usePageContext } from '@/core/page/PageContext'
import { createRootPage } from '@/core/store/createRootPage'
import { countOf, EditTipsView, longestTip } from '@/page/profile/promotion/EditTipsView'
import { PreviewSheet } from '@/page/profile/promotion/PreviewSheet'
import { SuccessSheet } from '@/page/profile/promotion/SuccessSheet'
import { loadTips, saveTips } from '@/page/profile/promotion/tipsApi'
import { tipsModals } from '@/page/profile/promotion/tipsModals'
import { useOffer } from '@/page/profile/promotion/useOffer'
import { useTipsModals } from '@/page/profile/promotion/useTipsModals'
import { contactCardData } from '@/page/record/person/ContactCardData'

/**
 * Uses the measure and the limit that the view exports, so both stay in one place. A text of
 * exactly `longestTip` passes; one more brings the toast and false.
 */
function check({ tip }: { tip: string }) {
  if (countOf(tip) <= longestTip) return true
  toast(`小广播最多${longestTip}个字`)
  return false
}

function EditTips() {
  const { req } = usePageContext()
  const modals = useTipsModals()
  const offer = useOffer()
  const record = useRecord({ fetcher: loadTips })
  // A card handed over by the route wins over the loaded one. Without either it stays undefined,
  // and a save then ends in the toast.
  const card = contactCardData(req.card) ?? record.data?.card
  // The text is empty until the record has arrived. After a save the sheet needs both a card and
  // `hidePopups` unset; if one of these fails, the toast tells the news instead.
  const { values, isChanged, isSending, set, submit } = useForm({
    initial: { tip: record.data?.tip ?? '' },
    check,
    save: saveTips,
    // Who has paid, or has no card yet, needs no more than the news.
    onSaved: () => (card && !modals.hidePopups ? modals.setModalVisible(true) : toast('保存成功')),
  })
  const leave = useLeave(isChanged)
  // The sheet is told to close first, and the opening of the member centre is left to `afterSheet`
  // rather than done at once.
  const goToMember = () => {
    modals.setModalVisible(false)
    afterSheet(() => openNodePage('uh_memlist', { fr: 'edit_tips' }, { title: '会员中心' }))
  }
  // The page brings its own title bar so that the back button goes through `leave`, which knows of
  // unsaved changes. The two sheets stand outside the loader, and their visibility comes from
  // `modals` alone.
  return (
    <Page CustomTitleBar={<TitleBar title="编辑小广播" leftComponent={<BackButton onPress={leave} />} />}>
      <RecordLoader record={record}>
        {() => (
          <EditTipsView
            tip={values.tip}
            isSending={isSending}
            getCount={tip => set({ tip })}
            setTips={submit}
            onPreview={viewType => modals.setImgModalVisible(true, viewType)}
          />
        )}
      </RecordLoader>
      <SuccessSheet
        visible={modals.modalVisible}
        card={card}
        tip={values.tip}
        offer={offer}
        onPromote={goToMember}
        onClose={() => modals.setModalVisible(false)}
      />
      <PreviewSheet
        visible={modals.imgModalVisible}
        viewType={modals.viewType}
        onClose={() => modals.setImgModalVisible(false)}
      />
    </Page>
  )
}

/** A short text of the member's that membership shows in more places. */
const EditTipsPage = createRootPage(EditTips, { tips: tipsModals })

/**
 * The wrapped page is what goes out, not `EditTips`, because the `tips` store is given to it at
 * the wrapping.
 */
export default EditTipsPage
