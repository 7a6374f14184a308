/*
 * Draws what stands below the list of themes, from the state of the store alone. The checks run in
 * order and the first that fits wins: a failed page, then the loader, then further pages, and last
 * the end of the list.
 */
import { observer } from 'mobx-react-lite'
import { FooterLoader } from '@/components/loader/FooterLoader'
import { Spin } from '@/components/loader/Spin'
import { BlockLoader } from '@/components/page/BlockLoader'
import { PageStateParts } from '@/components/page/PageStateParts'
import { makeParts } from '@/components/parts/makeParts'
import { image, text, view } from '@/components/parts/Part'
import type { ScoringSubjectListStore } from '@/page/content/anonymous/scoring/ScoringSubjectListStore'
import emptyList from '@/resource/kit/state/emptyList.png'

interface Props {
  store: ScoringSubjectListStore
}

const { emptyText: EmptyText } = PageStateParts
const { Loading, End, EndText, Empty, Picture } = makeParts(tokens => ({
  Loading: view({ height: 56, justifyContent: 'center' }, { listed: { backgroundColor: tokens['bg-card'] } }),
  End: view({ height: 80, alignItems: 'center', justifyContent: 'center' }),
  EndText: text({ fontSize: 12, color: tokens['common-tertiary'] }),
  Empty: view({ minHeight: 280, alignItems: 'center', justifyContent: 'center' }),
  Picture: image({ width: 144, height: 120, marginBottom: 8 }),
}))

/**
 * Lets the loader fit into the row of 56 without a minimum height of its own.
 */
const inRow = { minHeight: 0 }

/** How the list of themes ends. */
export const ScoringListFooter = observer(function ScoringListFooter({ store }: Props) {
  const { pageStatus, pageErrorMsg, loaderStatus, loadMoreStatus, list, webcid, isClosed } = store
  const listed = list.length > 0
  const retry = () => store.initPage(webcid)
  // With themes in sight the error is a line below them; without any it takes a block with the
  // message of the page. Both start the page again.
  if (pageStatus === 'error')
    return listed ? (
      <FooterLoader status="error" onErrorClick={retry} />
    ) : (
      <BlockLoader status="error" loaderErrorTitle={pageErrorMsg} onErrorClick={retry} />
    )
  if (loaderStatus === 'loading' || loaderStatus === 'error')
    return (
      <Loading listed={listed}>
        <BlockLoader status={loaderStatus} CustomLoadingView={<Spin />} wrapperStyle={inRow} />
      </Loading>
    )
  // A failed further page is asked for again through loadMore, so the themes above need not be
  // loaded anew.
  if (loadMoreStatus === 'loading' || loadMoreStatus === 'error')
    return (
      <FooterLoader
        status={loadMoreStatus}
        errorText={`${store.loaderErrorMsg}，点击重试`}
        onErrorClick={store.loadMore}
      />
    )
  // Only 'empty' means that the list has ended; any other status that gets this far draws nothing.
  // With three themes listed the closing line follows, with none the picture and a text that
  // depends on isClosed.
  if (loadMoreStatus !== 'empty') return null
  return listed ? (
    <End>
      <EndText>- 我是有底线的 -</EndText>
    </End>
  ) : (
    <Empty>
      <Picture source={emptyList} resizeMode="contain" />
      <EmptyText>{isClosed ? '暂无权限' : '暂时没有评分'}</EmptyText>
    </Empty>
  )
})
