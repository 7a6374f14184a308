/*
 * Shows the step forms and the education rows as samples. The three steps stand side by side in a
 * horizontal pager, and a form moves on by calling scrollToNextPage. Which steps are done is kept
 * in Steps under their page names and handed back to each form.
 */
import { useRef, useState } from 'react'
import { ScrollView, useWindowDimensions, View } from 'react-native'
import { onStage } from '@/components/sample/onStage'
import { type Samples, samplesOf } from '@/components/sample/Samples'
import { EducationStepForm, WorkStepForm, WorkTimeStepForm } from '@/page/profile/edit/collectionSteps'
import { RegEduFormRows } from '@/page/profile/edit/RegEduFormRows'

const steps = [
  { pageName: 'work', Form: WorkStepForm },
  { pageName: 'education', Form: EducationStepForm },
  { pageName: 'work_time', Form: WorkTimeStepForm },
]

/** The steps in one page, as on the page that completes a profile. */
function Steps() {
  // Both the width of a step and the distance to the next: at 400, the first form scrolls to 400
  // and the second to 800.
  const { width } = useWindowDimensions()
  const pager = useRef<ScrollView>(null)
  const [done, setDone] = useState<Record<string, boolean>>({})
  // Builds on the latest record, so that two reports in a row both stay: work and then education
  // gives a record with both.
  const changeDone = (isDone: boolean, pageName: string) => setDone(known => ({ ...known, [pageName]: isDone }))
  return (
    <ScrollView ref={pager} horizontal pagingEnabled>
      {steps.map(({ pageName, Form }, place) => (
        <View key={pageName} style={{ width }}>
          <Form
            pageName={pageName}
            isDone={done[pageName]}
            changeDone={changeDone}
            scrollToNextPage={() => pager.current?.scrollTo({ x: width * (place + 1) })}
          />
        </View>
      ))}
    </ScrollView>
  )
}

/**
 * One sample shows all three step forms, so the other two are named in alsoCalled.
 */
const samples: Samples[] = [
  {
    name: 'WorkStepForm',
    states: { 几步: onStage(<Steps />, 640) },
    alsoCalled: ['EducationStepForm', 'WorkTimeStepForm'],
  },
  samplesOf(RegEduFormRows, {
    没有填: { data: {} },
    缺一些: { data: { school: '临江大学', degree: 1, start_date: '2021-9' }, verifyedFailed: true },
  }),
]

export default samples
