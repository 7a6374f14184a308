/*
 * Exports samples of `PagedFlatList` fed by `usePagedList`, with made-up answers in place of a
 * server: three pages, a failing further page, a failing first page and an empty list.
 */
import { PagedFlatList } from '@/components/list/PagedFlatList'
import { allOnStage } from '@/components/sample/onStage'
import type { Samples } from '@/components/sample/Samples'
import { renderSampleRow, sampleRows } from '@/components/sample/sampleRows'
import { usePagedList } from '@/core/list/usePagedList'

type Answer = (page: number) => { list: string[]; remain: boolean }

const pause = (milliseconds: number) => new Promise(resolve => setTimeout(resolve, milliseconds))
/**
 * Called within the async fetcher, so the throw becomes a rejection, with the message in `msg`.
 */
const refuse = () => {
  throw { msg: '服务器开小差了' }
}
const keyOf = (row: string) => row

function SampleList({ answer }: { answer: Answer }) {
  const fetcher = async (page: number) => {
    await pause(600)
    // The hook wants the answer together with the page to ask for next.
    return [answer(page), page + 1] as const
  }
  return (
    <PagedFlatList
      pages={usePagedList({ fetcher })}
      keyExtractor={keyOf}
      renderItem={renderSampleRow}
      nestedScrollEnabled
    />
  )
}

/**
 * Pages count from 0. With `page < 2`, pages 0 and 1 announce another and page 2 is the last;
 * `page ? … : …` lets page 0 through and refuses the later ones.
 */
const samples: Samples = {
  name: 'PagedFlatList',
  alsoCalled: ['usePagedList'],
  states: allOnStage(
    {
      三页: <SampleList answer={page => ({ list: sampleRows(page * 10), remain: page < 2 })} />,
      下一页失败: <SampleList answer={page => (page ? refuse() : { list: sampleRows(0, 8), remain: true })} />,
      失败: <SampleList answer={refuse} />,
      空: <SampleList answer={() => ({ list: [], remain: false })} />,
    },
    320,
  ),
}
export default samples
