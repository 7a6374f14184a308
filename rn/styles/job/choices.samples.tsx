/*
 * Shows two ways to choose: wheels that take the row under a band, and chips that can be removed.
 * Each wheel and each set of chips keeps its choice in its own state, so the two salary columns
 * scroll independently. The wheel's paddings and row height have to agree with the numbers in
 * WheelPickerStyles.
 */
import { useState } from 'react'
import { ScrollView, TextInput, View } from 'react-native'
import { useStartAt } from '@/components/picker/useStartAt'
import type { Samples } from '@/components/sample/Samples'
import close from '@/resource/kit/icon/close.png'
import search from '@/resource/kit/icon/search.png'
import { TagSelectStyles as Tags } from '@/styles/job/TagSelectStyles'
import { WheelPickerStyles as Wheel } from '@/styles/job/WheelPickerStyles'

/**
 * Has to equal the height of PickerItem and ChosenLine, or the rows would come to rest beside the
 * band.
 */
const rowHeight = 44

const Column = ({ title, options }: { title: string; options: string[] }) => {
  // Row 2 matches the starting offset of two rows below, so the emphasis is right before the first
  // scroll event.
  const [chosen, setChosen] = useState(2)
  const start = useStartAt(2 * rowHeight)
  // The title takes 24 + 20 + 16 = 60, and 88 of padding put row 0 at 148, the band's top. Of the
  // 285, 225 remain for the list, so 225 - 88 - 44 = 93 below lets the last row reach the band
  // too. An offset of 100 gives 100 / 44, rounded to row 2.
  return (
    <View style={{ flex: 1 }}>
      <Wheel.PickerSubTitle>{title}</Wheel.PickerSubTitle>
      <ScrollView
        {...start}
        showsVerticalScrollIndicator={false}
        snapToInterval={rowHeight}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => setChosen(Math.round(nativeEvent.contentOffset.y / rowHeight))}
        contentContainerStyle={{ paddingTop: 2 * rowHeight, paddingBottom: 93 }}
      >
        {options.map((option, index) => (
          <Wheel.PickerItem key={option} isChosen={index === chosen}>
            {option}
          </Wheel.PickerItem>
        ))}
      </ScrollView>
    </View>
  )
}

const salaries = [10, 15, 20, 25, 30, 40, 50].map(thousands => `${thousands}K`)

/**
 * A skill's name is both its key and what removal filters by, so the names must differ.
 */
const TagSelect = ({ skills }: { skills: string[] }) => {
  // The passed skills are just the starting value. Later changes live in this state, and once it
  // is empty the tip appears.
  const [chosen, setChosen] = useState(skills)
  return (
    <View style={{ height: 240, marginHorizontal: -16, backgroundColor: '#FFFFFF' }}>
      <Tags.Container>
        <Tags.ContentContainer>
          <Tags.InputWrapper>
            <Tags.TagIcon source={search} tintColor="#AFB1BC" />
            <TextInput
              placeholder="搜索技能，最多选 5 个"
              placeholderTextColor="#AFB1BC"
              style={{ flex: 1, height: 40, paddingHorizontal: 8, fontSize: 14, color: '#15161F' }}
            />
          </Tags.InputWrapper>
          <Tags.SelectTagWrapper>
            {chosen.map(skill => (
              <Tags.SelectItem key={skill}>
                <Tags.SelectText numberOfLines={1}>{skill}</Tags.SelectText>
                <Tags.RightIconWrapper
                  accessibilityLabel={`去掉${skill}`}
                  onPress={() => setChosen(chosen.filter(other => other !== skill))}
                >
                  <Tags.RightIcon source={close} tintColor="#6E727A" />
                </Tags.RightIconWrapper>
              </Tags.SelectItem>
            ))}
          </Tags.SelectTagWrapper>
          {chosen.length === 0 && (
            <Tags.tipWrapper>
              <Tags.tipContent>选好技能，招聘者更容易找到你</Tags.tipContent>
            </Tags.tipWrapper>
          )}
        </Tags.ContentContainer>
      </Tags.Container>
    </View>
  )
}

/**
 * ChosenLine comes after the columns so that it is drawn over them. The second column lacks the
 * first salary, so at the start 20K stands beside 25K. The fifth skill is long enough to be cut at
 * one line.
 */
const samples: Samples[] = [
  {
    name: 'WheelPickerStyles',
    states: {
      期望薪资: (
        <Wheel.PickerContainer>
          <Column title="最低月薪" options={salaries} />
          <Column title="最高月薪" options={salaries.slice(1)} />
          <Wheel.ChosenLine />
        </Wheel.PickerContainer>
      ),
    },
  },
  {
    name: 'TagSelectStyles',
    states: {
      已选: (
        <TagSelect
          skills={[
            '需求分析',
            '数据分析',
            '用户研究',
            'B 端产品',
            '从零到一搭建跨境电商的仓储和物流系统，并带出一支能独立运转的团队',
          ]}
        />
      ),
      未选: <TagSelect skills={[]} />,
    },
  },
]
export default samples
