import { KTFlatList } from '@/components/list/KTFlatList'
import { StateMessage } from '@/components/page/StateMessage'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { NoResultContactRecBoards } from '@/page/search/board/NoResultContactRecBoards'

interface Props {
  sid?: string
  /** Takes the filters away, where there are some. */
  onWiden?: () => void
}

const { Note, Boards } = makeParts(tokens => ({
  Boards: view({ marginHorizontal: 16 }),
  Note: text({ paddingVertical: 24, fontSize: 14, textAlign: 'center', color: tokens['common-secondary'] }),
}))

const nothing: readonly never[] = []
const drawNothing = () => null

/** The way on for who finds nobody: fewer filters, or what others search for and people to know. */
export const NobodyFound = ({ sid, onWiden }: Props) =>
  onWiden ? (
    <StateMessage state="empty" title="没有符合条件的人" btnText="清空筛选" onPress={onWiden} />
  ) : (
    <KTFlatList
      data={nothing}
      renderItem={drawNothing}
      ListHeaderComponent={
        <>
          <Note>没有找到相关的人</Note>
          <Boards>
            <NoResultContactRecBoards sid={sid} />
          </Boards>
        </>
      }
    />
  )
