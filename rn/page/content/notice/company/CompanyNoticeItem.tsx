/*
 * Shows one company notice in a list and records when it is first seen. Opening and recording go
 * through CompanyNoticeLogModel with the page's context, while unfolding is sent to the page's
 * store as an action.
 */
import { FirstShowView } from '@/components/layout/FirstShowView'
import { usePageContext } from '@/core/page/PageContext'
import { createAction } from '@/core/store/createReducer'
import { useTapOnce } from '@/core/util/useTapOnce'
import type { CompanyNotice } from '@/page/content/notice/company/CompanyNotice'
import { CompanyNoticeLogModel } from '@/page/content/notice/company/CompanyNoticeLogModel'
import { FeedNoticeView } from '@/page/content/notice/feed/FeedNoticeView'

interface Props {
  data: CompanyNotice
  /** Its place in the list. */
  idx: number
}

/**
 * Only fixes the payload's type; the action itself is made when the notice is unfolded. It names
 * the notice by place alone, so idx must match the store's list.
 */
const addComment = createAction('notice_add_comment')<{ idx: number }>

export function CompanyNoticeItem({ data, idx }: Props) {
  const context = usePageContext()
  // Card and avatar share this one handler, so useTapOnce guards them together.
  const open = useTapOnce(() => CompanyNoticeLogModel.OpenNoticeItem(context, data))
  const onShow = () => {
    CompanyNoticeLogModel.logNoticeShow(context, data)
    if (data.sub_notis_text) CompanyNoticeLogModel.logMultipleShow(context, data)
  }
  return (
    <FirstShowView onFirstShow={onShow}>
      <FeedNoticeView
        data={data}
        onPress={open}
        onPressAvatar={open}
        onUnfold={() => context.store?.dispatch(addComment({ idx }))}
      />
    </FirstShowView>
  )
}
