/*
 * Draws what follows the companies, or what replaces them when there are none. With rows present,
 * loading and errors appear as a footer beneath them; without rows they fill a block, and an empty
 * result gets a picture. Both forms retry through the same fetchMore.
 */
import { observer } from 'mobx-react-lite'
import { Image } from 'react-native'
import { FooterLoader } from '@/components/loader/FooterLoader'
import { BlockLoader } from '@/components/page/BlockLoader'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import type { CompanyTabStore } from '@/page/job/company/CompanyTabStore'
import emptyList from '@/resource/kit/state/emptyList.png'

const { Empty, EmptyText } = makeParts(tokens => ({
  Empty: view({ alignItems: 'center', gap: 47, paddingTop: 80 }),
  EmptyText: text({ fontSize: 14, lineHeight: 20, color: tokens['common-tertiary'] }),
}))

const picture = { width: 120, height: 77 }
const high = { height: 126 }
/** The end of a list that is no longer shows by itself. */
const shortList = 3

/** What stands below the companies, or in their place. */
export const CompanyListEnd = observer(function CompanyListEnd({ store }: { store: CompanyTabStore }) {
  const { list, total, pages } = store
  const { status, moreStatus, errorMsg, fetchMore } = pages.of(list)
  // With nothing more to load and a total of 3 the footer stays idle; with a total of 4 it
  // announces the end.
  const isShort = moreStatus === 'empty' && total <= shortList
  if (list.length > 0) {
    return (
      <FooterLoader
        status={moreStatus === 'success' || isShort ? 'idle' : moreStatus}
        errorText={`${errorMsg}，点击重试`}
        onErrorClick={fetchMore}
        wrapperStyle={high}
      />
    )
  }
  if (status === 'loading' || status === 'error') {
    return <BlockLoader status={status} loaderErrorTitle={errorMsg} onErrorClick={fetchMore} wrapperStyle={tall} />
  }
  // Reached when the list is empty and its status is neither loading nor error.
  return (
    <Empty>
      <Image source={emptyList} resizeMode="contain" style={picture} />
      <EmptyText>暂无热招公司职位~</EmptyText>
    </Empty>
  )
})

/**
 * May stand below the component, as it is read at render, after the module has run.
 */
const tall = { minHeight: 320 }
