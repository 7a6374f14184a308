/*
 * Shows a horizontal strip of tabs in which a tapped tab is marked and scrolled towards the
 * middle. Layout events fill a record of positions, and a tap hands that record to
 * scrollItemToCenter together with the scroll view. Only the chosen index is state; the rest sits
 * in refs.
 */
import { useRef, useState } from 'react'
import { ScrollView } from 'react-native'
import { scrollItemToCenter } from '@/components/layout/scrollItemToCenter'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'
import type { Samples } from '@/components/sample/Samples'

const { Tab, Label } = makeParts(tokens => ({
  Tab: touchable({ paddingHorizontal: 12, paddingVertical: 10 }),
  Label: text(
    { fontSize: 14, color: tokens['common-secondary'] },
    { active: { fontWeight: 'bold', color: tokens['common-primary'] } },
  ),
}))

/**
 * The names serve as keys and have to differ. There are enough of them to run past the edge of a
 * narrow screen.
 */
const industries = ['全部', '互联网', '人工智能', '企业服务', '金融', '汽车', '教育', '医疗健康', '文化传媒', '新能源']

function Industries() {
  const [chosen, choose] = useState(0)
  const scrollView = useRef<ScrollView>(null)
  // Holds the scroll view's layout under scrollView and each tab's under its index. Being a ref,
  // it can be written during layout without causing another render.
  const layouts = useRef<Parameters<typeof scrollItemToCenter>[1]['layouts']>({})
  return (
    <ScrollView
      ref={scrollView}
      horizontal
      showsHorizontalScrollIndicator={false}
      onLayout={({ nativeEvent }) => {
        // Replaced at each layout event, so a later resize is taken into account.
        layouts.current.scrollView = nativeEvent.layout
      }}
    >
      {industries.map((industry, index) => (
        <Tab
          key={industry}
          onLayout={({ nativeEvent }) => {
            // Uses the same index that the tap passes on, so the two have to stay in step.
            layouts.current[index] = nativeEvent.layout
          }}
          onPress={() => {
            choose(index)
            // Both refs are read at the moment of the tap, when the view is mounted and its
            // layouts have come in; read during the first render, they would be null and empty.
            scrollItemToCenter(index, { scrollView: scrollView.current, layouts: layouts.current })
          }}
        >
          <Label active={index === chosen}>{industry}</Label>
        </Tab>
      ))}
    </ScrollView>
  )
}

export default { name: 'scrollItemToCenter', states: { 点到中间: <Industries /> } } satisfies Samples
