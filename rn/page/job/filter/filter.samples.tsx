/*
 * Gathers examples of the filter's parts, each under a name with one or more states. Controls that
 * leave the choice to their caller are wrapped in small components that remember it, so that a tap
 * has a visible effect. The other parts are drawn with fixed words and pictures.
 */
import { useState } from 'react'
import { Image, Text, View } from 'react-native'
import { type Samples, samplesOf } from '@/components/sample/Samples'
import { toast } from '@/core/message/toast'
import { BottomPopupParts } from '@/page/job/filter/BottomPopupParts'
import { CategoryLevelList } from '@/page/job/filter/CategoryLevelList'
import { ChosenFilterParts } from '@/page/job/filter/ChosenFilterParts'
import { OptionCardButton } from '@/page/job/filter/OptionCardButton'
import { SelectableMenuLabel } from '@/page/job/filter/SelectableMenuLabel'
import { useMaskedOptionStyles } from '@/page/job/filter/useMaskedOptionStyles'
import complete from '@/resource/job/resume/complete.png'
import close from '@/resource/kit/icon/close.png'
import tick from '@/resource/kit/icon/tick.png'

const { Container, LeftText, ScrollContainer, ItemContent, ItemText, ItemTextActive } = ChosenFilterParts
const { Main, PopupMain, PopupTitle, PopupText, PopupClose } = BottomPopupParts
/**
 * `as const` keeps 'absolute' as a literal type. As a plain string it would not fit the type of a
 * style.
 */
const inCorner = { position: 'absolute', top: 16, right: 16 } as const
const orders = [
  { id: 'default', name: '默认排序' },
  { id: 'new', name: '最新发布' },
]
/**
 * The keys are the second level and their lists the third. The sample takes its second level from
 * these same keys, so each lookup finds a list.
 */
const fields: Record<string, string[]> = { 产品: ['数据产品', '硬件产品'], 设计: ['交互设计', '视觉设计'] }

/**
 * Starts on the second order, so the label shows '最新发布' and not the first entry, which would also
 * appear if the id were not found.
 */
function SortLabel() {
  const [active, choose] = useState('new')
  return <SelectableMenuLabel menu={orders} active={active} onSelected={choose} />
}

/**
 * Starts with a choice that lies under the second field, '设计', not under the first.
 */
function Fields() {
  const [chosen, choose] = useState('交互设计')
  return (
    <CategoryLevelList
      secondLevel={Object.keys(fields)}
      getThirdLevel={name => fields[name]}
      chosen={chosen}
      onSelectThirdLevel={choose}
    />
  )
}

/**
 * The styles come from a hook, which can be called only while a component renders, so they need
 * this wrapper and cannot be used in the list below directly. The mask and the outer container are
 * left out, and the panel therefore stands in the normal flow.
 */
function MaskedOptions() {
  const styles = useMaskedOptionStyles()
  return (
    <View style={styles.modalInnerCon}>
      {['最新发布', '薪资最高'].map(option => (
        <View key={option}>
          <View style={styles.itemWrap}>
            <Image source={tick} style={styles.itemIcon} />
            <Text style={styles.item}>{option}</Text>
          </View>
          <View style={styles.separator} />
        </View>
      ))}
    </View>
  )
}

/**
 * Shared by both states of the card. The two icons are the same picture, so only the ground and
 * the colour of the words tell the states apart.
 */
const card = { onPress: () => toast('选中'), activeBg: '#0052FF', icon: complete, activeIcon: complete }

const samples: Samples[] = [
  { name: 'SelectableMenuLabel', states: { 排序: <SortLabel /> } },
  { name: 'CategoryLevelList', states: { 两级: <Fields /> } },
  samplesOf(OptionCardButton, {
    平常: { ...card, text: '我想找工作' },
    选中: { ...card, text: '我想招人', active: true },
  }),
  {
    name: 'ChosenFilterParts',
    states: {
      两个: (
        <Container>
          <LeftText>已选条件</LeftText>
          <ScrollContainer>
            {['北京', '7k~15k'].map(chosen => (
              <ItemContent key={chosen}>
                <ItemText>{chosen}</ItemText>
                <ItemTextActive source={close} />
              </ItemContent>
            ))}
          </ScrollContainer>
        </Container>
      ),
    },
  },
  {
    name: 'BottomPopupParts',
    states: {
      图文: (
        <Main>
          <PopupMain source={complete} resizeMode="contain" />
          <PopupTitle>简历已完善</PopupTitle>
          <PopupText>招聘方会更快回复你</PopupText>
          <PopupClose source={close} style={inCorner} />
        </Main>
      ),
    },
  },
  { name: 'useMaskedOptionStyles', states: { 选项: <MaskedOptions /> } },
]
export default samples
