import { useState } from 'react'
import { KTFlatList } from '@/components/list/KTFlatList'
import { onStage } from '@/components/sample/onStage'
import type { Samples } from '@/components/sample/Samples'
import { renderSampleRow, sampleRows } from '@/components/sample/sampleRows'

const rows = sampleRows(0, 2000)

function SampleList() {
  const [refreshing, setRefreshing] = useState(false)
  const [refreshTips, setTips] = useState('')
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

const samples: Samples = { name: 'KTFlatList', states: { 两千行: onStage(<SampleList />, 300) } }
export default samples
