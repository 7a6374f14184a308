/*
 * Runs `useRecord` and `RecordLoader` together on a pretended request, so that the samples pass
 * through loading before they show a record or a failure.
 */
import { RecordLoader } from '@/components/page/RecordLoader'
import { allOnStage } from '@/components/sample/onStage'
import type { Samples } from '@/components/sample/Samples'
import { renderSampleRow } from '@/components/sample/sampleRows'
import { useRecord } from '@/core/list/useRecord'

const pause = (milliseconds: number) => new Promise(resolve => setTimeout(resolve, milliseconds))

function SampleRecord({ name }: { name?: string }) {
  const fetcher = async () => {
    await pause(600)
    // Without a name the request fails, and its `msg` becomes the title of the failed block by way
    // of `errorMsg`.
    if (!name) throw { msg: '该用户已注销' }
    return name
  }
  return <RecordLoader record={useRecord({ fetcher })}>{item => renderSampleRow({ item })}</RecordLoader>
}

const samples: Samples = {
  name: 'RecordLoader',
  alsoCalled: ['useRecord'],
  states: allOnStage({ 有数据: <SampleRecord name="林晚" />, 失败: <SampleRecord /> }, 280),
}
export default samples
