import type { ReactNode } from 'react'
import { KTFlatList } from '@/components/list/KTFlatList'
import { StateMessage } from '@/components/page/StateMessage'
import { makeParts } from '@/components/parts/makeParts'
import { text } from '@/components/parts/Part'
import { NoResultHotBoards } from '@/page/search/board/NoResultHotBoards'

interface Props {
  sid?: string
  /** Takes back what narrows the search, where something does. */
  onWiden?: () => void
  /** What was found elsewhere. */
  children?: ReactNode
}

const { Note } = makeParts(tokens => ({
  Note: text({ paddingVertical: 24, fontSize: 14, textAlign: 'center', color: tokens['common-secondary'] }),
}))

const nothing: readonly never[] = []
const drawNothing = () => null

/** The way on for who finds nothing: fewer filters, or what others search for. */
export const NothingFound = ({ sid, onWiden, children }: Props) =>
  onWiden ? (
    <StateMessage state="empty" title="没有符合条件的结果" btnText="清空筛选" onPress={onWiden} />
  ) : (
    <KTFlatList
      data={nothing}
      renderItem={drawNothing}
      ListHeaderComponent={
        <>
          <Note>没有找到相关内容，换个词试试</Note>
          {children}
          <NoResultHotBoards sid={sid} />
        </>
      }
    />
  )
