import { useRef, useState } from 'react'
import { ScrollView, useWindowDimensions, View } from 'react-native'
import { onStage } from '@/components/sample/onStage'
import { type Samples, samplesOf } from '@/components/sample/Samples'
import { EducationStepForm, WorkStepForm } from '@/page/profile/edit/collectionSteps'
import { RegEduFormRows } from '@/page/profile/edit/RegEduFormRows'

/** Both steps in one page, as on the page that completes a profile. */
function BothSteps() {
  const { width } = useWindowDimensions()
  const pager = useRef<ScrollView>(null)
  const [done, setDone] = useState<Record<string, boolean>>({})
  const step = {
    changeDone: (isDone: boolean, pageName: string) => setDone(known => ({ ...known, [pageName]: isDone })),
    scrollToNextPage: () => pager.current?.scrollTo({ x: width }),
  }
  return (
    <ScrollView ref={pager} horizontal pagingEnabled>
      <View style={{ width }}>
        <WorkStepForm {...step} pageName="work" isDone={done.work} />
      </View>
      <View style={{ width }}>
        <EducationStepForm {...step} pageName="education" isDone={done.education} />
      </View>
    </ScrollView>
  )
}

const samples: Samples[] = [
  { name: 'WorkStepForm', states: { 两步: onStage(<BothSteps />, 640) }, alsoCalled: ['EducationStepForm'] },
  samplesOf(RegEduFormRows, {
    没有填: { data: {} },
    缺一些: { data: { school: '临江大学', degree: 1, start_date: '2021-9' }, verifyedFailed: true },
  }),
]

export default samples
