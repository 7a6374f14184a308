/*
 * Puts the poster and the link preview into two swipeable tabs above a board of channels. The
 * store says which form is in view, and the board is built anew from it whenever tab_index
 * changes. A change of tab is only reported through onChangeForm; nothing here writes tab_index,
 * so the caller has to, or the board keeps offering the channels of the old form.
 */
import { observer } from 'mobx-react-lite'
import { useRef } from 'react'
import { SpringSlideIn } from '@/components/motion/SpringSlideIn'
import { makeParts } from '@/components/parts/makeParts'
import { part, scrollView, view } from '@/components/parts/Part'
import { ScrollableTabView } from '@/components/tab/ScrollableTabView'
import { PADDING_BOTTOM } from '@/components/theme/textStyles'
import type { JobCardRecord } from '@/page/job/JobCardRecord'
import { JobLinkPreview } from '@/page/job/share/JobLinkPreview'
import { JobPoster } from '@/page/job/share/JobPoster'
import type { JobShareOption, JobShareStore } from '@/page/job/share/JobShareStore'
import { ShareTitles } from '@/page/job/share/ShareTitles'
import { ShareBoard } from '@/page/post/bar/share/ShareBoard'

interface Props {
  job: JobCardRecord
  store: JobShareStore
  onChangeForm: (index: number, action: 'tap' | 'swipe') => void
  onChoose: (option: JobShareOption) => void
  onCancel: () => void
}

/**
 * The board keeps 16 below it where PADDING_BOTTOM is 0.
 */
const { Frame, Board, Form } = makeParts(tokens => ({
  Frame: view({ flex: 1 }),
  Form: scrollView({ flex: 1, padding: 16 }),
  Board: part(SpringSlideIn, {
    height: 200,
    marginTop: 12,
    marginHorizontal: 16,
    marginBottom: PADDING_BOTTOM || 16,
    paddingTop: 16,
    borderRadius: 16,
    backgroundColor: tokens['bg-card'],
  }),
}))

/** The two forms in which a job can be shared, and where the one in view can go. */
export const JobShareView = observer(function JobShareView({ job, store, onChangeForm, onChoose, onCancel }: Props) {
  // Tells a tap on a title from a swipe, as onChangeTab reports both alike. A ref does, since
  // nothing drawn depends on it.
  const isTap = useRef(false)
  const tap = (goToPage: () => void) => {
    // The flag is up only while goToPage runs, so a tap counts as one only if the tab view reports
    // the change within that call. A later report would be taken for a swipe.
    isTap.current = true
    goToPage()
    isTap.current = false
  }
  // The order matters: the index of a tab is also the store's tab_index, 0 for the poster and 1
  // for the link.
  const [poster, link] = store.tabs
  return (
    <Frame>
      <ScrollableTabView
        onChangeTab={({ i }) => onChangeForm(i, isTap.current ? 'tap' : 'swipe')}
        renderTabBar={() => <ShareTitles onTap={tap} />}
      >
        <Form tabLabel={poster} showsVerticalScrollIndicator={false}>
          <JobPoster ref={store.poster} job={job} />
        </Form>
        <Form tabLabel={link} showsVerticalScrollIndicator={false}>
          <JobLinkPreview data={job} />
        </Form>
      </ScrollableTabView>
      <Board>
        <ShareBoard
          data={store.share_data(false, store.tab_index)}
          title="分享到："
          onChoose={onChoose}
          onCancel={onCancel}
        />
      </Board>
    </Frame>
  )
})
