/*
 * Exports two samples of `KTFlatList` over the same 2000 rows: one that can be pulled to refresh,
 * and one that jumps to a row far below what has been drawn.
 */
import { useRef, useState } from 'react'
import type { FlatList } from 'react-native'
import { Button } from '@/components/button/Button'
import { KTFlatList } from '@/components/list/KTFlatList'
import { onStage } from '@/components/sample/onStage'
import type { Samples } from '@/components/sample/Samples'
import { renderSampleRow, sampleRows } from '@/components/sample/sampleRows'

const rows = sampleRows(0, 2000)

function SampleList() {
  const [refreshing, setRefreshing] = useState(false)
  const [refreshTips, setTips] = useState('')
  // Stands in for a request of 800 ms. The tip stays the same text from the second refresh on, so
  // it is the end of `refreshing` that has it shown again.
  const refresh = () => {
    setRefreshing(true)
    setTimeout(() => {
      setRefreshing(false)
      setTips('加载成功')
    }, 800)
  }
  return (
    <KTFlatList
      data={rows}
      keyExtractor={row => row}
      renderItem={renderSampleRow}
      nestedScrollEnabled
      refreshing={refreshing}
      refreshTips={refreshTips}
      onRefresh={refresh}
    />
  )
}

function FarRows() {
  const list = useRef<FlatList<string>>(null)
  // Indexes count from 0, so 400 is the row the button calls the 401st; `viewPosition: 0.5` puts
  // it in the middle of the list.
  const go = () => list.current?.scrollToIndex({ index: 400, viewPosition: 0.5, animated: false })
  return (
    <>
      <Button type="button_s_fixed_gray_round" onClick={go}>
        去第 401 位
      </Button>
      <KTFlatList
        listRef={list}
        data={rows}
        keyExtractor={row => row}
        renderItem={renderSampleRow}
        nestedScrollEnabled
      />
    </>
  )
}

const samples: Samples = {
  name: 'KTFlatList',
  states: { 两千行: onStage(<SampleList />, 300), 没画过的行: onStage(<FarRows />, 300) },
}
export default samples
