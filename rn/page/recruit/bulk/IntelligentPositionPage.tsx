/*
 * Joins the search bar, the two filters, the list and the success dialog to one
 * IntelligentPositionStore. A filter or a submitted word goes to chooseList, which empties the
 * list and loads it anew; the observer then draws what the store holds. Only the search layer is
 * state of the page itself: it is on while the field has focus. Pressing it dismisses the
 * keyboard, and the blur that follows turns it off again.
 */
import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { Keyboard } from 'react-native'
import { ConfirmDialog } from '@/components/overlay/ConfirmDialog'
import { Page } from '@/components/page/Page'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { usePageContext } from '@/core/page/PageContext'
import { injectStore, useStore } from '@/core/store/injectStore'
import { ping } from '@/core/tracking/ping'
import { AreaSelector } from '@/page/job/AreaSelector'
import { CategorySelector } from '@/page/job/CategorySelector'
import { FoundList } from '@/page/recruit/bulk/FoundList'
import type { Level1, Level2 } from '@/page/recruit/bulk/foundFilters'
import { IntelligentPositionEmpty } from '@/page/recruit/bulk/IntelligentPositionEmpty'
import { IntelligentPositionSearchBar } from '@/page/recruit/bulk/IntelligentPositionSearchBar'
import { IntelligentPositionStore } from '@/page/recruit/bulk/IntelligentPositionStore'

/**
 * Cover stays mounted. While it is not shown, pointerEvents 'none' lets presses through to the
 * list below; without that, an invisible layer would swallow them.
 */
const { Content, Head, Found, Count, Cover } = makeParts(tokens => ({
  Content: view({ flex: 1 }),
  Head: view({ flexDirection: 'row', alignItems: 'center', gap: 16, minHeight: 44, paddingHorizontal: 16 }),
  Found: text({ flex: 1, fontSize: 13, color: tokens['common-secondary'] }),
  Count: text({ fontWeight: '600', color: tokens['common-blue'] }),
  Cover: touchable(
    { position: 'absolute', inset: 0, opacity: 0, backgroundColor: '#000000', pointerEvents: 'none' },
    { shown: { opacity: 0.4, pointerEvents: 'auto' } },
  ),
}))

/**
 * Both levels come together, so a new province is never paired with the city of the one before.
 */
interface Choice {
  level1: Level1
  level2: Level2
}

const FoundPositions = observer(function FoundPositions() {
  const page = usePageContext()
  // The string has to equal the key under which injectStore is given the class at the end of the
  // file.
  const store = useStore<IntelligentPositionStore>('IntelligentPositionStore')
  const [searchLayerStatus, handleSearchLayer] = useState(false)
  useEffect(() => {
    ping('intelligence_issue_job_page')
    // What open returns is the effect's cleanup: it closes the store on unmount, and also before
    // opening it again when auth_info changes.
    return store.open(page.auth_info)
  }, [store, page.auth_info])

  const { basicData, total, loaderStatus } = store
  // A total of 0 is shown only once a load has ended, with 'success' or 'empty'. During the first
  // load it is 0 as well, but says nothing yet. A total above 0 is shown whatever the status.
  const isCounted = total > 0 || loaderStatus === 'success' || loaderStatus === 'empty'
  const handleLocalChange = ({ level1, level2 }: Choice) => {
    // The promise is dropped on purpose with void: the page follows the load through the store's
    // loaderStatus.
    void store.chooseList({ locals_selected_level1: level1, locals_selected_level2: level2 })
    ping('intelligence_issue_job_area_confirm_click', { province: level1.name, city: level2.name })
  }
  const handleMajorChange = ({ level1, level2 }: Choice) => {
    // Changes the majors alone. chooseList merges them, so the chosen area and the word stay in
    // force.
    void store.chooseList({ majors_selected_level1: level1, majors_selected_level2: level2 })
    const names = { first_classify: level1.name, second_classify: level2.name }
    ping('intelligence_issue_job_classify_confirm_click', names)
  }
  return (
    <Page pageTitle="智能发布职位">
      <IntelligentPositionSearchBar
        handleSearchLayer={handleSearchLayer}
        handleInputValue={word => void store.chooseList({}, word)}
      />
      <Content>
        <Head>
          <Found>
            {isCounted ? (
              <>
                共发现<Count>{` ${total} `}</Count>个职位
              </>
            ) : null}
          </Found>
          <AreaSelector
            locals={basicData.locals}
            selected_level1={basicData.locals_selected_level1}
            selected_level2={basicData.locals_selected_level2}
            onChange={handleLocalChange}
          />
          <CategorySelector
            majors={basicData.majors}
            selected_level1={basicData.majors_selected_level1}
            selected_level2={basicData.majors_selected_level2}
            onChange={handleMajorChange}
          />
        </Head>
        {loaderStatus === 'empty' ? <IntelligentPositionEmpty context={page} /> : <FoundList />}
        <Cover
          shown={searchLayerStatus}
          accessibilityLabel="结束搜索"
          aria-hidden={!searchLayerStatus}
          activeOpacity={1}
          onPress={() => Keyboard.dismiss()}
        />
      </Content>
      <ConfirmDialog
        visible={store.successModalVisible}
        title="发布成功"
        contentText={store.successWord}
        singleBtn
        onRequestClose={store.hideSuccess}
      />
    </Page>
  )
})

/** Positions that the company advertises elsewhere: many can be published at once. */
const IntelligentPositionPage = injectStore(FoundPositions, { IntelligentPositionStore })
export default IntelligentPositionPage
